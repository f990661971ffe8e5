import { BRAND_IDS, type FeatureList } from '../brandIds';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

/** Long product lists get an expand link. */
export const BRANDS_WITH_EXPANDED_LINK_FOR_PRODUCTS: FeatureList = [Nobix];
/** The modifiers of delivery order lines get an expand link. */
export const BRANDS_WITH_EXPANDED_LINK_FOR_PRODUCT_MODIFIERS: FeatureList = [Nobix];
/**
 * Pickup options (`EPickUpOptions`): the choice in checkout and payment, order cards and details, location search,
 * request bodies and order listeners.
 */
export const BRANDS_WITH_PICKUP_OPTIONS: FeatureList = [Mervos, Nobix];
/** Checkout shows the e-mail subscription check box, and the order carries its value. */
export const BRANDS_WITH_SHOW_EMAIL_SUBSCRIPTION_CHECKBOX: FeatureList = [Mervos];
/** The `Nobix` pieces of checkout, payment, review order, order cards and order details. */
export const CHECKOUT_NOBIX_ONLY_FEATURE: FeatureList = [Nobix];
/** Checkout and order details link to the location details. */
export const CHECKOUT_SHOW_LOCATION_DETAILS_LINK: FeatureList = [Nobix];
/** Checkout shows the date field. */
export const CHECKOUT_SHOW_PICKUP_DATE: FeatureList = [Mervos, ZAQ];
/** Review order shows product images. */
export const CHECKOUT_SHOW_PRODUCT_IMAGE: FeatureList = [Mervos, ZAQ];
/** A closing-soon store status comes with an informative image. */
export const CHECKOUT_SHOW_STORE_STATUS_WITH_IMAGE: FeatureList = [Mervos, ZAQ, Nobix];
/** Checkout shows the store-information alert. */
export const CHECKOUT_STORE_INFO_ALERT_ENABLED: FeatureList = [Mervos];
/** Checkout shows a top divider. */
export const CHECKOUT_TOP_DIVIDER_ENABLED: FeatureList = [Mervos, ZAQ];
/** A member can order a pickup without a phone number in the profile. */
export const CHECKOUT_WITHOUT_PHONE: FeatureList = [Nobix];
/** The shared pickup field is disabled. */
export const DISABLE_PICKUP_FIELD_BRANDS: FeatureList = [Mervos];
/** A delivery order's custom tip is capped only by the pricing result's maximum tip, not by the subtotal. */
export const ENABLE_DELIVERY_CUSTOM_TIP_LIMIT_TO_39$: FeatureList = [ZAQ, Nobix];
/** The checkout error page shows the store's phone. */
export const ERROR_PAGE_WITH_PHONE_ENABLED: FeatureList = [ZAQ];
/** Checkout preselects the first delivery option. */
export const SELECT_DEFAULT_DELIVERY_OPTION: FeatureList = [Nobix];
/** A default pickup option is preselected. */
export const SELECT_DEFAULT_PICKUP_OPTION: FeatureList = [Mervos];

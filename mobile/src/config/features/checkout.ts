import { BRAND_IDS, type BrandList } from '../brandIds';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

/** Checkout and the order details first show only a few products of a delivery. */
export const BRANDS_WITH_EXPANDED_LINK_FOR_PRODUCTS: BrandList = [Nobix];
/** Checkout and the order details first show only a few modifiers for each product of a delivery. */
export const BRANDS_WITH_EXPANDED_LINK_FOR_PRODUCT_MODIFIERS: BrandList = [Nobix];
/** Checkout offers options such as the drive-through, at Nobix only to members. Cancelling gets a time limit. */
export const BRANDS_WITH_PICKUP_OPTIONS: BrandList = [Mervos, Nobix];
/** Checkout offers e-mails to members who don't receive them yet. */
export const BRANDS_WITH_SHOW_EMAIL_SUBSCRIPTION_CHECKBOX: BrandList = [Mervos];
/** Nobix's own texts, buttons and sections in checkout and the order details. */
export const CHECKOUT_NOBIX_ONLY_FEATURE: BrandList = [Nobix];
/** In order details and in checkout for pickup, the store card's title opens the store's details. */
export const CHECKOUT_SHOW_LOCATION_DETAILS_LINK: BrandList = [Nobix];
/**
 * Despite its name, fields for the date and time of deliveries. Also hides the delivery options, such as "leave at
 * door".
 */
export const CHECKOUT_SHOW_PICKUP_DATE: BrandList = [Mervos, ZAQ];
/** Checkout and orders show a picture of each product. */
export const CHECKOUT_SHOW_PRODUCT_IMAGE: BrandList = [Mervos, ZAQ];
/** "Closing Soon" has a clock icon. */
export const CHECKOUT_SHOW_STORE_STATUS_WITH_IMAGE: BrandList = [Mervos, ZAQ, Nobix];
/** If the order's time is no longer available, checkout shows a banner, and not a lasting toast. */
export const CHECKOUT_STORE_INFO_ALERT_ENABLED: BrandList = [Mervos];
/** Checkout has a divider between the location and the time. */
export const CHECKOUT_TOP_DIVIDER_ENABLED: BrandList = [Mervos, ZAQ];
/** A member can order for pickup without a phone number. */
export const CHECKOUT_WITHOUT_PHONE: BrandList = [Nobix];
/** Despite its name, disables checkout's date field for deliveries while customers can only order ASAP. */
export const DISABLE_PICKUP_FIELD_BRANDS: BrandList = [Mervos];
/**
 * For a delivery, the tip can be higher than the subtotal. The limit is the back end's `maxTip`, which needn't be $39.
 */
export const ENABLE_DELIVERY_CUSTOM_TIP_LIMIT_TO_39$: BrandList = [ZAQ, Nobix];
/** If the order's price can't be loaded, the error page shows the restaurant's phone number. */
export const ERROR_PAGE_WITH_PHONE_ENABLED: BrandList = [ZAQ];
/** "Leave at door" is preselected. Guests can't change it. */
export const SELECT_DEFAULT_DELIVERY_OPTION: BrandList = [Nobix];
/** Offers normal pickup, and preselects it if possible. Otherwise, the first available option is preselected. */
export const SELECT_DEFAULT_PICKUP_OPTION: BrandList = [Mervos];

import { BRAND_IDS, type BrandList } from '../brandIds';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

/** For a delivery order, checkout and `OrderDetailsScreen` first show only a few products. A link shows the rest. */
export const BRANDS_WITH_EXPANDED_LINK_FOR_PRODUCTS: BrandList = [Nobix];
/**
 * For a delivery order, checkout and the order details first show only a few modifiers per product. A link shows the
 * rest.
 */
export const BRANDS_WITH_EXPANDED_LINK_FOR_PRODUCT_MODIFIERS: BrandList = [Nobix];
/**
 * Customers can choose a pickup option, such as the drive-through (Nobix: only if signed in). Despite the name, this
 * list also switches on the time limit for cancelling an order.
 */
export const BRANDS_WITH_PICKUP_OPTIONS: BrandList = [Mervos, Nobix];
/** Checkout offers marketing e-mails to signed-in customers who don't receive them yet. */
export const BRANDS_WITH_SHOW_EMAIL_SUBSCRIPTION_CHECKBOX: BrandList = [Mervos];
/**
 * Switches on Nobix's own texts, buttons and sections in checkout and the order details. Also disables the pay buttons
 * while the saved cards load.
 */
export const CHECKOUT_NOBIX_ONLY_FEATURE: BrandList = [Nobix];
/** In order details and in checkout for pickup, the store card's title opens the store's details. */
export const CHECKOUT_SHOW_LOCATION_DETAILS_LINK: BrandList = [Nobix];
/**
 * Despite the name, checkout shows fields for the date and time of deliveries, not pickups. Also hides the delivery
 * options, such as "leave at door".
 */
export const CHECKOUT_SHOW_PICKUP_DATE: BrandList = [Mervos, ZAQ];
/** In checkout and in orders, each product has a picture. */
export const CHECKOUT_SHOW_PRODUCT_IMAGE: BrandList = [Mervos, ZAQ];
/** In checkout, orders and the list of stores, the status "Closing Soon" has a clock icon. */
export const CHECKOUT_SHOW_STORE_STATUS_WITH_IMAGE: BrandList = [Mervos, ZAQ, Nobix];
/**
 * Despite the name, this list isn't about store information. If the order's time is no longer available, checkout shows
 * a banner. Other brands show a toast instead, which doesn't disappear by itself.
 */
export const CHECKOUT_STORE_INFO_ALERT_ENABLED: BrandList = [Mervos];
/** Checkout shows a divider between the location and the time. */
export const CHECKOUT_TOP_DIVIDER_ENABLED: BrandList = [Mervos, ZAQ];
/** A signed-in customer can order for pickup without a phone number. */
export const CHECKOUT_WITHOUT_PHONE: BrandList = [Nobix];
/**
 * Checkout's date field is disabled while customers can only order ASAP. Despite the name, this field is only for
 * deliveries.
 */
export const DISABLE_PICKUP_FIELD_BRANDS: BrandList = [Mervos];
/**
 * For a delivery, the tip can be higher than the subtotal. The limit is the back end's `maxTip`, which needn't be $39.
 */
export const ENABLE_DELIVERY_CUSTOM_TIP_LIMIT_TO_39$: BrandList = [ZAQ, Nobix];
/** If checkout can't load the order's price, the error page can show the store's phone number. */
export const ERROR_PAGE_WITH_PHONE_ENABLED: BrandList = [ZAQ];
/**
 * For a delivery order, checkout preselects the option "leave at door". Also applies to guests, who can't change it.
 */
export const SELECT_DEFAULT_DELIVERY_OPTION: BrandList = [Nobix];
/**
 * Checkout can offer normal pickup (`EPickUpOptions.PICKUP`), and not only options such as the drive-through. It
 * preselects normal pickup if possible, and otherwise the first available option.
 */
export const SELECT_DEFAULT_PICKUP_OPTION: BrandList = [Mervos];

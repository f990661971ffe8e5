import { BRAND_IDS, type BrandList } from '../brandIds';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

/**
 * The event that tells Branch, the deep-link service, about a new account contains the customer id twice: as `user_id`
 * and as `developer_identity`. Other brands only send `developer_identity`.
 */
export const BRANCH_IO_ANALYTICS_COLLECTS_USER_ID: BrandList = [Nobix];
/** The analytics event with the payment method always contains `split: 'yes'`, even if the payment isn't split. */
export const BRANDS_SHOULD_INCLUDE_SPLIT_EVENT: BrandList = [ZAQ];
/** An analytics event is logged when the customer presses a link to the delivery partner. */
export const BRANDS_WITH_DOORDASH_DELIVERY_EVENTS: BrandList = [Mervos];
/**
 * On iOS, the app can use geofencing, and reports purchases to Radar, the geofencing service. Geofencing also needs an
 * experiment flag, the customer's consent and `RADAR_PUBLISHABLE_KEY`.
 */
export const BRANDS_WITH_RADAR_GEOFENCING: BrandList = [Mervos];
/** Checkout logs an analytics event with the payment method. */
export const BRAND_REQUIRES_PAYMENT_INFO_LOGGING: BrandList = [Mervos, ZAQ];
/** Saving a dish's modifiers logs the chosen and the deselected ones, in separate analytics events. */
export const LOG_ANALYTICS_ON_SELECTIONS_MODIFICATIONS: BrandList = [Mervos];
/**
 * The app logs checkout and purchase with Nobix's own functions, `logBeginCheckoutEvent` and `logPurchaseEvent`. Other
 * brands use `logBeginCheckout` and `logPurchase`.
 */
export const NOBIX_SPECIFIC_EVENTS: BrandList = [Nobix];
/**
 * An experiment can change the look of the main header's title, which shows the address of the restaurant or the
 * delivery.
 */
export const OPTIMIZELY_CUSTOM_HEADER_BRANDS: BrandList = [Mervos, ZAQ];
/** An experiment can hide the prices of products, for example on a product's page ("PDP"). */
export const OPTIMIZELY_HIDE_PRICE_IN_PDP_BRANDS: BrandList = [ZAQ, Nobix];
/**
 * An experiment decides whether the bag suggests items. The remote configuration's `showSuggestedSell` must be on, too.
 * Otherwise, the app loads no suggestions.
 */
export const OPTIMIZELY_SUGGESTED_SELL_BRANDS: BrandList = [Mervos, ZAQ];
/**
 * The app tells Optimizely, the experiment service, about the customer's choices, such as the payment method. To turn
 * Optimizely on, use `OPTIMIZELY_SDK_KEY` and the remote configuration.
 */
export const OPTIMIZELY_SUPPORT_BRANDS: BrandList = [Mervos, ZAQ, Nobix];
/**
 * The app logs the start of a sign-up. For this, callers must tell `getAuth` on which page the sign-up began
 * (`originalRoute`).
 */
export const SHOULD_LOG_ACCOUNT_CREATION_ON_SIGNUP: BrandList = [Nobix];
/** For signed-in customers, an experiment can change where home shows the link to the full menu. */
export const VIEW_MENU_BTN_EXPERIMENT: BrandList = [Mervos];

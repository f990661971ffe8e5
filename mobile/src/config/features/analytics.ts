import { BRAND_IDS, type BrandList } from '../brandIds';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

/** Branch gets the id of a new account twice: as `user_id` and as `developer_identity`. */
export const BRANCH_IO_ANALYTICS_COLLECTS_USER_ID: BrandList = [Nobix];
/** The event always contains `split: 'yes'`, even if the payment isn't split. */
export const BRANDS_SHOULD_INCLUDE_SPLIT_EVENT: BrandList = [ZAQ];
/** A press on the link to the delivery partner is logged. */
export const BRANDS_WITH_DOORDASH_DELIVERY_EVENTS: BrandList = [Mervos];
/** Only on iOS. Also needs an experiment flag, the customer's consent and `RADAR_PUBLISHABLE_KEY`. */
export const BRANDS_WITH_RADAR_GEOFENCING: BrandList = [Mervos];
export const BRAND_REQUIRES_PAYMENT_INFO_LOGGING: BrandList = [Mervos, ZAQ];
/** The chosen and the deselected modifiers are logged in separate events. */
export const LOG_ANALYTICS_ON_SELECTIONS_MODIFICATIONS: BrandList = [Mervos];
/** Uses `logBeginCheckoutEvent` and `logPurchaseEvent` instead of `logBeginCheckout` and `logPurchase`. */
export const NOBIX_SPECIFIC_EVENTS: BrandList = [Nobix];
/** An experiment can change the look of the main header's title. */
export const OPTIMIZELY_CUSTOM_HEADER_BRANDS: BrandList = [Mervos, ZAQ];
export const OPTIMIZELY_HIDE_PRICE_IN_PDP_BRANDS: BrandList = [ZAQ, Nobix];
/** An experiment decides whether the bag suggests items, if the remote config's `showSuggestedSell` is on. */
export const OPTIMIZELY_SUGGESTED_SELL_BRANDS: BrandList = [Mervos, ZAQ];
/** Despite its name, only decides whether the experiment service is told how the order is paid and fulfilled. */
export const OPTIMIZELY_SUPPORT_BRANDS: BrandList = [Mervos, ZAQ, Nobix];
/** Callers must tell `getAuth` on which page the sign-up began (`originalRoute`). */
export const SHOULD_LOG_ACCOUNT_CREATION_ON_SIGNUP: BrandList = [Nobix];
/** For members, an experiment can move home's link to the full menu. */
export const VIEW_MENU_BTN_EXPERIMENT: BrandList = [Mervos];

import { BRAND_IDS, type FeatureList } from '../brandIds';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

/** The deep-link service's analytics carry the customer id. */
export const BRANCH_IO_ANALYTICS_COLLECTS_USER_ID: FeatureList = [Nobix];
/** Payment analytics include the split-payment event. */
export const BRANDS_SHOULD_INCLUDE_SPLIT_EVENT: FeatureList = [ZAQ];
/** The delivery-partner hand-off events are logged. */
export const BRANDS_WITH_DOORDASH_DELIVERY_EVENTS: FeatureList = [Mervos];
/** Geofencing starts (on iOS, with consent and a publishable key). */
export const BRANDS_WITH_RADAR_GEOFENCING: FeatureList = [Mervos];
/** The payment screens log payment-information analytics. */
export const BRAND_REQUIRES_PAYMENT_INFO_LOGGING: FeatureList = [Mervos, ZAQ];
/** Changing modifier selections logs analytics. */
export const LOG_ANALYTICS_ON_SELECTIONS_MODIFICATIONS: FeatureList = [Mervos];
/** The `Nobix` order and checkout analytics events are sent. */
export const NOBIX_SPECIFIC_EVENTS: FeatureList = [Nobix];
/** The custom-header experiment is read. */
export const OPTIMIZELY_CUSTOM_HEADER_BRANDS: FeatureList = [Mervos, ZAQ];
/** The hide-price-on-product-details experiment is read. */
export const OPTIMIZELY_HIDE_PRICE_IN_PDP_BRANDS: FeatureList = [ZAQ, Nobix];
/** The suggested-sell experiment is read. */
export const OPTIMIZELY_SUGGESTED_SELL_BRANDS: FeatureList = [Mervos, ZAQ];
/** The experiment client is used. */
export const OPTIMIZELY_SUPPORT_BRANDS: FeatureList = [Mervos, ZAQ, Nobix];
/** Sign-up logs an account-creation event. */
export const SHOULD_LOG_ACCOUNT_CREATION_ON_SIGNUP: FeatureList = [Nobix];
/** The view-menu button experiment applies. */
export const VIEW_MENU_BTN_EXPERIMENT: FeatureList = [Mervos];

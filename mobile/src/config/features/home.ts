import { BRAND_IDS, type FeatureList } from '../brandIds';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

/** The global alert banner. */
export const ALERT_BANNER_ENABLED: FeatureList = [Mervos, Nobix];
/** Home shows a check-in button at its bottom. */
export const BOTTOM_CHECK_IN_BUTTON_ENABLED: FeatureList = [Nobix];
/** Constants are read from the content system. */
export const BRANDS_WITH_CONTENTFUL_CONSTANTS: FeatureList = [ZAQ];
/** Home shows a greeting. */
export const BRANDS_WITH_GREETING_IN_MENU: FeatureList = [Mervos];
/** The first-run onboarding runs on home. */
export const BRANDS_WITH_HOME_ONBOARDING: FeatureList = [Nobix];
/** Home's order button shows icons. */
export const BRANDS_WITH_ICONS_ON_ORDER_CTA: FeatureList = [Nobix];
/** The root navigator shows a loading state during start-up. */
export const BRANDS_WITH_LOADING_ON_APP_INIT: FeatureList = [Nobix];
/** Order details lead back to home's recent orders. */
export const BRANDS_WITH_RECENT_ORDERS_FOR_YOU_NAVIGATION: FeatureList = [Mervos];
/** Home keeps its order button sticky. */
export const BRANDS_WITH_STICKY_ORDER_BTN_ON_HOME: FeatureList = [Mervos, Nobix];
/** Home shows the loyalty greeting. */
export const BRANDS_WITH_TORCHING_GREETING_IN_MENU: FeatureList = [ZAQ];
/** Home's what's-new block has a background. */
export const BRANDS_WITH_WHATS_NEW_BACKGROUND: FeatureList = [Mervos, ZAQ];
/** The promotion banner. */
export const PROMOTION_BANNER_ENABLED: FeatureList = [Mervos];
/** Home shows the `Nobix` recent-order header. */
export const RECENT_ORDER_HEADER_NOBIX_ONLY_FEATURE: FeatureList = [Nobix];

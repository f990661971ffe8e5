import { BRAND_IDS, type BrandList } from '../brandIds';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

/** Checkout shows the alert, too, unless its field `showOnCheckout` is false. */
export const ALERT_BANNER_ENABLED: BrandList = [Mervos, Nobix];
/** Home has a check-in button at its bottom. */
export const BOTTOM_CHECK_IN_BUTTON_ENABLED: BrandList = [Nobix];
/** Some texts about offers and the account come from the content system (`useContentfulConstants`). */
export const BRANDS_WITH_CONTENTFUL_CONSTANTS: BrandList = [ZAQ];
/** Despite its name, home greets members, not the menu. */
export const BRANDS_WITH_GREETING_IN_MENU: BrandList = [Mervos];
/** New customers see an introduction on home, unless a deep link has started the app. */
export const BRANDS_WITH_HOME_ONBOARDING: BrandList = [Nobix];
export const BRANDS_WITH_ICONS_ON_ORDER_CTA: BrandList = [Nobix];
/** If a menu or an order is already stored, the app opens without the loader. */
export const BRANDS_WITH_LOADING_ON_APP_INIT: BrandList = [Nobix];
/** Back leads from an order's details to home if they were opened there. */
export const BRANDS_WITH_RECENT_ORDERS_FOR_YOU_NAVIGATION: BrandList = [Mervos];
/** A button that starts an order can float over the bottom of home. */
export const BRANDS_WITH_STICKY_ORDER_BTN_ON_HOME: BrandList = [Mervos, Nobix];
/** Despite its name, home greets members, not the menu. It also shows their points and messages about the program. */
export const BRANDS_WITH_TORCHING_GREETING_IN_MENU: BrandList = [ZAQ];
export const BRANDS_WITH_WHATS_NEW_BACKGROUND: BrandList = [Mervos, ZAQ];
/** The app loads the promotion banner, but no screen shows this banner at present. */
export const PROMOTION_BANNER_ENABLED: BrandList = [Mervos];
/** Despite its name, the heading of home's section "What's new" uses the text style `SmallBlockTitle`. */
export const RECENT_ORDER_HEADER_NOBIX_ONLY_FEATURE: BrandList = [Nobix];

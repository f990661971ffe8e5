import { BRAND_IDS, type BrandList } from '../brandIds';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

/**
 * An alert from the content system can appear below the main header. Checkout shows it, too, unless the alert's field
 * `showOnCheckout` is false.
 */
export const ALERT_BANNER_ENABLED: BrandList = [Mervos, Nobix];
/** Home has a check-in button at its bottom while the customer can check in for the latest order. */
export const BOTTOM_CHECK_IN_BUTTON_ENABLED: BrandList = [Nobix];
/** Some texts about offers and the account come from the content system (`useContentfulConstants`). */
export const BRANDS_WITH_CONTENTFUL_CONSTANTS: BrandList = [ZAQ];
/** Home greets signed-in customers. Despite the list's name, the menu shows no greeting. */
export const BRANDS_WITH_GREETING_IN_MENU: BrandList = [Mervos];
/** New customers see an onboarding on home, unless the app has already followed a deep link. */
export const BRANDS_WITH_HOME_ONBOARDING: BrandList = [Nobix];
/** In `OrderButton`, the buttons for pickup and delivery can have icons. */
export const BRANDS_WITH_ICONS_ON_ORDER_CTA: BrandList = [Nobix];
/**
 * When the app starts, it shows a loader while the chosen restaurant's menu loads. If a menu or an order is already
 * stored, the app opens without the loader.
 */
export const BRANDS_WITH_LOADING_ON_APP_INIT: BrandList = [Nobix];
/**
 * If an order's details were opened from home ("for you"), Back returns to home. Other brands show the list of orders
 * instead.
 */
export const BRANDS_WITH_RECENT_ORDERS_FOR_YOU_NAVIGATION: BrandList = [Mervos];
/** A button that starts an order can float over the bottom of home. */
export const BRANDS_WITH_STICKY_ORDER_BTN_ON_HOME: BrandList = [Mervos, Nobix];
/**
 * Home greets signed-in customers and shows their points in "Torchin' Rewards", ZAQ's points program. It can also show
 * them the program's messages. Despite the list's name, the menu shows no greeting.
 */
export const BRANDS_WITH_TORCHING_GREETING_IN_MENU: BrandList = [ZAQ];
/** For signed-in customers, a colored band is shown behind home's section "What's new". */
export const BRANDS_WITH_WHATS_NEW_BACKGROUND: BrandList = [Mervos, ZAQ];
/** When the app starts, it loads the promotion banner's text. No screen shows this text at present. */
export const PROMOTION_BANNER_ENABLED: BrandList = [Mervos];
/**
 * Despite the name, this list isn't about recent orders. The heading of home's section "What's new" uses the text style
 * `SmallBlockTitle`.
 */
export const RECENT_ORDER_HEADER_NOBIX_ONLY_FEATURE: BrandList = [Nobix];

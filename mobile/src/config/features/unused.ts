import { BRAND_IDS, type BrandList } from '../brandIds';

const { Mervos, ZAQ, Nobix } = BRAND_IDS;

// No code reads these lists, so a change has no effect. They are kept as public exports of `config/index.ts`.

// These lists don't show which brands have a feature. A brand that is missing in a list can still have the feature.

// In the names, "tally" means the pricing of an order, "PDP" a product's page, and "CTA" a button.

/** Unused. Its intended effect isn't known. */
export const ALERT_HEADER_PROMO_CODE: BrandList = [ZAQ];
/** Unused. Likely intended effect: the bag shows its subtotal (the price without taxes and fees). */
export const BAG_SUBTOTAL: BrandList = [Mervos];
/** Unused. Intended effect: the app uses Branch, a service for deep links. */
export const BRANCH_IO_SUPPORT_BRANDS: BrandList = [Mervos, ZAQ, Nobix];
/** Unused. Intended effect: the warning about a far-away store checks whether nearby stores take orders. */
export const BRANDS_SHOULD_CHECK_NEARBY_AVAILABILITY_ONLINE_ORDERING_ON_FAR_AWAY_MODAL: BrandList = [
  Mervos,
  ZAQ,
  Nobix,
];
/** Unused. Intended effect: the promo code's state is reset when the code is removed. */
export const BRANDS_SHOULD_RESET_STATE_PROMO_CODE_REMOVED: BrandList = [Nobix];
/** Unused. Intended effect: the bag checks whether the store takes orders at the moment. */
export const BRANDS_TO_CHECK_ORDER_AHEAD_AVAILABILITY: BrandList = [Mervos, ZAQ];
/** Unused. Intended effect: the map has a my-location button. */
export const BRANDS_TO_SHOW_CROSS_HAIR_ICON: BrandList = [Mervos, ZAQ, Nobix];
/** Unused. Its intended effect isn't known. The name probably means a time to live (TTL) in minutes. */
export const BRANDS_TTL_MINS: BrandList = [Mervos, ZAQ, Nobix];
/** Unused. Intended effect: checkout doesn't offer marketing e-mails to guests. */
export const BRANDS_WITHOUT_EMAIL_SUBSCRIPTION_CHECKBOX_FOR_GUEST: BrandList = [ZAQ, Nobix];
/** Unused. Intended effect: the pickup information in checkout has an alert icon. */
export const BRANDS_WITH_ALERT_ICON_ON_CHECKOUT: BrandList = [Mervos, ZAQ, Nobix];
/** Unused. Likely intended effect: the first time slot is shown as "ASAP". */
export const BRANDS_WITH_ASAP_TEXT_FIRST_TIMESLOT: BrandList = [ZAQ];
/** Unused. Likely intended effect: the menu's badges, such as "New", have a color of their own. */
export const BRANDS_WITH_BADGE_COLOR: BrandList = [ZAQ];
/** Unused. Intended effect: the bag suggests a deal, and lists deals that the customer can redeem. */
export const BRANDS_WITH_BAG_DEALS: BrandList = [Mervos, ZAQ, Nobix];
/** Unused. Intended effect: a banner under the header says that the store takes no online orders. */
export const BRANDS_WITH_BANNER: BrandList = [Mervos, ZAQ, Nobix];
/** Unused. Intended effect: on the menu's tiles, ZAQ's set meals ("bundles") count as combos. */
export const BRANDS_WITH_BUNDLES_AS_COMBOS: BrandList = [ZAQ];
/** Unused. Intended effect: a store's status line can say "Closing Soon". */
export const BRANDS_WITH_CLOSING_SOON_ENABLED: BrandList = [Mervos, ZAQ, Nobix];
/** Unused. Likely intended effect: the brand sells combos. */
export const BRANDS_WITH_COMBOS: BrandList = [Mervos, Nobix];
/** Unused. Likely intended effect: messages of the loyalty program open in a modal. */
export const BRANDS_WITH_COMMUNICATION_MODAL: BrandList = [ZAQ];
/** Unused. Intended effect: customers can delete their account in the profile. */
export const BRANDS_WITH_DELETE_ACC: BrandList = [Mervos, ZAQ, Nobix];
/** Unused. Intended effect: the order details show the delivery address. */
export const BRANDS_WITH_DELIVERY_ADDRESS_IN_VIEW_DETAILS: BrandList = [ZAQ, Nobix];
/** Unused. Intended effect: the page of a discounted product shows a badge. */
export const BRANDS_WITH_DISCOUNT_BADGE_ON_PDP: BrandList = [Nobix];
/** Unused. Likely intended effect: the app caches responses by their `ETag` header. */
export const BRANDS_WITH_ETAG: BrandList = [Mervos, ZAQ];
/**
 * Unused. Intended effect: during a temporary closure (an "exception"), a store's status line says when the store opens
 * again.
 */
export const BRANDS_WITH_EXCEPTIONS_ENABLED: BrandList = [Mervos];
/**
 * Unused. Likely intended effect: products that a reward discounts don't count towards the reward's minimum purchase.
 */
export const BRANDS_WITH_EXCLUDE_ELIGIBLE_SPENDS: BrandList = [Nobix];
/** Unused. Likely intended effect: for deliveries, an icon shows more information. */
export const BRANDS_WITH_EXTRA_INFO_ICON_DELIVERY: BrandList = [Nobix];
/** Unused. Intended effect: an error message appears if a favorite store couldn't be saved. */
export const BRANDS_WITH_FAVORITE_ERROR_MESSAGE: BrandList = [Mervos, ZAQ, Nobix];
/** Unused. Intended effect: customers can save favorite stores. */
export const BRANDS_WITH_FAVORITE_LOCATION: BrandList = [Mervos, ZAQ, Nobix];
/** Unused. Likely intended effect: favorite stores have a "Get directions" link. */
export const BRANDS_WITH_FAVORITE_LOCATION_GET_DIRECTION: BrandList = [Mervos, Nobix];
/** Unused. Likely intended effect: a dip comes with free vegetables. */
export const BRANDS_WITH_FREEVEGGIES_IN_DIPS: BrandList = [ZAQ];
/** Unused. Intended effect: an order is ASAP unless the customer schedules it for later. */
export const BRANDS_WITH_FULFILLMENT_TIME_ASAP: BrandList = [Nobix];
/** Unused. Intended effect: the title of the favorites carousel has a colored stripe. */
export const BRANDS_WITH_HEADER_STRIPE: BrandList = [Mervos];
/** Unused. Intended effect: on account pages, the banner has no background picture. */
export const BRANDS_WITH_IMAGE_WITH_OUT_BACKGROUND: BrandList = [Mervos, Nobix];
/** Unused. Intended effect: the app keeps checking whether the chosen pickup or delivery time has passed. */
export const BRANDS_WITH_LIVE_TIMESLOTS_UPDATE: BrandList = [Mervos];
/** Unused. Likely intended effect: customers must enter their date of birth. */
export const BRANDS_WITH_MANDATORY_DOB: BrandList = [Nobix];
/** Unused. Intended effect: updating the bag's prices also updates those of modifiers inside other modifiers. */
export const BRANDS_WITH_NESTED_MODIFIERS: BrandList = [Nobix];
/** Unused. It isn't known which styles were meant. */
export const BRANDS_WITH_OLD_STYLES: BrandList = [Mervos, ZAQ];
/** Unused. Intended effect: an experiment can change the titles of checkout's sections. */
export const BRANDS_WITH_OPTIMIZELY_CHECKOUT_HEADERS: BrandList = [Mervos, ZAQ, Nobix];
/** Unused. Intended effect: customers can save their profile without a zip code. */
export const BRANDS_WITH_OPTIONAL_ZIPCODE: BrandList = [Nobix];
/** Unused. Likely intended effect: the button that starts an order has an outline and no background. */
export const BRANDS_WITH_OUTLINED_ORDER_BUTTON: BrandList = [ZAQ];
/** Unused. The app loads past rewards for every brand. */
export const BRANDS_WITH_PAST_REWARDS: BrandList = [Nobix];
/** Unused. Likely intended effect: customers can't pay while the store is temporarily closed (an "exception"). */
export const BRANDS_WITH_PAYMENT_DISABLED_FOR_EXCEPTIONS: BrandList = [Mervos];
/** Unused. Intended effect: after an order was sent, the applied promo code is reset. */
export const BRANDS_WITH_RESET_PROMO_CODE: BrandList = [ZAQ];
/** Unused. Intended effect: the empty bag shows rewards. The list doesn't say which brands have rewards. */
export const BRANDS_WITH_REWARDS: BrandList = [ZAQ];
/** Unused. It isn't known which information about the store was meant. */
export const BRANDS_WITH_STORE_INFO_ENABLED: BrandList = [Mervos, ZAQ];
/** Unused. Intended effect: a store's status line follows its holiday hours. */
export const BRANDS_WITH_TEMPORARY_HOURS_ENABLED: BrandList = [Mervos];
/** Unused. Likely intended effect: a past order has a button at the top that orders the same dishes again. */
export const BRANDS_WITH_TOP_REORDER_BUTTON: BrandList = [ZAQ];
/** Unused. Intended effect: in combos and deals, an item's tile leaves out the sizes that have run out. */
export const BRANDS_WITH_UNAVAILABLE_SECTION: BrandList = [Nobix];
/**
 * Unused. Intended effect: the app recognizes a deep link by its URL, even without the parameter
 * `+clicked_branch_link`.
 */
export const BRANDS_WITH_URI_CHECK_IN_DEEPLINK_PARAMS: BrandList = [Mervos, ZAQ, Nobix];
/** Unused. Likely intended effect: an error message tells the customer that the wallet accepts no more cards. */
export const BRANDS_WITH_WALLET_LIMIT_REACHED_ERROR: BrandList = [Mervos, ZAQ];
/**
 * Unused. Intended effect: for a pickup, the choice between ASAP and a scheduled time looks the same at all brands
 * ("brand-agnostic").
 */
export const BRAND_AGNOSTIC_UI: BrandList = [Mervos, ZAQ, Nobix];
/** Unused. Likely intended effect: the bag's checkout button has another layout than at Nobix. */
export const CHECKOUT_BUTTON_UI: BrandList = [Mervos, ZAQ];
/** Unused. Likely intended effect: checkout shows the customer's name and contact details. */
export const CHECKOUT_CUSTOMER_INFO_ENABLED: BrandList = [Mervos, ZAQ, Nobix];
/** Unused, and its intended effect isn't known. The app reads `ORDER_CHECK_IN_ENABLED` for the check-in of an order. */
export const CHECK_IN_ENABLED: BrandList = [ZAQ];
/**
 * Unused. Likely intended effect: after a sign-out or the deletion of an account, the app forgets the customer's
 * orders.
 */
export const CLEAR_ALL_ORDERS_ON_LOGOUT_OR_DELETE_ACCOUNT: BrandList = [Mervos, ZAQ, Nobix];
/** Unused. Likely intended effect: a deal can discount some units of a bag line, and not the others. */
export const DISCOUNTABLE_QUANTITY: BrandList = [Mervos];
/** Unused. Intended effect: an item without a name shows its description instead. */
export const DISPLAY_ITEM_DESCRIPTION_IF_NAME_IS_MISSING: BrandList = [ZAQ, Nobix];
/** Unused. Intended effect: checkout's error page shows no phone number. */
export const ERROR_PAGE_WITHOUT_PHONE_ENABLED: BrandList = [Mervos, Nobix];
/** Unused. Likely intended effect: the app fetches the offers when it starts. */
export const FETCH_OFFERS_ON_STARTUP: BrandList = [Nobix];
/** Unused. Intended effect: customers enter their card in FreedomPay's form. */
export const FREEDOMPAY_IFRAME_ENABLED: BrandList = [Mervos, ZAQ];
/** Unused, and its intended effect isn't known. The route `HOME` doesn't depend on this list. */
export const HOME: BrandList = [Mervos, ZAQ, Nobix];
/** Unused. Likely intended effect: a banner invites guests to create an account. */
export const JOIN_NOW_BANNER_ENABLED: BrandList = [Mervos, ZAQ, Nobix];
/** Unused. Intended effect: home's order card opens a fulfilled order in the details screen for completed orders. */
export const NAVIGATE_TO_COMPLETED_ORDERS_IF_FULFILLED: BrandList = [Mervos, ZAQ, Nobix];
/** Unused. Intended effect: an experiment can change the menu's top picks. */
export const OPTIMIZELY_TOP_PICKS_BRANDS: BrandList = [Mervos, ZAQ, Nobix];
/** Unused. Intended effect: the order details show when an order was cancelled. */
export const ORDER_CANCELED_TIME: BrandList = [Nobix];
/** Unused. Intended effect: the list of orders shows an error page if it couldn't be loaded. */
export const ORDER_LIST_WITH_ERROR_SCREEN: BrandList = [Nobix];
/** Unused. Intended effect: the status on home's order card has rounded corners. */
export const ORDER_STATUS_WITH_RADIUS: BrandList = [ZAQ, Nobix];
/** Unused. Intended effect: customers can add another extra on a product's page. */
export const PDP_ADD_ANOTHER_EXTRAS_MODIFIER: BrandList = [ZAQ];
/** Unused. Intended effect: on a product's page, the card of a modifier has an arrow that opens the modifier. */
export const PDP_ARROW_NAVIGATE_MODIFIER: BrandList = [Mervos, Nobix];
/** Unused. Likely intended effect: a product's page has a legal note about calories. */
export const PDP_CALORIES_DISCLAIMER: BrandList = [Nobix];
/** Unused. Likely intended effect: on a product's page, customers can change the quantity of a modifier. */
export const PDP_COUNTER_MODIFIER: BrandList = [Mervos, Nobix];
/** Unused. Intended effect: on a product's page, the card of an extra has buttons that modify and remove the extra. */
export const PDP_MODIFY_AND_REMOVE_CTA: BrandList = [ZAQ];
/** Unused, and its intended effect isn't known. Checkout's section `PICKUP_INFO` doesn't depend on this list. */
export const PICKUP_INFO: BrandList = [Nobix];
/** Unused. Intended effect: home's order card shows a picture of the first product. */
export const PRODUCT_PICTURE_ENABLED: BrandList = [Mervos, ZAQ, Nobix];
/** Unused. Likely intended effect: home shows the customer's recent orders. */
export const RECENT_ORDERS_ENABLED: BrandList = [Mervos, ZAQ];
/** Unused. Likely intended effect: home has a heading above the customer's recent orders. */
export const RECENT_ORDER_HEADER: BrandList = [Mervos, ZAQ];
/** Unused. The app reads the build setting of the same name, in `BuildConfig.ts`. */
export const ROKT_ENABLED: BrandList = [Mervos, ZAQ, Nobix];
/**
 * Unused. Likely intended effect: the pricing request ("tally") contains the restaurant's coordinates. The app reads
 * `BRANDS_WITH_SEND_COORDINATES_IN_DELIVERY` instead.
 */
export const SEND_COORDINATES_TALLY_SERVICE: BrandList = [Nobix];
/** Unused. Likely intended effect: the bag shows only the first ingredients of an item, and a link to the others. */
export const SHORTEN_INGREDIENTS_LIST: BrandList = [ZAQ, Nobix];
/** Unused. Intended effect: a reorder uses the lowest of a dish's prices, such as the happy-hour price. */
export const SHOULD_CALC_LOWEST_PRICE_ON_REORDER: BrandList = [Nobix];
/** Unused. To hide the price of a combo's main item, the theme sets `shouldHideEntryItemPrice` instead. */
export const SHOULD_HIDE_ENTRY_ITEM_PRICE: BrandList = [Nobix];
/** Unused. Intended effect: the menu's automatic discounts are applied again when the customer's rewards change. */
export const SHOULD_MAP_MENU_AUTODISCOUNTS_ON_REWARDS_CHANGE: BrandList = [Nobix];
/** Unused. Likely intended effect: a reorder uses the menu's current prices. */
export const SHOULD_RECALC_ITEM_PRICE_ON_REORDER: BrandList = [Nobix];
/** Unused. Likely intended effect: the app sorts the list of orders. The sort criterion isn't known. */
export const SHOULD_SORT_ORDERS: BrandList = [Nobix];
/** Unused. Intended effect: the discounts are updated before checkout opens. */
export const SHOULD_UPDATE_DISCOUNT_BEFORE_CHECKOUT: BrandList = [Nobix];
/** Unused. Intended effect: the payment screen shows the brand's loader. */
export const SHOW_BRAND_AWARE_LOADER: BrandList = [Mervos, ZAQ];
/** Unused. Intended effect: the bag says that some items are unavailable. */
export const SHOW_ITEMS_UNAVAILABLE_UNDER_ORDER_SUMMARY: BrandList = [Mervos, ZAQ, Nobix];
/** Unused. Intended effect: a loader covers the payment screen. */
export const SHOW_LOADING_OVERLAY: BrandList = [Nobix];
/** Unused. Intended effect: a line of the bag can have buttons that modify and remove this line. */
export const SHOW_MODIFY_AND_REMOVE_CTA_BAG_ITEM_FOOTER: BrandList = [Mervos, ZAQ, Nobix];
/** Unused. Intended effect: the list of orders has a button that shows more orders. */
export const SHOW_MORE_ORDERS: BrandList = [Mervos, ZAQ, Nobix];
/** Unused. Intended effect: for an ASAP pickup, the app says in how many minutes the order is ready. */
export const SHOW_READY_IN_MINUTES_FOR_ASAP: BrandList = [Mervos, Nobix];
/** Unused. Intended effect: the card of a store shows the distance. */
export const SHOW_STORE_DISTANCE_AVAILABLE: BrandList = [Mervos, ZAQ, Nobix];
/** Unused. Likely intended effect: the customer's rewards are sorted by date. */
export const SORT_REWARDS_BY_DATE: BrandList = [Nobix];
/** Unused. Likely intended effect: home shows the menu's top picks. */
export const TOP_PICKS_ENABLED: BrandList = [Mervos, ZAQ];
/** Unused. Likely intended effect: the menu's top picks are at the bottom of home. */
export const TOP_PICKS_ENABLED_AT_BOTTOM: BrandList = [ZAQ];
/** Unused. Likely intended effect: the menu's top picks are at the top of home. */
export const TOP_PICKS_ENABLED_AT_TOP: BrandList = [Mervos];
/** Unused. Intended effect: the bag is priced again when the customer chooses a time in checkout. */
export const TRIGGER_TALLY_SERVICE_ON_TIME_SLOT_SELECTION: BrandList = [ZAQ];
/** Unused. Intended effect: a banner in the bag says how many items are unavailable. */
export const UNAVAILABLE_ITEMS_COUNT_BANNER: BrandList = [Mervos, ZAQ, Nobix];
/** Unused. Intended effect: a reorder updates the prices of a combo's items. */
export const UPDATE_ORDER_ITEM_PRICES: BrandList = [Nobix];
/** Unused. Intended effect: the map's my-location button can look inactive. */
export const USER_LOCATION_BUTTON_INACTIVE_STYLES_APPLICABLE: BrandList = [Mervos, ZAQ, Nobix];
/** Unused. The app reads another list, `BRANDS_WITH_VIEW_DETAILS`. */
export const VIEW_DETAILS_ENABLED_BRANDS: BrandList = [Mervos, Nobix];

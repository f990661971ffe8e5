import { BRAND_IDS, type FeatureList } from '../brandIds';

const { Mervos, ZAQ, Vedevoz, Nobix } = BRAND_IDS;

/** In the request for the bag's discount, each optional modifier that costs extra has the action code `ADD`. */
export const APPLY_ACTION_CODE: FeatureList = [Mervos];
/**
 * The customer's rewards are refetched after a promo code was entered in the bag. This needs the new order system
 * (`newOMSMigrationFlagEnabled`).
 */
export const BRANDS_REQUIRING_GET_OFFERS_ON_PROMO_APPLY: FeatureList = [Nobix];
/**
 * The restaurant's maximum for one order applies to the bag's price before discounts. For other brands, it applies to
 * the discounted price.
 */
export const BRANDS_SHOULD_USE_SUBTOTAL_WITHOUT_INCLUDED_DISCOUNT_FOR_EXCEEDED_BANNER: FeatureList = [Nobix];
/** An offer shows its `displayExpirationDate`, if it has one, instead of its end date. */
export const BRANDS_THAT_USE_DISPLAY_TIME_FOR_OFFERS: FeatureList = [Mervos, Nobix];
/**
 * Some discounts apply automatically, without an offer that the customer has chosen. The app requests them together
 * with the menu (`includeAutoDiscounts`).
 */
export const BRANDS_WITH_AUTO_DISCOUNTS: FeatureList = [Nobix];
/**
 * The menu has buy-one-get-one dishes that are sold only on certain days. If the customer chooses a time on such a day,
 * the app makes them available.
 */
export const BRANDS_WITH_BOGO_ITEMS: FeatureList = [ZAQ];
/**
 * When the app checks whether the bag fulfills its deal, it also counts the items of combos. This needs the new order
 * system (`newOMSMigrationFlagEnabled`).
 */
export const BRANDS_WITH_COMBO_ITEMS_IN_DEALS: FeatureList = [Nobix];
/** The app formats the dates of rewards and points. For other brands, it shows them as the back end sends them. */
export const BRANDS_WITH_DATE_FORMAT: FeatureList = [Mervos, ZAQ];
/**
 * If the customer presses the button of an in-app message about deals, the list of deals opens. For other brands, the
 * rewards open.
 */
export const BRANDS_WITH_DEALS: FeatureList = [Mervos];
/** When the customer presses "checkout", an alert opens if the deal in the bag isn't valid at the chosen restaurant. */
export const BRANDS_WITH_DEALS_ALERT: FeatureList = [Mervos, Nobix];
/**
 * The bag lists the applied offers under its lines. If an offer waives a fee, the order's totals show the fee as $0.00.
 */
export const BRANDS_WITH_DISCOUNT: FeatureList = [ZAQ];
/**
 * With the new order system (`newOMSMigrationFlagEnabled`), some deals count as fulfilled only after the back end has
 * subtracted a discount. For other brands, the right products in the bag are enough.
 */
export const BRANDS_WITH_DISCOUNT_API_BAG_CALC_DEPENDENCY: FeatureList = [Nobix];
/** The app calculates the bag's discounts itself, unless the new order system is on (`newOMSMigrationFlagEnabled`). */
export const BRANDS_WITH_DISCOUNT_CALCULATION_OFFLINE: FeatureList = [Nobix];
/**
 * One deal can lower the price of several lines, so the app matches discounts to lines by line id. For other brands, it
 * matches them by product id.
 */
export const BRANDS_WITH_DISCOUNT_RECURRENCE: FeatureList = [Nobix];
/**
 * When the customer presses "checkout", an alert opens if the promo code or the reward in the bag has expired. For
 * other brands, the app removes it from the bag.
 */
export const BRANDS_WITH_EXPIRED_REWARD_MODAL: FeatureList = [Nobix];
/** When the customer chooses the items of a deal, all sizes of an item share one tile. */
export const BRANDS_WITH_GROUPING_RELATED_ELIGIBLE_ITEMS: FeatureList = [Mervos, Nobix];
/** A store's details show its promotions. */
export const BRANDS_WITH_LOCATION_PROMO_INFO: FeatureList = [ZAQ];
/**
 * If the customer gets several items for a deal's fixed price, each item costs this price. For other brands, it is the
 * price of all these items together.
 */
export const BRANDS_WITH_OFFER_TYPES: FeatureList = [Mervos];
/** The bag has a field for promo codes, and names the code that lowers a line's price. */
export const BRANDS_WITH_PROMOCODE: FeatureList = [ZAQ, Nobix];
/** The bag's totals have a separate row for the promo code's discount. */
export const BRANDS_WITH_PROMOCODE_DISCOUNTS_DIVISION: FeatureList = [ZAQ];
/**
 * After an order was sent, a signed-in customer's order history is refetched, unless the remote configuration's
 * `enableClearLocationData` is on.
 */
export const REFETCH_ORDERS_ON_SUBMIT_UNLESS_LOCATION_CLEARED: FeatureList = [Nobix];
/**
 * The badges of the rewards tab and the app menu count the customer's rewards. For other brands, they count the offers
 * that can be used.
 */
export const BRANDS_WITH_REWARDS_COUNT: FeatureList = [ZAQ];
/** Above its buttons, the bag says that discounts will be shown in checkout. */
export const BRANDS_WITH_REWARDS_NOTE: FeatureList = [Nobix];
/** When the app looks for deals to suggest in the bag, it also counts the items of combos. */
export const BRANDS_WITH_REWARD_SUGGESTIONS_FOR_CHILD_ITEMS: FeatureList = [ZAQ, Vedevoz];
/** A press on a reward's card in the bag opens the reward's details. */
export const BRANDS_WITH_TAPPABLE_REWARD_CARD: FeatureList = [Nobix];
/** Sign-out removes the applied offers from the bag. */
export const CLEAR_OFFERS_FROM_BAG_ON_LOGOUT: FeatureList = [Mervos];
/**
 * A suggested deal is shown on one line of the bag only. For other brands, it is shown on every line with the same
 * product.
 */
export const DEAL_SUGGESTION_SHOWN_ONLY_FOR_FIRST_ELIGIBLE_PRODUCT_IN_BAG: FeatureList = [Mervos];
/** In checkout and in orders, a line shows its price after the discount. */
export const DISCOUNTED_PRICE_ENABLED: FeatureList = [Mervos, Nobix];
/** In orders, a discounted line has the label "Deal applied" under the product's name. */
export const DISPLAY_ATOP_APPLIED_OFFER: FeatureList = [Mervos];
/** In checkout and in orders, a discounted line ends with the name of its offer. */
export const DISPLAY_BOTTOM_APPLIED_OFFER: FeatureList = [Nobix];
/** A toast confirms an applied promo code. For other brands, the code's field shows the success. */
export const ENABLE_PROMO_BANNER: FeatureList = [Mervos, Nobix];
/**
 * Guests can enter promo codes in the bag, too. The field still shows the code after it was applied, but only checkout
 * shows the discount.
 */
export const ENABLE_PROMO_UI_BRANDS: FeatureList = [ZAQ];
/**
 * Customers must activate some offers before they can use them. For other brands, an inactive offer is one that has
 * been withdrawn.
 */
export const BRANDS_WITH_OFFER_ACTIVATION: FeatureList = [ZAQ];
/** The offers that the bag suggests are sorted by their end date. */
export const END_DATE_SORTED_AUTOSUGGESTION_OFFERS_BRANDS: FeatureList = [Nobix];
/** After a sign-out, the app fetches the rewards that guests can use. */
export const FETCH_GUEST_REWARDS_ON_LOGOUT: FeatureList = [Nobix];
/** The app fetches the customer's rewards after sign-in, and at its start if the customer is still signed in. */
export const FETCH_OFFERS_ON_LOGIN: FeatureList = [Mervos, Nobix];
/** The customer's rewards are fetched at the app's start. */
export const FETCH_USER_REWARDS_ON_STARTUP: FeatureList = [Nobix];
/** If the back end says that a promo code is for members only, the app asks a guest to sign in. */
export const GUEST_SIGNIN_ALERT: FeatureList = [ZAQ];
/**
 * When the customer removes a promo code from the bag, the app also tells the back end. This needs the new order system
 * (`newOMSMigrationFlagEnabled`).
 */
export const REMOVE_PROMO_CODE_CALL_FROM_APPLIED_PROMO_SECTION_ENABLED: FeatureList = [Nobix];
/** In checkout and in orders, the applied offers are listed under the lines. */
export const REVIEW_ORDER_OFFER_ITEMS_ENABLED: FeatureList = [Mervos, ZAQ];
/** In checkout and in orders, a discounted line shows how much its offer saves. */
export const REVIEW_ORDER_PROMO_CODE_OFFER: FeatureList = [ZAQ];
/** When the customer redeems a reward in the bag, the bag scrolls to its top and shows a toast. */
export const SCROLL_TO_TOP_AND_TOAST_ENABLED: FeatureList = [Nobix];
/** If the customer chooses another store, the app loads the store's menu, and then refetches the rewards. */
export const SHOULD_LOAD_MENU_REWARDS_ON_LOCATION_CHANGE: FeatureList = [Nobix];
/** If the order has a discount, the app requests the bag's discount again when the customer leaves checkout. */
export const SHOULD_MODIFY_BAG_ITEMS_FOR_DISCOUNT_API: FeatureList = [Mervos];
/** On the cards of the orders tab, a discounted line names its offer. */
export const SHOW_ORDER_PRODUCT_APPLIED_OFFER: FeatureList = [Nobix];
/** On the rewards screen, members can check in at a restaurant, which earns points. */
export const TORCHING_CHECK_IN_ENABLED: FeatureList = [ZAQ];
/**
 * Sign-out removes the promo code from the bag. Checkout reports a promo code that has expired or that the back end has
 * replaced by a better offer.
 */
export const ZAQ_ONLY: FeatureList = [ZAQ];

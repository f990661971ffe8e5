import { BRAND_IDS, type BrandList } from '../brandIds';

const { Mervos, ZAQ, Vedevoz, Nobix } = BRAND_IDS;

/** Discount requests mark paid extras with the `actionCode` "ADD". */
export const APPLY_ACTION_CODE: BrandList = [Mervos];
/** With the new order system (`newOMSMigrationFlagEnabled`), applying a promo code refetches the offers. */
export const BRANDS_REQUIRING_GET_OFFERS_ON_PROMO_APPLY: BrandList = [Nobix];
/** The price without the discount counts towards a restaurant's limit for one order. */
export const BRANDS_SHOULD_USE_SUBTOTAL_WITHOUT_INCLUDED_DISCOUNT_FOR_EXCEEDED_BANNER: BrandList = [Nobix];
/** Offers show their `displayExpirationDate`, if they have one, instead of the end date. */
export const BRANDS_THAT_USE_DISPLAY_TIME_FOR_OFFERS: BrandList = [Mervos, Nobix];
/**
 * The back end can grant discounts without a deal or promo code. Also, offers must be valid when the customer orders,
 * not at the order's time.
 */
export const BRANDS_WITH_AUTO_DISCOUNTS: BrandList = [Nobix];
/** Buy-one-get-one dishes become available if the customer chooses a day on which they are served. So do favorites. */
export const BRANDS_WITH_BOGO_ITEMS: BrandList = [ZAQ];
/** With the new order system, a deal on a burger also accepts the burger in a combo. */
export const BRANDS_WITH_COMBO_ITEMS_IN_DEALS: BrandList = [Nobix];
/** The app formats the dates of rewards and points. Other brands show them as the back end sends them. */
export const BRANDS_WITH_DATE_FORMAT: BrandList = [Mervos, ZAQ];
/** Despite its name, it only decides whether an in-app message opens the deals or the rewards. */
export const BRANDS_WITH_DEALS: BrandList = [Mervos];
/** The bag's alert about deals also appears if the restaurant takes no orders from the app. */
export const BRANDS_WITH_DEALS_ALERT: BrandList = [Mervos, Nobix];
/** Despite its name, the bag lists applied offers below its products, and waived fees as $0.00. */
export const BRANDS_WITH_DISCOUNT: BrandList = [ZAQ];
/**
 * With the new order system, a deal on a single item counts as fulfilled only after the back end has subtracted the
 * discount.
 */
export const BRANDS_WITH_DISCOUNT_API_BAG_CALC_DEPENDENCY: BrandList = [Nobix];
/** The app calculates discounts itself while the new order system (`newOMSMigrationFlagEnabled`) is off. */
export const BRANDS_WITH_DISCOUNT_CALCULATION_OFFLINE: BrandList = [Nobix];
/** Several lines of the bag can show the same deal. Orders find a line's discount by its `lineItemId`. */
export const BRANDS_WITH_DISCOUNT_RECURRENCE: BrandList = [Nobix];
/** An expired promo code or reward can stay in the bag, and the checkout button opens an alert about it. */
export const BRANDS_WITH_EXPIRED_REWARD_MODAL: BrandList = [Nobix];
/** When the customer chooses the items of a deal, all sizes of an item share one tile. */
export const BRANDS_WITH_GROUPING_RELATED_ELIGIBLE_ITEMS: BrandList = [Mervos, Nobix];
/** A store's page shows promotions, the same for all stores. */
export const BRANDS_WITH_LOCATION_PROMO_INFO: BrandList = [ZAQ];
/** The items of a deal show their prices, even if the deal has one price for several items. */
export const BRANDS_WITH_OFFER_TYPES: BrandList = [Mervos];
/** In checkout, the code's discount has its own row, except at Nobix. */
export const BRANDS_WITH_PROMOCODE: BrandList = [ZAQ, Nobix];
/** No effect, because ZAQ's bag doesn't show the promo code's discount. */
export const BRANDS_WITH_PROMOCODE_DISCOUNTS_DIVISION: BrandList = [ZAQ];
/** The remote config's `enableClearLocationData` turns this off, and has no other effect. */
export const REFETCH_ORDERS_ON_SUBMIT_UNLESS_LOCATION_CLEARED: BrandList = [Nobix];
/** The number on the rewards tab also counts certificates. */
export const BRANDS_WITH_REWARDS_COUNT: BrandList = [ZAQ];
/** The bag says that discounts will be shown in checkout. */
export const BRANDS_WITH_REWARDS_NOTE: BrandList = [Nobix];
/** To suggest deals, the bag also looks at the items inside combos. */
export const BRANDS_WITH_REWARD_SUGGESTIONS_FOR_CHILD_ITEMS: BrandList = [ZAQ, Vedevoz];
export const BRANDS_WITH_TAPPABLE_REWARD_CARD: BrandList = [Nobix];
/** Despite its name, only merges the bag's lines that a discount has split. All brands remove the deals. */
export const CLEAR_OFFERS_FROM_BAG_ON_LOGOUT: BrandList = [Mervos];
/** Nobix shows the suggestion on each eligible line. ZAQ's lines show no suggestions. */
export const DEAL_SUGGESTION_SHOWN_ONLY_FOR_FIRST_ELIGIBLE_PRODUCT_IN_BAG: BrandList = [Mervos];
/** Checkout and orders show prices after an offer's discount. Happy-hour prices don't depend on this list. */
export const DISCOUNTED_PRICE_ENABLED: BrandList = [Mervos, Nobix];
/** In orders, each product with a discount from an offer has the label "Deal applied". */
export const DISPLAY_ATOP_APPLIED_OFFER: BrandList = [Mervos];
/** In checkout and orders, the name of the offer is shown below each discounted product. */
export const DISPLAY_BOTTOM_APPLIED_OFFER: BrandList = [Nobix];
/** A toast confirms a promo code. No effect at Mervos, which has no field for promo codes. */
export const ENABLE_PROMO_BANNER: BrandList = [Mervos, Nobix];
/** Discounts appear only in checkout. Also, guests can enter promo codes, and an applied code stays in its field. */
export const ENABLE_PROMO_UI_BRANDS: BrandList = [ZAQ];
/** When an unusable offer leaves the bag, the message can say that it must first be activated. */
export const BRANDS_WITH_OFFER_ACTIVATION: BrandList = [ZAQ];
export const END_DATE_SORTED_AUTOSUGGESTION_OFFERS_BRANDS: BrandList = [Nobix];
export const FETCH_GUEST_REWARDS_ON_LOGOUT: BrandList = [Nobix];
/** Don't add ZAQ, because `useAppInit` and `runStepsAfterSignIn` already fetch them. */
export const FETCH_OFFERS_ON_LOGIN: BrandList = [Mervos, Nobix];
/** Even for guests, because the response can contain automatic discounts. */
export const FETCH_USER_REWARDS_ON_STARTUP: BrandList = [Nobix];
/** If a promo code is for members only, the app asks guests to sign in. */
export const GUEST_SIGNIN_ALERT: BrandList = [ZAQ];
/** With the new order system (`newOMSMigrationFlagEnabled`), promo codes are also removed at the back end. */
export const REMOVE_PROMO_CODE_CALL_FROM_APPLIED_PROMO_SECTION_ENABLED: BrandList = [Nobix];
/** In checkout and in the order details, the applied offers are listed below the products. */
export const REVIEW_ORDER_OFFER_ITEMS_ENABLED: BrandList = [Mervos, ZAQ];
/** In checkout and in orders, each discounted product shows how much it saves. */
export const REVIEW_ORDER_PROMO_CODE_OFFER: BrandList = [ZAQ];
/** After the customer has redeemed a reward in the bag, the bag scrolls to the top, and a toast appears. */
export const SCROLL_TO_TOP_AND_TOAST_ENABLED: BrandList = [Nobix];
/** Another pickup store refetches the rewards. Also, a press on a store's card doesn't scroll the list. */
export const SHOULD_LOAD_MENU_REWARDS_ON_LOCATION_CHANGE: BrandList = [Nobix];
/** Despite its name, checkout's close button refetches the bag's discount. */
export const SHOULD_MODIFY_BAG_ITEMS_FOR_DISCOUNT_API: BrandList = [Mervos];
/** On the cards of the orders tab, each discounted product shows the name of its offer. */
export const SHOW_ORDER_PRODUCT_APPLIED_OFFER: BrandList = [Nobix];
/** Members earn points when they check in at a restaurant. */
export const TORCHING_CHECK_IN_ENABLED: BrandList = [ZAQ];
/** Before the payment, checkout says why an applied promo code gives no discount. */
export const ZAQ_ONLY: BrandList = [ZAQ];

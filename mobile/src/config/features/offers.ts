import { BRAND_IDS, type FeatureList } from '../brandIds';

const { Mervos, ZAQ, Vedevoz, Nobix } = BRAND_IDS;

/** The bag discount listener applies the offer's action code. */
export const APPLY_ACTION_CODE: FeatureList = [Mervos];
/** The promo-code sections fetch the offers again after a promo code is applied or removed. */
export const BRANDS_REQUIRING_GET_OFFERS_ON_PROMO_APPLY: FeatureList = [Nobix];
/** The bag's order-limit banner compares the subtotal without included discounts. */
export const BRANDS_SHOULD_USE_SUBTOTAL_WITHOUT_INCLUDED_DISCOUNT_FOR_EXCEEDED_BANNER: FeatureList = [Nobix];
/** An offer shows its `displayExpirationDate` instead of its end date. */
export const BRANDS_THAT_USE_DISPLAY_TIME_FOR_OFFERS: FeatureList = [Mervos, Nobix];
/**
 * The menu is requested with automatic discounts (`includeAutoDiscounts`), and the bag, deal alerts, locations and
 * tab badges show them.
 */
export const BRANDS_WITH_AUTO_DISCOUNTS: FeatureList = [Nobix];
/**
 * Buy-one-get-one products: a new fulfilment time makes unavailable ones available again when they are valid at
 * that time; the bag and menu tiles show them.
 */
export const BRANDS_WITH_BOGO_ITEMS: FeatureList = [ZAQ];
/** Deal alerts look at combo items. */
export const BRANDS_WITH_COMBO_ITEMS_IN_DEALS: FeatureList = [Nobix];
/** The loyalty points activity reformats reward dates. */
export const BRANDS_WITH_DATE_FORMAT: FeatureList = [Mervos, ZAQ];
/** An in-app message campaign of the deals kind opens the deals list (otherwise the rewards screen). */
export const BRANDS_WITH_DEALS: FeatureList = [Mervos];
/** The bag shows the deals alert. */
export const BRANDS_WITH_DEALS_ALERT: FeatureList = [Mervos, Nobix];
/** The bag and review order show a discount line. */
export const BRANDS_WITH_DISCOUNT: FeatureList = [ZAQ];
/** Deal alerts rely on the discount service's result for the bag. */
export const BRANDS_WITH_DISCOUNT_API_BAG_CALC_DEPENDENCY: FeatureList = [Nobix];
/** Discounts are computed on the phone by the discount engine instead of by the back end. */
export const BRANDS_WITH_DISCOUNT_CALCULATION_OFFLINE: FeatureList = [Nobix];
/** Discount recurrence is handled in bag line prices, review order and the discount listener. */
export const BRANDS_WITH_DISCOUNT_RECURRENCE: FeatureList = [Nobix];
/** The bag shows the expired-reward modal. */
export const BRANDS_WITH_EXPIRED_REWARD_MODAL: FeatureList = [Nobix];
/** A deal's related eligible items are grouped. */
export const BRANDS_WITH_GROUPING_RELATED_ELIGIBLE_ITEMS: FeatureList = [Mervos, Nobix];
/** Location details show promotion information. */
export const BRANDS_WITH_LOCATION_PROMO_INFO: FeatureList = [ZAQ];
/** Deal redemption tells offer types apart. */
export const BRANDS_WITH_OFFER_TYPES: FeatureList = [Mervos];
/** Promo codes in the bag, and a promo-code discount line in review order. */
export const BRANDS_WITH_PROMOCODE: FeatureList = [ZAQ, Nobix];
/** Bag totals split promo-code discounts. */
export const BRANDS_WITH_PROMOCODE_DISCOUNTS_DIVISION: FeatureList = [ZAQ];
/** After a successful order the rewards are loaded again when the location stays set. */
export const BRANDS_WITH_RELOAD_REWARDS_WHEN_NOT_CLEAR_LOCATION: FeatureList = [Nobix];
/** The tab bar and the header show the rewards count. */
export const BRANDS_WITH_REWARDS_COUNT: FeatureList = [ZAQ];
/** The bag's checkout area shows a rewards note. */
export const BRANDS_WITH_REWARDS_NOTE: FeatureList = [Nobix];
/** Reward and deal suggestions also look at the child items of bag products. */
export const BRANDS_WITH_REWARD_SUGGESTIONS_FOR_CHILD_ITEMS: FeatureList = [ZAQ, Vedevoz];
/** Reward cards in the bag can be tapped. */
export const BRANDS_WITH_TAPPABLE_REWARD_CARD: FeatureList = [Nobix];
/** Sign-out clears applied offers from the bag. */
export const CLEAR_OFFERS_FROM_BAG_ON_LOGOUT: FeatureList = [Mervos];
/** A deal suggestion shows only on the first eligible bag product. */
export const DEAL_SUGGESTION_SHOWN_ONLY_FOR_FIRST_ELIGIBLE_PRODUCT_IN_BAG: FeatureList = [Mervos];
/** Review-order lines show discounted prices. */
export const DISCOUNTED_PRICE_ENABLED: FeatureList = [Mervos, Nobix];
/** A review-order line shows its applied offer above it. */
export const DISPLAY_ATOP_APPLIED_OFFER: FeatureList = [Mervos];
/** A review-order line shows its applied offer below it. */
export const DISPLAY_BOTTOM_APPLIED_OFFER: FeatureList = [Nobix];
/** The promo-code section shows the promo banner. */
export const ENABLE_PROMO_BANNER: FeatureList = [Mervos, Nobix];
/** The bag's promo-code entry (promo section, applied promo, bag action) and its listener. */
export const ENABLE_PROMO_UI_BRANDS: FeatureList = [ZAQ];
/** The customer activates an offer before using it. Elsewhere an inactive one has been withdrawn. */
export const BRANDS_WITH_OFFER_ACTIVATION: FeatureList = [ZAQ];
/** Suggested offers are sorted by end date. */
export const END_DATE_SORTED_AUTOSUGGESTION_OFFERS_BRANDS: FeatureList = [Nobix];
/** Guest rewards are fetched after sign-out. */
export const FETCH_GUEST_REWARDS_ON_LOGOUT: FeatureList = [Nobix];
/** Offers are fetched after sign-in. */
export const FETCH_OFFERS_ON_LOGIN: FeatureList = [Mervos, Nobix];
/** The customer's rewards are fetched at start. */
export const FETCH_USER_REWARDS_ON_STARTUP: FeatureList = [Nobix];
/** The promo-code section alerts guests to sign in. */
export const GUEST_SIGNIN_ALERT: FeatureList = [ZAQ];
/** The applied-promo section calls the remove-promo endpoint. */
export const REMOVE_PROMO_CODE_CALL_FROM_APPLIED_PROMO_SECTION_ENABLED: FeatureList = [Nobix];
/** Review order lists offer items. */
export const REVIEW_ORDER_OFFER_ITEMS_ENABLED: FeatureList = [Mervos, ZAQ];
/** A review-order line shows its promo-code offer. */
export const REVIEW_ORDER_PROMO_CODE_OFFER: FeatureList = [ZAQ];
/** Tapping a reward card scrolls the bag to the top and shows a toast. */
export const SCROLL_TO_TOP_AND_TOAST_ENABLED: FeatureList = [Nobix];
/** Menu rewards load again when the location changes. */
export const SHOULD_LOAD_MENU_REWARDS_ON_LOCATION_CHANGE: FeatureList = [Nobix];
/** Checkout reshapes the bag items for the discount service. */
export const SHOULD_MODIFY_BAG_ITEMS_FOR_DISCOUNT_API: FeatureList = [Mervos];
/** Orders show the offer applied to each product. */
export const SHOW_ORDER_PRODUCT_APPLIED_OFFER: FeatureList = [Nobix];
/** The loyalty home offers check-in. */
export const TORCHING_CHECK_IN_ENABLED: FeatureList = [ZAQ];
/**
 * The core configuration's `shouldRemovePromocode`; and in checkout, an expired or replaced promo code sends the
 * customer back to the bag with a header alert.
 */
export const ZAQ_ONLY: FeatureList = [ZAQ];

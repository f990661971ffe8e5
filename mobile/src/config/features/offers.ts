import { BRAND_IDS, type BrandList } from '../brandIds';

const { Mervos, ZAQ, Vedevoz, Nobix } = BRAND_IDS;

/**
 * When the app requests the bag's discount, it marks paid extras with the `actionCode` "ADD". For other brands, it
 * doesn't.
 */
export const APPLY_ACTION_CODE: BrandList = [Mervos];
/**
 * With the new order system (`newOMSMigrationFlagEnabled`), the customer's rewards are refetched after a promo code was
 * entered in the bag.
 */
export const BRANDS_REQUIRING_GET_OFFERS_ON_PROMO_APPLY: BrandList = [Nobix];
/**
 * A restaurant can limit the price of an order. If the limit is $100, a $110 order with a $20 discount exceeds it.
 * Other brands would allow this order, because they check the discounted price.
 */
export const BRANDS_SHOULD_USE_SUBTOTAL_WITHOUT_INCLUDED_DISCOUNT_FOR_EXCEEDED_BANNER: BrandList = [Nobix];
/** An offer shows its `displayExpirationDate`, if it has one, instead of its end date. */
export const BRANDS_THAT_USE_DISPLAY_TIME_FOR_OFFERS: BrandList = [Mervos, Nobix];
/**
 * The menu and the bag can have automatic discounts, which need no deal or promo code. Also, offers must be valid when
 * the customer orders, not at the order's scheduled time.
 */
export const BRANDS_WITH_AUTO_DISCOUNTS: BrandList = [Nobix];
/**
 * Some buy-one-get-one dishes ("BOGO") are marked as unavailable, because they aren't served today. If the customer
 * chooses a day with these dishes, the app makes them available. Also, a favorite dish is unavailable if it isn't
 * served at the order's time.
 */
export const BRANDS_WITH_BOGO_ITEMS: BrandList = [ZAQ];
/**
 * With the new order management system (`newOMSMigrationFlagEnabled`), a deal that requires a burger also accepts the
 * burger in a combo.
 */
export const BRANDS_WITH_COMBO_ITEMS_IN_DEALS: BrandList = [Nobix];
/** The app formats the dates of rewards and points. For other brands, it shows them as the back end sends them. */
export const BRANDS_WITH_DATE_FORMAT: BrandList = [Mervos, ZAQ];
/**
 * The button of an in-app message about deals opens the list of deals. For other brands, it opens the rewards. Despite
 * its name, `BRANDS_WITH_DEALS` has no other effect.
 */
export const BRANDS_WITH_DEALS: BrandList = [Mervos];
/**
 * If the restaurant can't receive orders from the app, the checkout button opens an alert. Despite the name, alerts
 * about unusable deals don't depend on this list.
 */
export const BRANDS_WITH_DEALS_ALERT: BrandList = [Mervos, Nobix];
/**
 * The bag lists applied offers below its products. Fees that an offer waives are shown as $0.00. Despite the name,
 * other brands have discounts, too.
 */
export const BRANDS_WITH_DISCOUNT: BrandList = [ZAQ];
/**
 * A deal on a single item counts as fulfilled only after the back end has subtracted the discount. This applies only
 * with the new order system (`newOMSMigrationFlagEnabled`).
 */
export const BRANDS_WITH_DISCOUNT_API_BAG_CALC_DEPENDENCY: BrandList = [Nobix];
/** The app calculates discounts itself ("offline") while the new order system (`newOMSMigrationFlagEnabled`) is off. */
export const BRANDS_WITH_DISCOUNT_CALCULATION_OFFLINE: BrandList = [Nobix];
/**
 * Several lines of the bag can show the same deal. Also, checkout and orders find a line's discount by its
 * `lineItemId`, not by its product.
 */
export const BRANDS_WITH_DISCOUNT_RECURRENCE: BrandList = [Nobix];
/** An expired promo code or reward can stay in the bag. The checkout button then opens an alert about it. */
export const BRANDS_WITH_EXPIRED_REWARD_MODAL: BrandList = [Nobix];
/** When the customer chooses the items of a deal, all sizes of an item share one tile. */
export const BRANDS_WITH_GROUPING_RELATED_ELIGIBLE_ITEMS: BrandList = [Mervos, Nobix];
/** A store's details page shows promotions, the same for all stores. Other brands show none there. */
export const BRANDS_WITH_LOCATION_PROMO_INFO: BrandList = [ZAQ];
/**
 * On a deal's page, the items to choose show their prices, whatever the type of the deal (offer). Other brands hide
 * these prices if the deal has one price for several items.
 */
export const BRANDS_WITH_OFFER_TYPES: BrandList = [Mervos];
/** Customers can enter promo codes in the bag. In checkout, the code's discount has its own row, except at Nobix. */
export const BRANDS_WITH_PROMOCODE: BrandList = [ZAQ, Nobix];
/**
 * Gives a promo code's discount its own row in the bag's totals. No effect at present, because ZAQ's bag doesn't show
 * this discount.
 */
export const BRANDS_WITH_PROMOCODE_DISCOUNTS_DIVISION: BrandList = [ZAQ];
/**
 * After an order was placed, a signed-in customer's order history is refetched. The remote configuration's
 * `enableClearLocationData` turns this off, and has no other effect.
 */
export const REFETCH_ORDERS_ON_SUBMIT_UNLESS_LOCATION_CLEARED: BrandList = [Nobix];
/**
 * The number on the rewards tab and in the account menu also counts certificates (rewards bought with points). Other
 * brands only count usable offers.
 */
export const BRANDS_WITH_REWARDS_COUNT: BrandList = [ZAQ];
/** The bag shows the text `rewards.note`, which says that discounts will be shown in checkout. */
export const BRANDS_WITH_REWARDS_NOTE: BrandList = [Nobix];
/** To suggest deals in the bag, the app also looks at the items inside combos. No app is built for `Vedevoz` yet. */
export const BRANDS_WITH_REWARD_SUGGESTIONS_FOR_CHILD_ITEMS: BrandList = [ZAQ, Vedevoz];
/** A press on a reward's card in the bag opens the reward's details. */
export const BRANDS_WITH_TAPPABLE_REWARD_CARD: BrandList = [Nobix];
/**
 * After a sign-out, the app merges bag lines that a deal's discount has split. Despite the list's name, the deals are
 * removed for every brand.
 */
export const CLEAR_OFFERS_FROM_BAG_ON_LOGOUT: BrandList = [Mervos];
/**
 * If the bag suggests a deal on a single product, only the first line with this product shows it. Nobix shows it on
 * each such line, and ZAQ on none.
 */
export const DEAL_SUGGESTION_SHOWN_ONLY_FOR_FIRST_ELIGIBLE_PRODUCT_IN_BAG: BrandList = [Mervos];
/**
 * In checkout and in order details, a product with a discount from an offer, such as a deal, also shows its discounted
 * price. Other price reductions, such as in happy hour, don't depend on this list.
 */
export const DISCOUNTED_PRICE_ENABLED: BrandList = [Mervos, Nobix];
/** In orders, each product with a discount from an offer has the label "Deal applied". */
export const DISPLAY_ATOP_APPLIED_OFFER: BrandList = [Mervos];
/** In checkout and in orders, the name of the offer is shown below each discounted product. */
export const DISPLAY_BOTTOM_APPLIED_OFFER: BrandList = [Nobix];
/**
 * A toast (the "banner") confirms a promo code that the customer has entered. Mervos has no field for promo codes, so
 * the list has no effect there.
 */
export const ENABLE_PROMO_BANNER: BrandList = [Mervos, Nobix];
/**
 * The discounts of deals and promo codes appear only in checkout, not in the bag. Also, guests can enter promo codes,
 * and an applied code stays in its field.
 */
export const ENABLE_PROMO_UI_BRANDS: BrandList = [ZAQ];
/** When the app removes an unusable offer from the bag, the message can say that the offer must first be activated. */
export const BRANDS_WITH_OFFER_ACTIVATION: BrandList = [ZAQ];
/** To find a deal to suggest, the bag starts with the deals that end first. */
export const END_DATE_SORTED_AUTOSUGGESTION_OFFERS_BRANDS: BrandList = [Nobix];
/** After a sign-out, the app fetches the rewards that guests can use. */
export const FETCH_GUEST_REWARDS_ON_LOGOUT: BrandList = [Nobix];
/**
 * After the sign-in and at each start, the app fetches a signed-in customer's rewards and offers. Don't add ZAQ,
 * because `useAppInit` and `runStepsAfterSignIn` already fetch them for this brand.
 */
export const FETCH_OFFERS_ON_LOGIN: BrandList = [Mervos, Nobix];
/**
 * At each start, the app fetches the rewards, even for guests. The response can contain automatic discounts, which
 * guests get, too.
 */
export const FETCH_USER_REWARDS_ON_STARTUP: BrandList = [Nobix];
/** If a promo code is for members only, the app asks a guest to sign in. */
export const GUEST_SIGNIN_ALERT: BrandList = [ZAQ];
/**
 * Removing a promo code from the bag also removes it at the back end. Only with the new order system
 * (`newOMSMigrationFlagEnabled`).
 */
export const REMOVE_PROMO_CODE_CALL_FROM_APPLIED_PROMO_SECTION_ENABLED: BrandList = [Nobix];
/** In checkout and in the order details, the applied offers are listed below the products. */
export const REVIEW_ORDER_OFFER_ITEMS_ENABLED: BrandList = [Mervos, ZAQ];
/** In checkout and in orders, each discounted product shows how much its offer or promo code saves. */
export const REVIEW_ORDER_PROMO_CODE_OFFER: BrandList = [ZAQ];
/** When the customer redeems a reward in the bag, the bag scrolls to its top and shows a toast. */
export const SCROLL_TO_TOP_AND_TOAST_ENABLED: BrandList = [Nobix];
/**
 * When the customer chooses another pickup store, the app refetches the rewards, unless checkout is open. Also, a press
 * on a store's card doesn't scroll the list to this card.
 */
export const SHOULD_LOAD_MENU_REWARDS_ON_LOCATION_CHANGE: BrandList = [Nobix];
/**
 * If the order is discounted, checkout's close button also refetches the bag's discount. Despite its name, this list
 * has no other effect.
 */
export const SHOULD_MODIFY_BAG_ITEMS_FOR_DISCOUNT_API: BrandList = [Mervos];
/** On the cards of the orders tab, each discounted product shows the name of its offer. */
export const SHOW_ORDER_PRODUCT_APPLIED_OFFER: BrandList = [Nobix];
/**
 * The page of "Torchin' Rewards", ZAQ's points program, can have a check-in section. Members earn points when they
 * check in at a restaurant.
 */
export const TORCHING_CHECK_IN_ENABLED: BrandList = [ZAQ];
/** Before the payment, checkout says why an applied promo code gives no discount. */
export const ZAQ_ONLY: BrandList = [ZAQ];

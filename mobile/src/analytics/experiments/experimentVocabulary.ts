export const OPTIMIZELY_CONFIG = {
  /** Milliseconds between two refreshes of the flags. */
  BRAND_SPECIFIC_UPDATE_INTERVAL: 300_000,
  /** Unused. */
  OPTIMIZELY_REVENUE_IN_CENTS: 100,
} as const;

export const OPTIMIZELY_EVENTS = {
  PLP_CLICK: 'plp_click',
  PDP_VIEW: 'pdp_view',
  PDP_CLICK: 'pdp_click',
  ADD_TO_BAG: 'atb_click',
  TRANSACTIONS: 'purchase_event',
  PRODUCT_MODIFY_CLICK: 'product_modify_click',
  TOP_PICKS_PRODUCT_MODIFY_CLICK: 'top_picks_product_modify_click',
  TOP_PICKS_PRODUCT_ADD_TO_BAG_CLICK: 'top_picks_product_atb_click',
  UPSELL_CLICK: 'upsell_click',
  SUGGESTED_SELL_CLICK: 'suggested_sell_click',
  SIGN_IN_CLICK: 'sign_in_click',
  SIGN_UP_CLICK: 'sign_up_click',
  SELECT_LOCATION_CLICK: 'select_location_click',
  CHECKOUT_CLICK: 'checkout_click',
  TOP_PICKS_CARD_CLICK: 'top_picks_card_click',
} as const;

/** The experiment service chooses a customer's variant by these attributes. */
export const OPTIMIZELY_ATTRIBUTES = {
  AUTHENTICATION_STATUS: 'authentication_status',
  FULFILLMENT_METHOD: 'fulfillment_method',
  PAYMENT_METHOD: 'payment_method',
  STORE_NUMBER: 'store_number',
} as const;

/** The values of the attribute `authentication_status`. */
export const OPTIMIZELY_AUTH_VALUES = { LOGGED_IN: 'logged-in', GUEST: 'guest' } as const;
/** Unused. @public */
export const OPTIMIZELY_FULFILLMENT = { DELIVERY: 'delivery', PICKUP: 'pickup' } as const;

/** Unused. @public */
export const OPTIMIZELY_PAYMENT = {
  APPLE_PAY: 'Apple Pay',
  GOOGLE_PAY: 'Google Pay',
  CREDIT_DEBIT_CARD: 'credit/debit card',
  GIFT_CARD: 'gift card',
} as const;

/** Used if the device has no id. */
export const DEFAULT_ID = 'corvane-user';
const GUEST = 'Guest';

export const toCustomerAttributes = (customerId: string) => ({
  IDP_CUSTOMER_ID: customerId || GUEST,
  [OPTIMIZELY_ATTRIBUTES.AUTHENTICATION_STATUS]: customerId
    ? OPTIMIZELY_AUTH_VALUES.LOGGED_IN
    : OPTIMIZELY_AUTH_VALUES.GUEST,
});

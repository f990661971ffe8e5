/**
 * Holds the fixed texts with which errors are reported to analytics: a category says which part of
 * the app failed, and a description says what went wrong. A key's prefix doesn't tell the text's
 * prefix: `CHECKOUT_BAG_LIMIT_ERROR` gives "Bag Error - Max Total Exceeds". Two keys, for an item
 * and a modifier out of stock, are in both objects with different texts.
 * `CHECKOUT_ITEM_OUT_OF_STOCK_ERROR`, for example, is "Checkout Error - Item Out of Stock" as a
 * category, but "Remove This Item to Checkout" as a description. `as const` keeps each text as a
 * literal type, so other strings don't type-check in its place.
 */
export const ERROR_CATEGORY = {
  REWARDS_ERROR: 'Rewards Error',
  CHECKOUT_PICKUP_TIME_UNAVAILABLE: 'Checkout Error - Pickup time Unavailable',
  CHECKOUT_ITEM_UNAVAILABLE: 'Checkout Error - Unavailable Item',
  CHECKOUT_PAYMENT_ERROR: 'Checkout Error - Payment',
  CHECKOUT_ERROR: 'Checkout Error',
  CHECKOUT_ITEM_OUT_OF_STOCK_ERROR: 'Checkout Error - Item Out of Stock',
  CHECKOUT_MODIFIER_OUT_OF_STOCK_ERROR: 'Checkout Error - Modifier Out of Stock',
  CHECKOUT_SUBMIT_ORDER_ERROR: 'Checkout Error - Submit Order',
  CHECKOUT_GIFT_CARD_ERROR: 'Checkout Error - Gift Card',
  CHECKOUT_BAG_LIMIT_ERROR: 'Bag Error - Max Total Exceeds',
  UNAVAILABLE_ITEM_AT_LOCATION_ERROR: 'Update Store Location Error',
  MENU_ERROR_UNAVAILABLE_ITEM: 'Menu Error - Unavailable at Location',
  SIGN_IN_ERROR: 'Sign In Error',
  SIGN_UP_ERROR: 'Sign Up Error',
  PROFILE_ERROR: 'Profile Error',
  CHECK_IN_ERROR: 'Check IN Error',
  CHECKOUT_PROMOCODE_ERROR: 'Checkout Error - Promo Code',
  BAG_PROMOCODE_ERROR: 'Bag Error - Promo Code',
} as const;

/** What customers read is in `locales`. */
export const ERROR_DESCRIPTION = {
  DISPLAY_REWARD_CERTIFICATES: 'We could not display reward certificates. Please try again later.',
  CANCEL_REWARD: 'We could not cancel your reward. Please try again later.',
  DISPLAY_REWARD: 'We could not display your rewards. Please try again later.',
  ACTIVATE_REWARD: 'We could not activate the reward. Please try again later.',
  ACTIVATE_OFFER: 'We could not activate your offer. Please try again later.',
  GENERAL: 'We are experiencing technical difficulties. Please try again later.',
  CONNECTION_TIMEOUT:
    'Our connection was interrupted. Please check your internet connection or wait for us to try again.',
  UNAVAILABLE_ITEM_AT_LOCATION: 'Item is not available at this location',
  CHECKOUT_ITEM_OUT_OF_STOCK_ERROR: 'Remove This Item to Checkout',
  CHECKOUT_MODIFIER_OUT_OF_STOCK_ERROR: 'Modify Item to Replace unavailable selections',
  GENERIC_VENDOR: 'Vendor service is unavailable.',
} as const;

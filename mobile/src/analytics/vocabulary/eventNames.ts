// Don't change any string in this folder, not even a misspelt one, because the reports depend on them.

/** Despite its name, also contains values of parameters, such as `GIFT_CARD_EVENT`. */
export const ANALYTICS_EVENTS = {
  ERRORS: 'errors',
  BEGIN_CHECKOUT: 'begin_checkout',
  ADD_CONTACT_INFO: 'add_contact_info',
  ADD_PAYMENT_INFO: 'add_payment_info',
  PAYMENT_METHOD: 'payment_method',
  FULFILMENT_PICKUP_EVENT: 'pickup',
  PAYMENT_TYPE_NEW_EVENT: 'new',
  PAYMENT_TYPE_SAVED_EVENT: 'saved',
  PAYMENT_TYPE_DIGITAL_EVENT: 'digital',
  PAYMENT_TYPE_CARD_ON_FILE_EVENT: 'CardOnFile',
  SPLIT_EVENT: 'yes',
  GIFT_CARD_EVENT: 'Gift Card',
  GOOGLE_PAY_EVENT: 'Google Pay',
  APPLE_PAY_EVENT: 'Apple Pay',
  PURCHASE: 'purchase',
  E_PURCHASE: 'ecommerce_purchase',
  CHECKOUT_TIPPING: 'checkout_tipping',
  TIP_SELECTION: 'tip_selection',
  CHECKOUT: 'Checkout',
  BEGIN_CREATION_CHECKOUT: 'Begin Creation - Checkout',
  PICKUP_TIME: 'pickup_time',
  DELIVERY: 'delivery',
  PARTNER_DELIVERY: 'delivery_partner',

  LOGIN: 'login',
  SIGNUP: 'sign_up',
  LOGIN_EVENT: 'LOGIN',
  SIGNUP_EVENT: 'Sign-Up',
  LOGOUT: 'logout',
  CHANGE_AVATAR: 'change_avatar',
  NOTIFICATIONS: 'notification',
  DATA_MIGRATION_ERROR: 'Data Migrartion Error',

  ADD_TO_CART: 'add_to_cart',
  REMOVE_FROM_CART: 'remove_from_cart',
  ADD_TO_BAG: 'add_to_bag',
  CROSS_SELL_ADD: 'cross_sell_add',
  CROSS_SELL_MODIFY: 'cross_sell_modify',
  CROSS_SELL_IMPRESSION: 'cross_sell_impression',
  PRODUCT_MODIFY_CART: 'Product_Modify_Cart',
  CONDIMENT_MODIFICATION_BAG: 'condiment_modification_bag',
  BAG_PROMOCODE_ERROR: 'BAG_PROMOCODE_ERROR',
  MENU_TILE: 'select_item',
  VIEW_ITEM: 'view_item',
  MODIFIER_SELECTION: 'modifier_selection',
  CONDIMENT_MODIFICATION: 'condiment_modification',
  MAKE_PRODUCT_A_COMBO: 'make_it_a_combo',
  INGREDIENT_SELECTION: 'ingredient_selection',
  EXTRAS_ADD: 'extras_add',
  EXTRAS_REMOVE: 'extras_remove_extras',
  EXTRAS_SIZE_SELECTED: 'extras_size_selected',
  COMBO_PROGRESSION: 'combo_progression',
  COMBO_REPLACE: 'combo_replace',
  COMBO_MODIFY: 'combo_modify',
  BACK_TO_TOP: 'back_to_top',
  FAVORITE: 'favorite',
  REORDER: 'reorder',

  CTA_STARTORDER: 'cta_startorder',
  CTA_CLICK: 'cta_click',
  CTA_TOP_PICK: 'cta_toppick',
  BANNER: 'banner',
  EXPLORE_MORE: 'explore_more',
  WHATS_NEW: 'WHATS_NEW',
  LINK_CLICK: 'link_click',
  MODAL: 'modal',
  MODAL_IMPRESSION: 'modal_impression',
  MODAL_EVENT: 'modal_event',
  ERROR_MODAL: 'error_modal',
  OPTIMIZELY_ON_DECISION: 'optimizely_decision',

  LOCATION: 'location',
  LOCATION_CHANGE: 'location_change',
  LOCATION_ORDER: 'location_order_cta',
  ORDER_HISTORY: 'order_history',
  ORDER: 'order',
  CHECK_IN_CLICK: 'check_in_click',
  CHECK_IN_WRONG_LOCATION: 'check_in_wrong_location',

  REWARD_REDEEM: 'redeem_reward',
  REWARD_REFUND: 'refund_points',
  JOIN_NOBIX_REWARDS: 'join_nobix_rewards',
  REWARDS_CLAIM: 'rewards_claim',
  REWARDS_RECEIPT: 'rewards_receipt',
  REWARDS_SCAN_RECEIPT: 'rewards_scan_receipt',
  REWARDS_SCAN_FAILED: 'rewards_scan_failed',
  VIEW_DEAL: 'view_deal',
  REWARDS: 'rewards',
  WALLET: 'wallet',
  ADD_NEW_CREDIT_CARD: 'add_new_credit_card',
  REMOVE_CREDIT_CARD: 'remove_credit_card',
  REMOVE_GIFT_CARD: 'remove_gift_card',
  ADD_GIFT_CARD: 'add_gift_card',
  ADD_NEW_GIFT_CARD: 'add_new_gift_card',
} as const;

/** `DOORDASH_DELIVERY` is an event, and the others are values of its `click_text`. */
export const DELIVERY_ANALYTICS_EVENTS = {
  DOORDASH_DELIVERY: 'doordash_delivery',
  START_DOORDASH_ORDER: 'Start Doordash Order',
  CONTINUE_DOORDASH_ORDER: 'Continue Doordash Order',
} as const;

/** `SELECT_LOCATION` is a press on the deals tab's button "Select a location". */
export const DEALS_ANALYTICS_EVENTS = {
  SELECT_LOCATION: 'SELECT_LOCATION',
  REWARDS_AND_DEALS: 'REWARDS_AND_DEALS',
  REDEEM_DEAL_ONLINE: 'redeem_deal_online',
  REDEEM_DEAL: 'redeem_deal',
  REDEEM_DEAL_IN_STORE: 'redeem_deal_in_store',
  PRODUCT_VIEW: 'product_view',
  MODIFIER_ADDITION: 'modifier_addition',
  MODIFIER_REMOVAL: 'modifier_removal',
  SWAP_DEAL: 'swap_deal',
  ADD_TO_CART: 'add_to_cart',
  APPLY_DEAL: 'apply_deal',
  REWARDS: 'rewards',
} as const;

/** Used like `ANALYTICS_EVENTS`. A new name can go into either list. */
export const CUSTOM_ANALYTICS_EVENTS = {
  CHECK_IN: 'check_in',
  CHANGE_LOCATION: 'change_location',
  SELECT_LOCATION: 'location_selection',
  LOCATION_ORDER_CLICK: 'cta_locationorder',
  DELETE_ACCOUNT_SUCCESS: 'deleted_account',
  SHARE_LOCATION: 'location_share',
  MODIFY: 'modify',
} as const;

/** One of these names is in the ID token, and shows whether the account is new. */
export enum EAuthEventTypes {
  ACCOUNT_CREATION = 'account_creation',
  ACCOUNT_LOGIN = 'account_login',
}

export const RADAR_EVENTS = {
  PURCHASED: 'purchased',
} as const;

/** Not only about deleting accounts: the sign-up banner in the order details logs this event, too. */
export enum EDeleteAccountEventNames {
  ACCOUNT = 'Account',
}

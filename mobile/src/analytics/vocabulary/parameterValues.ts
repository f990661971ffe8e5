/** Values of `attempt`. */
export const ANALYTICS_LOGIN_STATUSES = {
  SUCCESS: 'SUCCESS',
  FAILURE: 'FAILURE',
} as const;

/** Values of `attempt`. */
export const ANALYTICS_LOGOUT_STATUSES = {
  SUCCESS: 'SUCCESS',
  FAILURE: 'FAILURE',
} as const;

/** The usual value of `user_action`. Some events send another string, such as "SET". */
export enum EUserActions {
  CLICK = 'CLICK',
}

/** Values of `favorite_type`. */
export const FAVORITE_ANALYTICS_SUB_TYPE = {
  PRODUCT: 'product',
  LOCATION: 'location',
} as const;

/** Values of `favorite_interaction` for a restaurant. */
export const FAVORITE_LOCATION_INTERACTIONS = {
  ADD: 'add',
  REMOVE: 'remove',
} as const;

/** Values of `favorite_interaction` for a product. */
export enum EAction {
  ADD = 'Add',
  REMOVE = 'Remove',
  EDIT = 'Edit',
}

export const ANALYTICS_PLACEMENT = {
  PDP: 'PDP',
  PLP: 'PLP',
  BAG: 'BAG',
  WHATS_NEW: 'WHATS_NEW',
  LOCATION_SEARCH: 'location search',
  STORE_DETAILS: 'store details',
  ACCOUNT: 'account',
  HOME: 'Home',
  CONFIRM_DELIVERY_ADDRESS: 'Confirm Delivery Address',
  SELECT_RESTAURANT: 'Select Restaurant for Pick Up',
  ENTER_DELIVERY_ADDRESS: 'Enter Delivery Address',
  PICKUP: 'Pickup',
  DELIVERY: 'Delivery',
  SWITCH_TO_DELIVERY: 'Switch to Delivery',
  SWITCH_TO_PICKUP: 'Switch to Pick Up',
} as const;

/** Values of `banner_type`. */
export const BANNER_TYPE = {
  SECONDARY: 'SECONDARY',
  HERO: 'HERO',
  BRAZEHERO: 'BRAZE HERO',
  PLPHERO: 'PLP HERO',
} as const;

/** Buttons on the delivery pages. */
export const DELIVERY_LABELS = {
  CONFIRM_ADDRESS: 'Confirm Address',
  PICKUP_INSTEAD: 'Pickup Instead',
} as const;

/** Despite the name, pages on which the customer presses "Start an order". */
export const CTA_START_ORDER_LABELS = {
  BAG: 'Bag',
  ORDERS: 'Orders',
} as const;

/** The bag's buttons. */
export const ANALYTICS_CTA_CLICK = {
  ADD_MORE_ITEMS: 'add_more_items',
  CHECKOUT: 'checkout',
  QTY_UP: 'quantity_up',
  QTY_DOWN: 'quantity_down',
  MODIFY: 'modify',
  REMOVE: 'remove',
  RELOAD: 'Reload',
} as const;

/** Values of `location_engagement`. `LOCATION_SELECTED_APP_START`: a restaurant was selected before the app started. */
export enum ELocationEvent {
  MAP_SELECTION = 'Map Selection',
  CALL = 'Call',
  GET_DIRECTIONS = 'Get Directions',
  LOCATION_SELECTED_APP_START = 'Location Selected - App Start',
  LOCATION_SHARED = 'Location Shared',
  CHANGE_LOCATION_CTA = 'Change Location CTA',
  STORE_SELECTION = 'Store Selection',
}

/** Values of `wallet_type`. */
export enum EWalletEventTypes {
  CREDIT = 'Credit',
  GIFT = 'Gift',
}

/** Values of `order_interaction`, not only for the order history. */
export const ORDER_HISTORY_EVENT_INTERACTIONS = {
  ADD_TO_BAG: 'add to bag',
  REORDER: 'reorder',
  VIEW_PREVIOUS_ORDER: 'View Previous Order',
  CANCEL_ORDER: 'cancel order',
  QUANTITY_INCREASE_PDP: 'Quantity Increase - PDP',
  QUANTITY_DECREASE_PDP: 'Quantity Decrease - PDP',
} as const;

/** Names with "option" are for a modifier's own modifiers, such as a side dish's sauce. */
export enum EProductModifierAction {
  ADD = 'add',
  REMOVE = 'remove',
  ADD_OPTION = 'add option',
  REMOVE_OPTION = 'remove option',
}

/** `joinForAnalytics` leaves out the names that don't fit. */
export const ANALYTICS_PARAM_LENGTH = 100;

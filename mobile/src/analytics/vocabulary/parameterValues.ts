/** Values of the analytics parameter `attempt` when a customer signs in or signs up. */
export const ANALYTICS_LOGIN_STATUSES = {
  SUCCESS: 'SUCCESS',
  FAILURE: 'FAILURE',
} as const;

/** Values of the analytics parameter `attempt` when a customer signs out. */
export const ANALYTICS_LOGOUT_STATUSES = {
  SUCCESS: 'SUCCESS',
  FAILURE: 'FAILURE',
} as const;

/** The usual value of the analytics parameter `user_action`. Some events send another string instead, such as "SET". */
export enum EUserActions {
  CLICK = 'CLICK',
}

/** Values of the analytics parameter `favorite_type`: whether the favorite is a product or a restaurant. */
export const FAVORITE_ANALYTICS_SUB_TYPE = {
  PRODUCT: 'product',
  LOCATION: 'location',
} as const;

/** Values of the analytics parameter `favorite_interaction` for a restaurant. */
export const FAVORITE_LOCATION_INTERACTIONS = {
  ADD: 'add',
  REMOVE: 'remove',
} as const;

/**
 * What the customer does with a favorite product: values of the analytics parameter `favorite_interaction`. For a
 * restaurant, use `FAVORITE_LOCATION_INTERACTIONS`.
 */
export enum EAction {
  ADD = 'Add',
  REMOVE = 'Remove',
  EDIT = 'Edit',
}

/** The names of places and buttons in analytics events. "PDP" is a product's page, and "PLP" a list of products. */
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

/** The kinds of banners, as values of the analytics parameter `banner_type`. "PLP" stands for a product list page. */
export const BANNER_TYPE = {
  SECONDARY: 'SECONDARY',
  HERO: 'HERO',
  BRAZEHERO: 'BRAZE HERO',
  PLPHERO: 'PLP HERO',
} as const;

/** The names of buttons on the delivery pages, for the event that logs a press on them. */
export const DELIVERY_LABELS = {
  CONFIRM_ADDRESS: 'Confirm Address',
  PICKUP_INSTEAD: 'Pickup Instead',
} as const;

/**
 * The names of pages, not of buttons. Analytics events use them to tell on which page the customer pressed "Start an
 * order" (a "call to action", CTA).
 */
export const CTA_START_ORDER_LABELS = {
  BAG: 'Bag',
  ORDERS: 'Orders',
} as const;

/** The names of the bag's buttons ("CTA": call to action), for the event that logs a press on them. */
export const ANALYTICS_CTA_CLICK = {
  ADD_MORE_ITEMS: 'add_more_items',
  CHECKOUT: 'checkout',
  QTY_UP: 'quantity_up',
  QTY_DOWN: 'quantity_down',
  MODIFY: 'modify',
  REMOVE: 'remove',
  RELOAD: 'Reload',
} as const;

/**
 * Values of the analytics parameter `location_engagement`. `LOCATION_SELECTED_APP_START` means that a restaurant was
 * already selected when the app started.
 */
export enum ELocationEvent {
  MAP_SELECTION = 'Map Selection',
  CALL = 'Call',
  GET_DIRECTIONS = 'Get Directions',
  LOCATION_SELECTED_APP_START = 'Location Selected - App Start',
  LOCATION_SHARED = 'Location Shared',
  CHANGE_LOCATION_CTA = 'Change Location CTA',
  STORE_SELECTION = 'Store Selection',
}

/** The kind of card that an analytics event is about, for the parameter `wallet_type`. */
export enum EWalletEventTypes {
  CREDIT = 'Credit',
  GIFT = 'Gift',
}

/** Values of the analytics parameter `order_interaction`, not only for the order history. "PDP" is a product's page. */
export const ORDER_HISTORY_EVENT_INTERACTIONS = {
  ADD_TO_BAG: 'add to bag',
  REORDER: 'reorder',
  VIEW_PREVIOUS_ORDER: 'View Previous Order',
  CANCEL_ORDER: 'cancel order',
  QUANTITY_INCREASE_PDP: 'Quantity Increase - PDP',
  QUANTITY_DECREASE_PDP: 'Quantity Decrease - PDP',
} as const;

/**
 * Values for analytics events about a product's modifiers. Those with "option" are for a modifier's own modifiers, such
 * as a side dish's sauce.
 */
export enum EProductModifierAction {
  ADD = 'add',
  REMOVE = 'remove',
  ADD_OPTION = 'add option',
  REMOVE_OPTION = 'remove option',
}

/**
 * The length limit for an analytics parameter that lists modifiers. `joinForAnalytics` leaves out the names that don't
 * fit.
 */
export const ANALYTICS_PARAM_LENGTH = 100;

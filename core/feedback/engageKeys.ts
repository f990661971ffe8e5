/** The names of events for the feedback service. Some events, such as `LOGIN`, are not sent at present. */
export const ENGAGE_KEYS = {
  ORDER_PLACED: 'orderPlaced',
  LOCATION_CHANGED: 'locationChanged',
  ADD_TO_BAG: 'addToBag',
  REMOVE_FROM_BAG: 'removeFromBag',
  ADD_REWARD: 'addReward',
  ADD_PROMO: 'addPromo',
  VIEW_HOME: 'viewHome',
  VIEW_MENU: 'viewMenu',
  VIEW_REWARDS: 'viewRewards',
  VIEW_ORDER_HISTORY: 'orderHistory',
  VIEW_BAG: 'viewBag',
  VIEW_CHECKOUT: 'viewCheckout',
  ORDER_FEEDBACK: 'dashboard_shown',
  LOGIN: 'Login',
  LOGOUT: 'Logout',
  ENROLLMENT: 'Completed enrollment form',
  CHECK_IN_SUCCESS: 'checkinSuccess',
  REWARD_REDEEMED: 'rewardRedeemed',
  PROMO_REDEEMED: 'promoRedeemed',
  ROKT_ENGAGEMENT: 'roktAdEngagement',
} as const;

/**
 * A key of `ENGAGE_KEYS`, such as `ADD_TO_BAG`. It stands for an event that the app reports to the feedback service.
 */
export type EngageKey = keyof typeof ENGAGE_KEYS;

/** The events that tell the feedback service which page is open. The keys are route names. */
export const SCREEN_TO_EVENT: Partial<Record<string, EngageKey>> = {
  HOME: 'VIEW_HOME',
  MENU: 'VIEW_MENU',
  USER_REWARDS: 'VIEW_REWARDS',
  ORDERS_SUMMARY: 'VIEW_ORDER_HISTORY',
  BAG_SCREEN: 'VIEW_BAG',
  CHECKOUT: 'VIEW_CHECKOUT',
};

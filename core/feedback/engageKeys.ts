/** The events of the feedback service (Apptentive). Some of them, such as `LOGIN`, aren't sent. */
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

export type EngageKey = keyof typeof ENGAGE_KEYS;

/** The event that reports an opened page, by route name. */
export const SCREEN_TO_EVENT: Partial<Record<string, EngageKey>> = {
  HOME: 'VIEW_HOME',
  MENU: 'VIEW_MENU',
  USER_REWARDS: 'VIEW_REWARDS',
  ORDERS_SUMMARY: 'VIEW_ORDER_HISTORY',
  BAG_SCREEN: 'VIEW_BAG',
  CHECKOUT: 'VIEW_CHECKOUT',
};

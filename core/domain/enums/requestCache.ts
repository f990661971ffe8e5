/** The key of RTK Query's cache in the store's state. */
export enum EReducerPath {
  api = 'api',
}

/**
 * The cache tags of RTK Query. If a tag is invalidated, the queries that provide it are refetched. `GUEST_USER_REWARDS`
 * is not used.
 */
export enum ETagTypes {
  PAYMENT_CARDS = 'PaymentCards',
  TEAMS = 'Teams',
  USER_REWARDS = 'UserRewards',
  GUEST_USER_REWARDS = 'GuestUserRewards',
  POINTS_ACTIVITY = 'PointsActivity',
}

// The enums below contain values for `fixedCacheKey`, an option of RTK Query's mutation hooks. Components that use a
// mutation with the same key share the state of its latest call. So one component can start the call, and another can
// show its result.

/** For the request of the bag's discount. */
export enum EBagQueriesFixedCacheKey {
  BAG_DISCOUNT_DEFAULT = 'BAG_DISCOUNT_SHARED',
}

export enum EUserDataFixedCacheKey {
  CLAIM_NUMBER_DEFAULT = 'CLAIM_NUMBER_SHARED',
  UPDATE_USER_DEFAULT = 'UPDATE_USER_DEFAULT',
}

export enum ECheckoutFixedCacheKeys {
  GET_TIME_SLOTS_DEFAULT = 'GET_TIME_SLOTS_SHARED',
}

/** For payments by Apple Pay or Google Pay at the gateway FreedomPay. */
export enum ENativePaymentFixedCacheKey {
  DEFAULT = 'NATIVE_PAYMENT_SHARED',
}

/** For payments by Apple Pay or Google Pay at the gateway Fiserv. */
export enum ENativePaymentFiServFixedCacheKey {
  DEFAULT = 'NATIVE_PAYMENT_FISERV_SHARED',
}

/** For checking the balance of a gift card with which the customer wants to pay. */
export enum EAddNewGiftCardsFixedCacheKey {
  DEFAULT = 'ADD_NEW_GC_SHARED',
}

/** For topping up a gift card. Not used at present. */
export enum EReloadGCFixedCacheKey {
  SHARED = 'giftCardReloadShared',
}

export enum EGetOrdersFixedCacheKey {
  DEFAULT = 'GET_ORDERS',
}

/** Every component that signs in the customer uses this key, so that all of them see whether a sign-in is running. */
export enum EAuthFixedCacheKey {
  DEFAULT = 'auth',
}

export enum EPostOrderFixedCacheKey {
  DEFAULT = 'POST_ORDER',
}

export enum ECancelOrderFixedCacheKey {
  DEFAULT = 'CANCEL_ORDER',
}

export enum ENextAvailableTimeslotCacheKey {
  DEFAULT = 'NEXT_AVAILABLE_TIMESLOT',
}

/** For the request of the order's price (tally). */
export enum EPostTallyCacheKey {
  DEFAULT = 'POST_TALLY',
}

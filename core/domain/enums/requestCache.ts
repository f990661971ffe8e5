/** The key of RTK Query's cache in the store's state. */
export enum EReducerPath {
  api = 'api',
}

/** The cache tags of RTK Query. If a tag is invalidated, the queries that provide it are refetched. */
export enum ETagTypes {
  PAYMENT_CARDS = 'PaymentCards',
  TEAMS = 'Teams',
  USER_REWARDS = 'UserRewards',
  GUEST_USER_REWARDS = 'GuestUserRewards',
  POINTS_ACTIVITY = 'PointsActivity',
}

// Components that use a mutation with the same `fixedCacheKey` share the state of its latest call. So one component can
// start it, and another can show its result.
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

export enum ENativePaymentFixedCacheKey {
  DEFAULT = 'NATIVE_PAYMENT_SHARED',
}

export enum ENativePaymentFiServFixedCacheKey {
  DEFAULT = 'NATIVE_PAYMENT_FISERV_SHARED',
}

export enum EAddNewGiftCardsFixedCacheKey {
  DEFAULT = 'ADD_NEW_GC_SHARED',
}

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

export enum EPostTallyCacheKey {
  DEFAULT = 'POST_TALLY',
}

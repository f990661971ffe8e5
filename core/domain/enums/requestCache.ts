export enum EReducerPath {
  api = 'api',
}

export enum ETagTypes {
  PAYMENT_CARDS = 'PaymentCards',
  TEAMS = 'Teams',
  USER_REWARDS = 'UserRewards',
  GUEST_USER_REWARDS = 'GuestUserRewards',
  POINTS_ACTIVITY = 'PointsActivity',
}

// Everyone who names the same fixed key for a mutation sees the state of its latest call, whoever started it.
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

/** One sign-in at a time: whatever asks for one shares this call. */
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

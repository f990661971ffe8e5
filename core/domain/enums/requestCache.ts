export enum EReducerPath {
  api = 'api',
}

/** RTK Query's cache tags, not HTTP ETags. */
export enum ETagTypes {
  PAYMENT_CARDS = 'PaymentCards',
  TEAMS = 'Teams',
  USER_REWARDS = 'UserRewards',
  /** Unused. */
  GUEST_USER_REWARDS = 'GuestUserRewards',
  POINTS_ACTIVITY = 'PointsActivity',
}

// For RTK Query's option `fixedCacheKey`: components that use a mutation with the same key share its state.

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

/** For `postRetrieveGiftCardBalance`, which checks a gift card that the customer adds at checkout. */
export enum EAddNewGiftCardsFixedCacheKey {
  DEFAULT = 'ADD_NEW_GC_SHARED',
}

/** Unused. */
export enum EReloadGCFixedCacheKey {
  SHARED = 'giftCardReloadShared',
}

/** Requests in the background don't use this key, so they show no loader. */
export enum EGetOrdersFixedCacheKey {
  DEFAULT = 'GET_ORDERS',
}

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

/** Keeps only the latest request for the price. To read the price, use the slice `tally`. */
export enum EPostTallyCacheKey {
  DEFAULT = 'POST_TALLY',
}

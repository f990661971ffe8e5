/** The key of RTK Query's cache in the Redux state. */
export enum EReducerPath {
  api = 'api',
}

/** The names of RTK Query's cache tags (not HTTP ETags). */
export enum ETagTypes {
  PAYMENT_CARDS = 'PaymentCards',
  TEAMS = 'Teams',
  USER_REWARDS = 'UserRewards',
  /** Not used at present. */
  GUEST_USER_REWARDS = 'GuestUserRewards',
  POINTS_ACTIVITY = 'PointsActivity',
}

// The enums below are for RTK Query's option `fixedCacheKey`. Components that use a mutation with the same key share
// its loading state and result.

/** This `fixedCacheKey` lets any component read the state of the request for the bag's discount. */
export enum EBagQueriesFixedCacheKey {
  BAG_DISCOUNT_DEFAULT = 'BAG_DISCOUNT_SHARED',
}

/**
 * The `fixedCacheKey` values for claiming a receipt's points and saving the profile. With them, any component can read
 * the request's state.
 */
export enum EUserDataFixedCacheKey {
  CLAIM_NUMBER_DEFAULT = 'CLAIM_NUMBER_SHARED',
  UPDATE_USER_DEFAULT = 'UPDATE_USER_DEFAULT',
}

/** This `fixedCacheKey` lets any component read the state of the request for the pickup or delivery times. */
export enum ECheckoutFixedCacheKeys {
  GET_TIME_SLOTS_DEFAULT = 'GET_TIME_SLOTS_SHARED',
}

/**
 * The `fixedCacheKey` of the endpoint `nativePaymentFP`, which prepares Apple Pay and Google Pay payments for the
 * gateway FreedomPay. Any component can read the call's state with this key.
 */
export enum ENativePaymentFixedCacheKey {
  DEFAULT = 'NATIVE_PAYMENT_SHARED',
}

/**
 * The `fixedCacheKey` of the endpoint `nativePaymentFiServ`, which stores the data of an Apple Pay or Google Pay
 * payment for the gateway Fiserv. Any component can read the call's state with this key.
 */
export enum ENativePaymentFiServFixedCacheKey {
  DEFAULT = 'NATIVE_PAYMENT_FISERV_SHARED',
}

/**
 * With this `fixedCacheKey`, any component can read the state of `postRetrieveGiftCardBalance`. This call checks a gift
 * card that the customer adds at checkout.
 */
export enum EAddNewGiftCardsFixedCacheKey {
  DEFAULT = 'ADD_NEW_GC_SHARED',
}

/** The `fixedCacheKey` for topping up a gift card. Not used at present. */
export enum EReloadGCFixedCacheKey {
  SHARED = 'giftCardReloadShared',
}

/**
 * With this `fixedCacheKey`, screens see that the customer's orders are loading, and show a loading indicator. Requests
 * in the background don't use this key.
 */
export enum EGetOrdersFixedCacheKey {
  DEFAULT = 'GET_ORDERS',
}

/** This `fixedCacheKey` lets any component read the state of the call that signs in the customer. */
export enum EAuthFixedCacheKey {
  DEFAULT = 'auth',
}

/** This `fixedCacheKey` lets any component read the state of the request that places an order. */
export enum EPostOrderFixedCacheKey {
  DEFAULT = 'POST_ORDER',
}

/** This `fixedCacheKey` lets any component read the state of the request that cancels an order. */
export enum ECancelOrderFixedCacheKey {
  DEFAULT = 'CANCEL_ORDER',
}

/** This `fixedCacheKey` lets any component read the state of the call `getNextAvailableTimeSlot`. */
export enum ENextAvailableTimeslotCacheKey {
  DEFAULT = 'NEXT_AVAILABLE_TIMESLOT',
}

/**
 * With this `fixedCacheKey`, the cache keeps only the latest request for the order's price. To read the price, use the
 * slice `tally` instead.
 */
export enum EPostTallyCacheKey {
  DEFAULT = 'POST_TALLY',
}

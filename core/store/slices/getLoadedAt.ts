/**
 * Returns the time at which the response arrived, as an ISO string. Use this in reducers, because they must not read
 * the clock.
 */
export const getLoadedAt = (action: { meta: { fulfilledTimeStamp: number } }) =>
  new Date(action.meta.fulfilledTimeStamp).toISOString();

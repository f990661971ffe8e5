/**
 * Returns the time at which the response arrived, as an ISO string. The time comes from the action, because reducers
 * must not read the clock.
 */
export const getResponseTime = (action: { meta: { fulfilledTimeStamp: number } }) =>
  new Date(action.meta.fulfilledTimeStamp).toISOString();

/** Returns when the response arrived, as an ISO string. For reducers, which must not read the clock. */
export const getLoadedAt = (action: { meta: { fulfilledTimeStamp: number } }) =>
  new Date(action.meta.fulfilledTimeStamp).toISOString();

/**
 * Returns when the response arrived, as an ISO string. It is read from the action, because reducers need no clock then.
 */
export const getResponseTime = (action: { meta: { fulfilledTimeStamp: number } }) =>
  new Date(action.meta.fulfilledTimeStamp).toISOString();

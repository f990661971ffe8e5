/** When a call's answer came, as an ISO text. Taken from the action, so that reducers need no clock. */
export const getResponseTime = (action: { meta: { fulfilledTimeStamp: number } }) =>
  new Date(action.meta.fulfilledTimeStamp).toISOString();

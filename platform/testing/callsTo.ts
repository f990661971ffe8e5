/**
 * Returns the arguments of each call that the app has made to an outside service in this test, such as
 * `callsTo('analytics', 'logEvent')`. Without `operation`, includes all operations of the service.
 */
export const callsTo = (service: string, operation?: string): unknown[][] =>
  (globalThis.serviceCalls ?? [])
    .filter((call) => call.service === service && (operation === undefined || call.operation === operation))
    .map((call) => call.args);

/**
 * Returns the arguments of each call of a stand-in during this test: `callsTo('analytics', 'logEvent')`. Without
 * `operation`, those of all calls.
 */
export const callsTo = (service: string, operation?: string): unknown[][] =>
  (globalThis.serviceCalls ?? [])
    .filter((call) => call.service === service && (operation === undefined || call.operation === operation))
    .map((call) => call.args);

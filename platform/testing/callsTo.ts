/** The argument lists of a stand-in's calls in this test: `callsTo('analytics', 'logEvent')`. No operation: all. */
export const callsTo = (service: string, operation?: string): unknown[][] =>
  (globalThis.serviceCalls ?? [])
    .filter((call) => call.service === service && (operation === undefined || call.operation === operation))
    .map((call) => call.args);

/** The arguments of the app's calls in this test: `callsTo('analytics', 'logEvent')`. */
export const callsTo = (service: string, operation?: string): unknown[][] =>
  (globalThis.serviceCalls ?? [])
    .filter((call) => call.service === service && (operation === undefined || call.operation === operation))
    .map((call) => call.args);

/**
 * Returns the crash reports about errors in React components and Redux listeners. The next call returns only newer
 * reports.
 */
export function takeCrashReports(): string[] {
  const calls = globalThis.serviceCalls ?? [];
  const crashes = calls.filter(
    ({ service, args }) => service === 'crashReports' && /render_failure|listener_failure/.test(String(args[0])),
  );
  globalThis.serviceCalls = calls.filter((call) => !crashes.includes(call));
  return crashes.map(({ args }) => String(args[0]));
}

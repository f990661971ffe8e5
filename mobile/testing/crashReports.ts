/** Errors in React components and Redux listeners. The next call returns only newer ones. */
export function takeCrashReports(): string[] {
  const calls = globalThis.serviceCalls ?? [];
  const crashes = calls.filter(
    ({ service, args }) => service === 'crashReports' && /render_failure|listener_failure/.test(String(args[0])),
  );
  globalThis.serviceCalls = calls.filter((call) => !crashes.includes(call));
  return crashes.map(({ args }) => String(args[0]));
}

/** Returns the crash reports of components and listeners that threw an error, and forgets these reports. */
export function takeCrashReports(): string[] {
  const calls = globalThis.serviceCalls ?? [];
  const crashes = calls.filter(
    ({ service, args }) => service === 'crashReports' && /render_failure|listener_failure/.test(String(args[0])),
  );
  globalThis.serviceCalls = calls.filter((call) => !crashes.includes(call));
  return crashes.map(({ args }) => String(args[0]));
}

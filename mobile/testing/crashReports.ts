/** The reports of components and listeners that threw. Each is given once. */
export function takeCrashReports(): string[] {
  const calls = globalThis.serviceCalls ?? [];
  const crashes = calls.filter(
    ({ service, args }) => service === 'crashReports' && /render_failure|listener_failure/.test(String(args[0])),
  );
  globalThis.serviceCalls = calls.filter((call) => !crashes.includes(call));
  return crashes.map(({ args }) => String(args[0]));
}

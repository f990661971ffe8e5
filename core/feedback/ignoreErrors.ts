/** Runs the call and ignores its errors. Use it if a failure must not disturb the customer, as in analytics. */
export async function ignoreErrors(call: () => unknown): Promise<void> {
  try {
    await call();
  } catch {}
}

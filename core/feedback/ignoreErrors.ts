/**
 * Runs the call and ignores its errors. Use it for analytics, marketing and monitoring, which must never disturb the
 * customer.
 */
export async function ignoreErrors(call: () => unknown): Promise<void> {
  try {
    await call();
  } catch {}
}

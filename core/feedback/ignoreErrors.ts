/** A failure of an analytics, marketing or monitoring service must never reach the customer. */
export async function ignoreErrors(call: () => unknown): Promise<void> {
  try {
    await call();
  } catch {}
}

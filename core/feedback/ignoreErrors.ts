/** For calls whose failure must not disturb the customer, as in analytics. */
export async function ignoreErrors(call: () => unknown): Promise<void> {
  try {
    await call();
  } catch {}
}

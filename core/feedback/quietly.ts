/** A failure of the feedback or the marketing service must never reach the customer. */
export async function quietly(call: () => Promise<unknown>): Promise<void> {
  try {
    await call();
  } catch {}
}

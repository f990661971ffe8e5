// This lives outside React because several screens show one reward, and tiles unmount while their call runs.
const busyRewards = new Set<string>();

/** Runs `work` unless a call is still running for a reward with one of these ids or numbers. */
export async function oneCallAtATime(ids: (string | undefined)[], work: () => Promise<unknown>): Promise<void> {
  const keys = ids.flatMap((id) => id || []);
  if (keys.some((key) => busyRewards.has(key))) return;

  for (const key of keys) busyRewards.add(key);
  try {
    await work();
  } finally {
    for (const key of keys) busyRewards.delete(key);
  }
}

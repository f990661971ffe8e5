import { useSyncExternalStore } from 'react';

type Ids = (string | undefined)[];

// Kept outside React, because several screens can show the same reward.
const busyRewards = new Set<string>();
const listeners = new Set<() => void>();

const isBusy = (ids: Ids) => ids.some((id) => !!id && busyRewards.has(id));

function setBusy(ids: Ids, isRunning: boolean) {
  for (const id of ids) {
    if (isRunning && id) busyRewards.add(id);
    else if (id) busyRewards.delete(id);
  }
  for (const listener of listeners) listener();
}

function onChange(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Pass the reward's id and its certificate number, if known. A request may be stored under only one of them. */
export const useIsRewardBusy = (...ids: Ids): boolean => useSyncExternalStore(onChange, () => isBusy(ids));

export async function oneCallAtATime(ids: Ids, work: () => Promise<unknown>): Promise<void> {
  if (isBusy(ids)) return;
  setBusy(ids, true);
  try {
    await work();
  } finally {
    setBusy(ids, false);
  }
}

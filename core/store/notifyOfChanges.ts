import type { Store } from '@reduxjs/toolkit';

/** Calls a subscriber only when the state differs from what it last heard of. Most actions leave it as it is. */
export function notifyOfChanges<Kind extends Pick<Store, 'getState' | 'subscribe'>>(store: Kind): Kind {
  function subscribe(listener: () => void) {
    let known = store.getState();
    return store.subscribe(() => {
      const state = store.getState();
      if (state === known) return;
      known = state;
      listener();
    });
  }
  return { ...store, subscribe };
}

import type { Store } from '@reduxjs/toolkit';

/** Makes the store call a subscriber only when the state has changed since its last call. Most actions change nothing. */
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

import { initialState, isRecord } from '@corvane/core';
import type { PersistedState } from 'redux-persist';

/** An earlier version of the app has stored this. Any slice may be missing, or have another shape. */
type Stored = Record<string, unknown>;

const recordOr = (value: unknown, fallback: Stored): Stored => (isRecord(value) ? value : fallback);
const userDataOf = (state: Stored) => recordOr(state.userData, initialState.userData);

const withoutStores = (state: Stored): Stored => ({
  ...state,
  userData: { ...userDataOf(state), store: undefined },
  storeData: initialState.storeData,
});

function withRewards(state: Stored, replace: (rewards: unknown) => unknown): Stored {
  const userRewards = recordOr(userDataOf(state).userRewards, {});
  const yourRewards = replace(userRewards.yourRewards);
  return { ...state, userData: { ...userDataOf(state), userRewards: { ...userRewards, yourRewards } } };
}

/** Earlier versions stored each order under a key of its own, directly in the slice. */
function withOrderList(state: Stored): Stored {
  const old = recordOr(state.order, {});
  const orders = [
    ...(Array.isArray(old.orders) ? old.orders : []),
    ...Object.values(old).filter((entry) => isRecord(entry) && entry.orderId),
  ];
  const order = {
    orders,
    totalElements: orders.length,
    page: old.page ?? 0,
    totalPages: old.totalPages || 1,
    checkedInOffline: old.checkedInOffline ?? {},
  };
  return { ...state, order };
}

/** The step at index n migrates the stored state to version n. Add new steps at the end. */
const STEPS: ((state: Stored) => Stored)[] = [
  withoutStores,
  (state) => withRewards(state, () => ({})),
  (state) => withRewards(state, (rewards) => rewards ?? {}),
  withOrderList,
  (state) => ({ ...withoutStores(state), bag: initialState.bag }),
];

export const SCHEMA_VERSION = STEPS.length - 1;

export async function migrate(stored: PersistedState): Promise<PersistedState> {
  if (!stored) return undefined;
  const dueSteps = STEPS.slice((stored._persist?.version ?? -1) + 1);
  return { ...dueSteps.reduce<Stored>((state, step) => step(state), stored), _persist: stored._persist };
}

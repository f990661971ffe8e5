import type { ListenerRegistrar, RootState } from '@corvane/core';
import { haptics } from '@corvane/platform';
import { select } from '../../select/select';

const DELAY_MS = 1000;

const knownTier = (state: RootState) =>
  select.user.NKV_customerTierStatuses(select.user.customerId(state) ?? '')(state).currentStatus;

/** Makes the phone vibrate when the loaded profile shows a new loyalty tier. */
export const addTierChangeListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) => {
  startListening({
    matcher: endpoints.getUserRewardsLoyaltyProfile.matchFulfilled,
    async effect(_action, { getOriginalState, getState, delay }) {
      const before = knownTier(getOriginalState());
      if (!before || before === knownTier(getState())) return;
      await delay(DELAY_MS);
      haptics.vibrate();
    },
  });
};

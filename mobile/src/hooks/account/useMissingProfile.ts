import { getUserInfoAction, type StoreState } from '@corvane/core';
import { useAppState, useEventCallback } from '@corvane/ui-kit';
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { select } from '../../store/select/select';

/** A sign-in stands even if its profile is lost. Then this loads it, at once and whenever the app comes to the front. */
export function useMissingProfile(): void {
  const { dispatch, getState } = useStore<StoreState>();

  const load = useEventCallback(() => {
    const state = getState();
    if (select.user.isLoggedIn(state) && !select.user.customerId(state)) dispatch(getUserInfoAction());
  });

  useEffect(load, [load]);
  useAppState({ onForeground: load });
}

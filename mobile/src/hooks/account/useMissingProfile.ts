import { getUserInfoAction, type StoreState } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { select } from '../../store/select/select';
import { useWhenBack } from '../app/useWhenBack';

/** Loads a profile that the sign-in could not read, at once and whenever that may succeed. The result tries again. */
export function useMissingProfile(): () => void {
  const { dispatch, getState } = useStore<StoreState>();

  const load = useEventCallback(() => {
    if (select.user.isProfileMissing(getState())) dispatch(getUserInfoAction());
  });

  useEffect(load, [load]);
  useWhenBack(load);
  return load;
}

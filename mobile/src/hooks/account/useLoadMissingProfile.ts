import { getUserInfoAction, type StoreState } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { select } from '../../store/select/select';
import { useReloadOnReturn } from '../app/useReloadOnReturn';

/** Returns a function that tries again. */
export function useLoadMissingProfile(): () => void {
  const { dispatch, getState } = useStore<StoreState>();

  const load = useEventCallback(() => {
    if (select.user.isProfileMissing(getState())) dispatch(getUserInfoAction());
  });

  useEffect(load, [load]);
  useReloadOnReturn(load);
  return load;
}

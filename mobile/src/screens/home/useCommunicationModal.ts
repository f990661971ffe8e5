import type { StoreState } from '@corvane/core';
import { useIsFocused } from '@react-navigation/native';
import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import { useEffect } from 'react';
import { isBrandIn } from '../../config/brand';
import { BRANDS_WITH_TORCHING_GREETING_IN_MENU } from '../../config/features/home';
import { queryApi } from '../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import {
  MODALS_ON_HOME,
  showCommunicationModal,
} from '../../store/listeners/communicationModals/showCommunicationModal';
import { select } from '../../store/select/select';

type LoyaltyCall = 'getUserRewardsLoyaltyProfile' | 'getUserRewards' | 'getMyTeamsSurvey';
type Subscribe = ThunkAction<{ unsubscribe: () => void }, StoreState, unknown, UnknownAction>;

const callOf = (state: StoreState, name: LoyaltyCall) => queryApi.endpoints[name].select(undefined)(state);

/** Also true if the request has failed. */
function useHasEnded(name: LoyaltyCall, isMember: boolean): boolean {
  const dispatch = useAppDispatch();
  const isHeld = useAppSelector((state) => isMember && !callOf(state, name).isUninitialized);

  // RTK Query removes results that no component uses, and this hook would then return `false` again.
  useEffect(() => {
    const subscribe: Subscribe = queryApi.endpoints[name].initiate(undefined);
    if (isHeld) return dispatch(subscribe).unsubscribe;
  }, [isHeld, name, dispatch]);

  return useAppSelector((state) => isHeld && !callOf(state, name).isLoading);
}

/** If the loyalty program has a message for the customer, shows it when home comes to the front. */
export function useCommunicationModal(): void {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const isMember = isLoggedIn && isBrandIn(BRANDS_WITH_TORCHING_GREETING_IN_MENU);
  const hasProfile = useHasEnded('getUserRewardsLoyaltyProfile', isMember);
  const hasRewards = useHasEnded('getUserRewards', isMember);
  const hasSurvey = useHasEnded('getMyTeamsSurvey', isMember);
  const hasContent = useAppSelector((state) => !!select.communicationModals.NKV_modals(state)?.length);
  // Wait for the member's loyalty data, which decides which message is shown.
  const isDue = isFocused && hasContent && (!isLoggedIn || (hasProfile && hasRewards && hasSurvey));

  useEffect(() => {
    if (isDue) dispatch(showCommunicationModal({ filterArr: MODALS_ON_HOME }));
  }, [isDue, isLoggedIn, dispatch]);
}

import type { StoreState } from '@corvane/core';
import { HomeOnboarding, showToast, useEventCallback } from '@corvane/ui-kit';
import { useEffect } from 'react';
import { useStore } from 'react-redux';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_HOME_ONBOARDING } from '../../../config/features/home';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { t } from '../../../locales/t';
import { slices } from '../../../store/appStore';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { tidyGreeting } from '../../../utils/texts/tidyGreeting';
import { useCloseWhenOnboarded } from './useCloseWhenOnboarded';

export function HomeOnboardingScreen({ route, navigation }: ScreenProps<'HOME_ONBOARDING'>) {
  const { dispatch, getState } = useStore<StoreState>();
  const isRunning = useAppSelector((state) => select.app.showOnboarding(state) && !select.app.isOnboardingShown(state));
  useCloseWhenOnboarded();

  // A deep link can close the screen without calling `complete`.
  useEffect(() => () => void dispatch(slices.app.actions.setShowOnboarding(false)), [dispatch]);

  const complete = useEventCallback(() => {
    const state = getState();
    if (select.app.isOnboardingShown(state)) return;
    dispatch(slices.app.actions.setShowOnboarding(false));
    dispatch(slices.app.actions.setIsOnboardingShown(true));
    if (select.user.isLoggedIn(state)) showToast(tidyGreeting(t('common.welcome', { name: select.user.name(state) })));
    route.params?.onClose?.();
  });

  if (!isRunning || !isBrandIn(BRANDS_WITH_HOME_ONBOARDING)) return null;

  return (
    <HomeOnboarding
      profileText={t('onboarding.newUser.profileText')}
      rewardsText={t('onboarding.newUser.rewardsText')}
      bagText={t('onboarding.newUser.bagText')}
      onAnimationEnd={() => navigation.navigate('ONBOARDING_COMPLETED', { onSubmit: complete })}
      onClose={complete}
    />
  );
}

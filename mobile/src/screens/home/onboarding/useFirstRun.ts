import { KETCH_OPTIONS, type StoreState } from '@corvane/core';
import { attribution } from '@corvane/platform';
import { useIsFocused, useNavigation } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useStore } from 'react-redux';
import { useConsent } from '../../../analytics/useConsent';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_HOME_ONBOARDING } from '../../../config/features/home';
import { slices } from '../../../store/appStore';
import { useAppDispatch } from '../../../store/hooks';
import { pushPermission } from '../../../store/pushPermission';
import { queueAnnouncement } from '../../../store/queueAnnouncement';
import { select } from '../../../store/select/select';

/** Runs at each start of the app, but skips what an earlier start has already done. */
export function useFirstRun(): void {
  const dispatch = useAppDispatch();
  const { getState } = useStore<StoreState>();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [isOnboardingNext, setIsOnboardingNext] = useState(false);
  // The privacy question would cover the onboarding's animation, which runs only once.
  const hasAnsweredConsent = useConsent(KETCH_OPTIONS.ESSENTIAL_SERVICES) !== undefined;
  const hasOpened = useRef(false);

  useEffect(() => {
    async function askFirst() {
      await pushPermission(dispatch, select.user.pushPermissionStatus(getState()));
      // Skip the onboarding if a link has started the app, because the link opens another page.
      if (isBrandIn(BRANDS_WITH_HOME_ONBOARDING) && !(await attribution.isStartedByLink())) setIsOnboardingNext(true);
    }
    // Ignore a failure, because `askFirst` runs again at the app's next start.
    askFirst().catch(() => undefined);
  }, [dispatch, getState]);

  useEffect(() => {
    if (!isOnboardingNext || !hasAnsweredConsent || !isFocused || hasOpened.current) return;
    const choose = (state: StoreState) => {
      // `isOnboardingShown` is also true if the app has already followed a deep link.
      if (hasOpened.current || select.app.isOnboardingShown(state) || !navigation.isFocused()) return undefined;
      hasOpened.current = true;
      dispatch(slices.app.actions.setShowOnboarding(true));
      return ['HOME_ONBOARDING'] as const;
    };
    dispatch(queueAnnouncement(choose));
  }, [isOnboardingNext, hasAnsweredConsent, isFocused, dispatch, navigation]);
}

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

/**
 * Asks for the push permission when the app has started. After that, shows the onboarding to new customers, if the
 * brand has one.
 */
export function useFirstRun(): void {
  const dispatch = useAppDispatch();
  const { getState } = useStore<StoreState>();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [isOnboardingNext, setIsOnboardingNext] = useState(false);
  // Wait until the customer has answered the privacy question. Otherwise, the question would cover the onboarding's
  // animation, which runs only once.
  const hasAnsweredConsent = useConsent(KETCH_OPTIONS.ESSENTIAL_SERVICES) !== undefined;
  const hasOpened = useRef(false);

  useEffect(() => {
    async function askFirst() {
      await pushPermission(dispatch, select.user.pushPermissionStatus(getState()));
      // Skip the onboarding if a link has started the app, because the link opens another page.
      if (isBrandIn(BRANDS_WITH_HOME_ONBOARDING) && !(await attribution.isStartedByLink())) setIsOnboardingNext(true);
    }
    // Ignore an error. When the app starts the next time, it asks again, and then shows the onboarding.
    askFirst().catch(() => undefined);
  }, [dispatch, getState]);

  useEffect(() => {
    if (!isOnboardingNext || !hasAnsweredConsent || !isFocused || hasOpened.current) return;
    const choose = (state: StoreState) => {
      // `queueAnnouncement` may call this function later. So check again whether the onboarding is still needed: a deep
      // link may have ended it in the meantime.
      if (hasOpened.current || select.app.isOnboardingShown(state) || !navigation.isFocused()) return undefined;
      hasOpened.current = true;
      dispatch(slices.app.actions.setShowOnboarding(true));
      return ['HOME_ONBOARDING'] as const;
    };
    dispatch(queueAnnouncement(choose));
  }, [isOnboardingNext, hasAnsweredConsent, isFocused, dispatch, navigation]);
}

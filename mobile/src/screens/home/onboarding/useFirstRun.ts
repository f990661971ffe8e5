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

/** Asks for the push permission, and opens the onboarding for a new customer once all questions are answered. */
export function useFirstRun(): void {
  const dispatch = useAppDispatch();
  const { getState } = useStore<StoreState>();
  const navigation = useNavigation();
  const isFocused = useIsFocused();
  const [isOnboardingNext, setIsOnboardingNext] = useState(false);
  // The question about privacy would cover the onboarding, which goes on by itself and is shown only once.
  const hasAnsweredConsent = useConsent(KETCH_OPTIONS.ESSENTIAL_SERVICES) !== undefined;
  const hasOpened = useRef(false);

  useEffect(() => {
    async function askFirst() {
      await pushPermission(dispatch, select.user.pushPermissionStatus(getState()));
      // A link leads the customer elsewhere, and counts as the onboarding.
      if (isBrandIn(BRANDS_WITH_HOME_ONBOARDING) && !(await attribution.isStartedByLink())) setIsOnboardingNext(true);
    }
    // After a failure the next start asks again, and the onboarding waits until then.
    askFirst().catch(() => undefined);
  }, [dispatch, getState]);

  useEffect(() => {
    if (!isOnboardingNext || !hasAnsweredConsent || !isFocused || hasOpened.current) return;
    const choose = (state: StoreState) => {
      // The flag is read only now, because a link that has just been followed sets it.
      if (hasOpened.current || select.app.isOnboardingShown(state) || !navigation.isFocused()) return undefined;
      hasOpened.current = true;
      dispatch(slices.app.actions.setShowOnboarding(true));
      return ['HOME_ONBOARDING'] as const;
    };
    dispatch(queueAnnouncement(choose));
  }, [isOnboardingNext, hasAnsweredConsent, isFocused, dispatch, navigation]);
}

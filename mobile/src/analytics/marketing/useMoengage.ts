/*
 * Starts the messaging service for in-app messages and for cards, each behind its own flag but
 * with the same consent. Both hooks follow the same pattern: start the service, then tell it who
 * is signed in. When the flag, the consent or the customer's details change, the effect cleans up
 * and runs again, which is how a sign-in reaches the service. Presses on messages lead to a page
 * through the store or to a link.
 */
import type { RootState } from '@corvane/core';
import { ignoreErrors, KETCH_OPTIONS } from '@corvane/core';
import { messaging } from '@corvane/platform';
import { useEffect } from 'react';
import { shallowEqual } from 'react-redux';
import { BuildConfig } from '../../config/BuildConfig';
import { useBrandFlag } from '../../config/Flag';
import { BRANDS_WITH_DEALS } from '../../config/features/offers';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { openPage } from '../../store/openPage';
import { select } from '../../store/select/select';
import { MOENGAGE_CARDS_FLAG, MOENGAGE_FLAG } from '../experiments/flags';
import { useOptimizelyDecision } from '../experiments/useOptimizelyDecision';
import { useConsent } from '../useConsent';
import { getCampaignTarget, openCampaignLink } from './followCampaign';

/**
 * Builds a new object at each call, so it needs `shallowEqual`. Without it, unrelated store
 * changes would restart the effects below.
 */
const selectRecipient = (state: RootState) => ({
  id: select.user.customerId(state),
  firstName: select.user.name(state),
  email: select.user.email(state),
  phone: select.user.activePhone(state),
});

/** For in-app messages, whose buttons open pages or links. */
export function useMoengage(): void {
  const isOn = useOptimizelyDecision(MOENGAGE_FLAG);
  const isAllowed = useConsent(KETCH_OPTIONS.PERSONALIZATION);
  const hasDeals = useBrandFlag(BRANDS_WITH_DEALS);
  const dispatch = useAppDispatch();
  const recipient = useAppSelector(selectRecipient, shallowEqual);

  useEffect(() => {
    if (!isOn || !isAllowed) return;
    function follow(pairs: unknown) {
      // Pairs that match no known target are ignored.
      const target = getCampaignTarget(pairs, { hasDeals });
      if (target) dispatch(openPage(target));
    }
    let isCurrent = true;
    // Registered before the service starts, so that a press during the start isn't missed.
    const releases = [messaging.onCustomAction(follow), messaging.onClick(openCampaignLink)];
    void ignoreErrors(async () => {
      await messaging.start(BuildConfig.MOENGAGE_WORKSPACE_KEY);
      // The start takes time. If the customer signs out meanwhile, `isCurrent` is false and the
      // old details aren't sent. Guests have no id and are skipped.
      if (isCurrent && recipient.id) await messaging.setUser(recipient);
    });
    return () => {
      isCurrent = false;
      for (const release of releases) release();
    };
  }, [isOn, isAllowed, hasDeals, recipient, dispatch]);
}

/** For cards that can replace the marketing tiles on home. */
export function useMoengageCards(): void {
  const isOn = useOptimizelyDecision(MOENGAGE_CARDS_FLAG);
  const isAllowed = useConsent(KETCH_OPTIONS.PERSONALIZATION);
  const recipient = useAppSelector(selectRecipient, shallowEqual);

  useEffect(() => {
    if (!isOn || !isAllowed) return;
    let isCurrent = true;
    void ignoreErrors(async () => {
      await messaging.startCards(BuildConfig.MOENGAGE_WORKSPACE_KEY);
      // As in `useMoengage`, the user is set after the start, and not if the effect has been
      // cleaned up meanwhile. The cards flag can be on alone, so this hook can't leave it to the
      // other one.
      if (isCurrent && recipient.id) await messaging.setUser(recipient);
    });
    return () => {
      isCurrent = false;
    };
  }, [isOn, isAllowed, recipient]);
}

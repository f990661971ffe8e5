/*
 * Connects the deep-link service to the app once the navigation is ready, as links open pages.
 * Consent, tracking and the subscription follow the customer's choice and the configuration, and
 * are updated whenever these change.
 */
import { type CoreDispatch, ignoreErrors, KETCH_OPTIONS } from '@corvane/core';
import { attribution } from '@corvane/platform';
import { useEventCallback } from '@corvane/ui-kit';
import { useEffect } from 'react';
import { useConsent } from '../../analytics/useConsent';
import { createSession, useSession } from '../../hooks/session/useSession';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { handleIncomingLink } from './handleIncomingLink';

function subscribeToLinks(dispatch: CoreDispatch, onPickStore: () => void) {
  let openedUrl: string | undefined;
  return attribution.subscribe({
    onStart({ uri }) {
      openedUrl = uri;
    },
    onOpen(link) {
      void dispatch(handleIncomingLink(link, openedUrl, onPickStore));
      // The address belongs to one report. If it were kept, the next report would be passed on
      // with an old address.
      openedUrl = undefined;
    },
  });
}

/** Also tells the deep-link service whether the customer allows personalized ads. */
export function useIncomingLinks(isNavigationReady: boolean): void {
  const dispatch = useAppDispatch();
  const isEnabled = useAppSelector(select.applicationConfig.isBranchIOEnabled);
  const { setSession } = useSession();
  const startSession = useEventCallback(() => setSession(createSession()));
  const allowsAds = useConsent(KETCH_OPTIONS.BEHAVIORAL_ADVERTISING);

  useEffect(() => attribution.keepLatestLink(), []);

  useEffect(() => {
    // `undefined` means that the choice isn't known yet, so nothing is reported, neither a yes nor
    // a no.
    if (!isNavigationReady || allowsAds === undefined) return;
    const consent = { eea: false, adPersonalization: allowsAds, adUserData: allowsAds };
    void ignoreErrors(() => attribution.setConsent(consent));
  }, [isNavigationReady, allowsAds]);

  useEffect(() => {
    if (!isNavigationReady) return;
    void ignoreErrors(() => attribution.disableTracking(!isEnabled));
    // The result of subscribing becomes the effect's cleanup, so a change of `isEnabled` ends the
    // old subscription first.
    if (isEnabled) return subscribeToLinks(dispatch, startSession);
  }, [isNavigationReady, isEnabled, dispatch, startSession]);
}

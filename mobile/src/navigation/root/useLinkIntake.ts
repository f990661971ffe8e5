/*
 * Connects the app to the link service in three effects: one holds links from the mount on, one
 * passes on the answer about ads, and one subscribes once `isOn` is set. Each link goes to
 * `takeInLink` with the address reported at the start, if there is one.
 */
import { type CoreDispatch, quietly, type StoreState } from '@corvane/core';
import { attribution } from '@corvane/platform';
import { useEventCallback } from '@corvane/ui-kit';
import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { KETCH_OPTIONS } from '../../analytics/consent';
import { useConsent } from '../../analytics/useConsent';
import { sessionStartingNow, useSession } from '../../hooks/session/useSession';
import { useAppDispatch } from '../../store/hooks';
import { select } from '../../store/select/select';
import { takeInLink } from './takeInLink';

function subscribeToLinks(dispatch: CoreDispatch, onPickStore: () => void) {
  // Kept until the next link arrives and then cleared, so that a later link isn't paired with an
  // old address.
  let openedAddress: string | undefined;
  return attribution.subscribe({
    onStart({ uri }) {
      openedAddress = uri;
    },
    onOpen(link) {
      takeInLink(link, openedAddress, dispatch, onPickStore);
      openedAddress = undefined;
    },
  });
}

/**
 * Sets the link service up the first time that the app can follow a link, and listens from then on. The service hears
 * about the customer only once they have answered about consent.
 */
export function useLinkIntake(canFollowLinks: boolean): void {
  const dispatch = useAppDispatch();
  const appStore = useStore<StoreState>();
  const [isOn, setIsOn] = useState(false);
  const { setSession } = useSession();
  const startSession = useEventCallback(() => setSession(sessionStartingNow()));
  const allowsAds = useConsent(KETCH_OPTIONS.BEHAVIORAL_ADVERTISING);
  // This never returns to `false`, so the subscription stays when `canFollowLinks` does.
  if (canFollowLinks && !isOn) setIsOn(true);

  useEffect(() => attribution.holdLinks(), []);

  useEffect(() => {
    // `undefined` means no answer yet. A refusal is `false` and gets past this line, so the
    // service hears of it, but without the customer's ID.
    if (!isOn || allowsAds === undefined) return;
    void quietly(() => {
      if (allowsAds) attribution.setMetadata('$firebase_user_id', select.user.customerId(appStore.getState()));
      attribution.setConsent({ eea: false, adPersonalization: allowsAds, adUserData: allowsAds });
    });
  }, [isOn, allowsAds, appStore]);

  useEffect(() => {
    if (!isOn) return;
    const isEnabled = select.applicationConfig.isBranchIOEnabled(appStore.getState());
    void quietly(() => attribution.disableTracking(!isEnabled));
    if (isEnabled) return subscribeToLinks(dispatch, startSession);
  }, [isOn, appStore, dispatch, startSession]);
}

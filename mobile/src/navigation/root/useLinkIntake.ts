import { type CoreDispatch, quietly, type StoreState } from '@corvane/core';
import { attribution } from '@corvane/platform';
import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { KETCH_OPTIONS } from '../../analytics/consent';
import { useConsent } from '../../analytics/useConsent';
import { useAppDispatch } from '../../store/hooks';
import { select } from '../../store/select/select';
import { takeInLink } from './takeInLink';

function subscribeToLinks(dispatch: CoreDispatch) {
  let openedAddress: string | undefined;
  return attribution.subscribe({
    onStart({ uri }) {
      openedAddress = uri;
    },
    onOpen(link) {
      takeInLink(link, openedAddress, dispatch);
      openedAddress = undefined;
    },
  });
}

/** Sets the link service up the first time that the app can follow a link and has an answer about consent. */
export function useLinkIntake(canFollowLinks: boolean): void {
  const dispatch = useAppDispatch();
  const appStore = useStore<StoreState>();
  const [isOn, setIsOn] = useState(false);
  const allowsAds = useConsent(KETCH_OPTIONS.BEHAVIORAL_ADVERTISING);
  if (canFollowLinks && allowsAds !== undefined && !isOn) setIsOn(true);

  useEffect(() => attribution.holdLinks(), []);

  useEffect(() => {
    if (!isOn || allowsAds === undefined) return;
    void quietly(() => {
      const state = appStore.getState();
      attribution.disableTracking(!select.applicationConfig.isBranchIOEnabled(state));
      if (allowsAds) attribution.setMetadata('$firebase_user_id', select.user.customerId(state));
      attribution.setConsent({ eea: false, adPersonalization: allowsAds, adUserData: allowsAds });
    });
  }, [isOn, allowsAds, appStore]);

  useEffect(() => {
    if (isOn && select.applicationConfig.isBranchIOEnabled(appStore.getState())) return subscribeToLinks(dispatch);
  }, [isOn, appStore, dispatch]);
}

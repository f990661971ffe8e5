import { type CoreDispatch, quietly, type StoreState } from '@corvane/core';
import { attribution } from '@corvane/platform';
import { useEffect, useState } from 'react';
import { useStore } from 'react-redux';
import { getConsent, KETCH_OPTIONS } from '../../analytics/consent';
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

/** Sets the link service up the first time that the app can follow a link, and listens from then on. */
export function useLinkIntake(canFollowLinks: boolean): void {
  const dispatch = useAppDispatch();
  const appStore = useStore<StoreState>();
  const [isOn, setIsOn] = useState(false);
  if (canFollowLinks && !isOn) setIsOn(true);

  useEffect(() => attribution.holdLinks(), []);

  useEffect(() => {
    if (!isOn) return;
    let isCurrent = true;
    let release: (() => void) | undefined;

    void quietly(async () => {
      const isEnabled = select.applicationConfig.isBranchIOEnabled(appStore.getState());
      attribution.disableTracking(!isEnabled);
      const allowsAds = await getConsent(KETCH_OPTIONS.BEHAVIORAL_ADVERTISING);
      if (allowsAds) attribution.setMetadata('$firebase_user_id', select.user.customerId(appStore.getState()));
      attribution.setConsent({ eea: false, adPersonalization: allowsAds, adUserData: allowsAds });
      if (isEnabled && isCurrent) release = subscribeToLinks(dispatch);
    });

    return () => {
      isCurrent = false;
      release?.();
    };
  }, [isOn, appStore, dispatch]);
}

/*
 * Finds the installed maps apps and opens directions in the chosen one. `handleOpenMapsApps`
 * fetches the list, then either opens a system dialog on iOS or stores the list in state for the
 * caller to render a dialog. Both ways end in `open`, which closes that dialog, logs the choice
 * and hands over the route.
 */
import type { StoreInfo, StoreState } from '@corvane/core';
import { type MapsApp, mapsLauncher, os, showActionSheet, showAlert } from '@corvane/platform';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { useState } from 'react';
import { useStore } from 'react-redux';
import { logUserSelectedMaps } from '../../../analytics/events/locations';
import { t } from '../../../locales/t';
import { select } from '../../../store/select/select';
import { constructAddress } from '../../../utils/stores/address';
import { knownPosition, storePosition } from '../../../utils/stores/storePosition';

/**
 * Only the first two apps matter: a second one means a choice, otherwise the first one's name goes
 * into the confirmation. An empty list gives a title without a message.
 */
export function directionsPrompt([first, second]: MapsApp[]): { title: string; message?: string } {
  if (second) {
    return {
      title: t('storeLocation.locationGetDirections.selectNavigationAppDialogTitle'),
      message: t('storeLocation.locationGetDirections.selectNavigationAppDialogDesc'),
    };
  }
  return {
    title: t('storeLocation.locationGetDirections.confirmNavigation'),
    message:
      first &&
      t('storeLocation.locationGetDirections.redirectApplicationPrompt', { applicationName: `"${first.name}"` }),
  };
}

const showFailure = () => showToast(t('storeLocation.locationDetails.directionsErrorMessage'), EToastTypes.ERROR);

/** On iOS, `availableApps` stays `undefined`, because the app opens a system dialog instead. */
export function useUserAvailableMaps(store: Pick<StoreInfo, 'contactDetails'>) {
  // The store itself is used instead of a selector, so the customer's position is read when
  // directions open, and its changes don't render each restaurant's link again.
  const appStore = useStore<StoreState>();
  const [availableApps, setAvailableApps] = useState<MapsApp[]>();
  const close = () => setAvailableApps(undefined);

  function open(app: MapsApp | undefined) {
    // Closing comes first, so the dialog also disappears when the checks below stop the rest.
    close();
    const to = storePosition(store);
    if (!app || !to) return;
    const from = knownPosition(select.geolocation.userCurrentGeolocation(appStore.getState()));
    logUserSelectedMaps(app.id);
    // A rejected launch ends in an error toast. The choice has been logged by then, so the log
    // also includes failed launches.
    app.openDirections({ to, from, title: constructAddress(store) }).catch(showFailure);
  }

  function askOnIos(apps: MapsApp[]) {
    const { title, message } = directionsPrompt(apps);
    const cancel = { text: t('common.cancel'), style: 'cancel' } as const;
    if (apps.length > 1) {
      showActionSheet(title, message, [...apps.map((app) => ({ text: app.name, onPress: () => open(app) })), cancel]);
    } else {
      showAlert(title, message, [cancel, { text: t('common.continue'), onPress: () => open(apps[0]) }]);
    }
  }

  async function handleOpenMapsApps() {
    // Only look for maps apps after a press. Otherwise, each restaurant in the list would look for them.
    const apps = await mapsLauncher.list();
    if (os === 'ios') askOnIos(apps);
    else setAvailableApps(apps);
  }

  return { availableApps, handleOpenMapsApps, open, close };
}

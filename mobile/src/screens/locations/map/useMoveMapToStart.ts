import type { EOrderOption, StoreState } from '@corvane/core';
import { useEffect, useEffectEvent } from 'react';
import { useStore } from 'react-redux';
import { slices } from '../../../store/appStore';
import { select } from '../../../store/select/select';
import { PermissionResult } from '../../../utils/permissions/permissions';
import { knownPosition } from '../../../utils/stores/storePosition';

type Start = {
  activeTab: EOrderOption;
  permission: PermissionResult | undefined;
  /** If true, the map starts at the customer's position, even if a restaurant is selected. */
  prefersDevice: boolean;
  searchAroundDevice: () => void;
};

/** Only sets where the map starts. `useMapCamera` then moves the map. */
export function useMoveMapToStart({ activeTab, permission, prefersDevice, searchAroundDevice }: Start) {
  const appStore = useStore<StoreState>();
  const isPermissionKnown = !!permission;

  const start = useEffectEvent(() => {
    const position = knownPosition(select.user.mapCenterPoint(appStore.getState()));
    const mayLocate = permission === PermissionResult.Granted;
    if (mayLocate && (prefersDevice || !position)) searchAroundDevice();
    else if (position) appStore.dispatch(slices.geolocation.actions.setUserSearchGeocodedLocationForMap(position));
  });
  useEffect(() => start(), [activeTab, prefersDevice, isPermissionKnown]);
}

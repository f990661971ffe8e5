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
  /** True if the map should start at the customer's position, even if a restaurant is selected. */
  prefersDevice: boolean;
  searchAroundDevice: () => void;
};

/** Sets where the map starts when the pickup or delivery tab opens. `useMapCamera` then moves the map. */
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

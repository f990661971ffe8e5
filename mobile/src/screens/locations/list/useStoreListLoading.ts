import { type Coordinates, EGeolocationOnMapEvent, type StoreState, updateUserCurrentGeolocation } from '@corvane/core';
import { useEffect, useEffectEvent, useState } from 'react';
import { useStore } from 'react-redux';
import { logLocationEngagement } from '../../../analytics/events/locations';
import { ELocationEvent } from '../../../analytics/vocabulary/parameterValues';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_FAVORITE_LOCATION } from '../../../config/features/locations';
import { queryApi } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { AFRESH } from '../../../store/listeners/afresh';
import { select } from '../../../store/select/select';
import { knownPosition, storePosition } from '../../../utils/stores/storePosition';
import { useShowsHearts } from '../favorites/useFavoriteStoreToggle';
import { useStoreSearch } from '../search/useStoreSearch';

const { getFavoriteLocation, getStoreList } = queryApi.endpoints;

const loadFavorites = () => getFavoriteLocation.initiate(undefined, { track: false });

/** The searches that the list starts by itself, and the pull to refresh. */
export function useStoreListLoading(shouldRefreshStoreList: boolean, isGeolocationPermissionGranted: boolean) {
  const appStore = useStore<StoreState>();
  const dispatch = useAppDispatch();
  const showsHearts = useShowsHearts();
  const mapPosition = useAppSelector(select.geolocation.geolocationSelectedOnMap);
  const { queueSearch, setPaging, showFailure } = useStoreSearch();
  const [isRefreshing, setIsRefreshing] = useState(false);

  /** Without a centre, the endpoint reads the device's position. */
  const search = (center?: Coordinates) =>
    queueSearch(async (isWanted) => {
      const args = center ? { lat: center.latitude, long: center.longitude } : { withCurrentGeoLocation: true };
      const { data, isError } = await dispatch(getStoreList.initiate(args, AFRESH));
      if (!isWanted()) return;
      const searchedAt = center ?? knownPosition(select.geolocation.userCurrentGeolocation(appStore.getState()));
      setPaging(isError ? undefined : data?.metadata, searchedAt);
      if (isError) showFailure();
    });

  const loadFirst = useEffectEvent(() => {
    const chosen = storePosition(select.user.store(appStore.getState()));
    if (!shouldRefreshStoreList) void search();
    else if (chosen) void search(chosen);
  });
  useEffect(() => loadFirst(), [shouldRefreshStoreList]);

  const loadAroundDevice = useEffectEvent(() => {
    const { event } = select.geolocation.geolocationSelectedOnMapMeta(appStore.getState());
    const position = knownPosition(mapPosition);
    if (!position || event !== EGeolocationOnMapEvent.MY_LOCATION) return;
    void search(position);
    logLocationEngagement(ELocationEvent.LOCATION_SHARED);
  });
  useEffect(() => loadAroundDevice(), [mapPosition]);

  useEffect(() => {
    if (showsHearts) void dispatch(loadFavorites());
  }, [dispatch, showsHearts]);

  async function refresh() {
    const position = knownPosition(mapPosition);
    setIsRefreshing(true);
    if (position) await search(position);
    setIsRefreshing(false);
    const hasFavorites = isBrandIn(BRANDS_WITH_FAVORITE_LOCATION) && select.user.isLoggedIn(appStore.getState());
    if (hasFavorites) void dispatch(loadFavorites());
    if (isGeolocationPermissionGranted) dispatch(updateUserCurrentGeolocation());
  }

  return { isRefreshing, refresh: () => void refresh() };
}

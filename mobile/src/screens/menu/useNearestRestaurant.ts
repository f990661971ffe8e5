import { type CoreDispatch, GeolocationService, pickStoreAction } from '@corvane/core';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { useState } from 'react';
import { t } from '../../locales/t';
import { queryApi } from '../../store/appStore';
import { useAppDispatch } from '../../store/hooks';
import { AFRESH } from '../../store/listeners/afresh';
import { PermissionResult, requestLocationPermissions } from '../../utils/permissions';

/** Where the search starts for a customer who keeps their position to themselves. */
const DOWNTOWN_CHICAGO = { latitude: 41.8837, longitude: -87.6324 };
const ANY_DISTANCE_MILES = 12_500;

async function searchCenter() {
  if ((await requestLocationPermissions()) !== PermissionResult.Granted) return DOWNTOWN_CHICAGO;
  return GeolocationService.getCurrentPosition().catch(() => DOWNTOWN_CHICAGO);
}

async function pickNearest(dispatch: CoreDispatch) {
  const { latitude: lat, longitude: long } = await searchCenter();
  const search = queryApi.endpoints.getStoreList.initiate({ lat, long, radius: ANY_DISTANCE_MILES }, AFRESH);
  const { locations } = await dispatch(search).unwrap();
  const nearest = locations?.[0];
  if (!nearest) throw new Error('The search found no restaurant');
  dispatch(pickStoreAction(nearest));
}

export function useNearestRestaurant() {
  const dispatch = useAppDispatch();
  const [isSearching, setIsSearching] = useState(false);

  async function chooseNearest() {
    setIsSearching(true);
    await pickNearest(dispatch).catch(() => showToast(t('common.genericError'), EToastTypes.ERROR));
    setIsSearching(false);
  }

  return { chooseNearest, isSearching };
}

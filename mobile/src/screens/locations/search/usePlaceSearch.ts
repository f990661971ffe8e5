/*
 * Searches for restaurants near an address or near the phone's position, and checks delivery to
 * that place when the delivery tab needs it. Both searches go through the queue of
 * `useStoreSearch`, which gives each one an `isWanted` check to ask again after a wait. The
 * responses land in the store, so callers get no result back.
 */
import {
  EOrderOption,
  getUserCurrentGeolocationForMap,
  isOutOfDeliveryZone,
  isUnknownPlace,
  type PlaceArgs,
} from '@corvane/core';
import { EToastTypes, showToast, useEventCallback } from '@corvane/ui-kit';
import { logLocationEngagement } from '../../../analytics/events/locations';
import { ELocationEvent } from '../../../analytics/vocabulary/parameterValues';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_MY_LOCATION_AT_DELIVERY_TAB } from '../../../config/features/locations';
import { t } from '../../../locales/t';
import { queryApi } from '../../../store/appStore';
import { useAppDispatch } from '../../../store/hooks';
import { REFETCH_ONCE } from '../../../store/listeners/refetchOptions';
import { type IsWanted, useStoreSearch } from './useStoreSearch';

type DeviceSearch = {
  /** True if the customer has asked for this search. If false, an unknown position shows no error. */
  isPressedFor: boolean;
  /** Resolves with true if the app may use the phone's location. Asks the customer if necessary. */
  isAllowed?: () => Promise<boolean>;
};

const { getPlaceLocation, getPlaceLocationDetails } = queryApi.endpoints;

export function usePlaceSearch(activeTab: EOrderOption) {
  const dispatch = useAppDispatch();
  const { queueSearch, listStoresAround, setPaging, showFailure, showUnlisted } = useStoreSearch();
  // Reads the tab at the time of the call, so a switch made while a search is running counts.
  const wantsDelivery = useEventCallback(() => activeTab === EOrderOption.DELIVERY);

  async function checkDelivery(place: PlaceArgs, isWanted: IsWanted) {
    if (!isWanted() || !wantsDelivery()) return;
    const { error } = await dispatch(getPlaceLocationDetails.initiate(place, REFETCH_ONCE));
    // A place outside the delivery zone is an answer rather than a failure, so it shows no toast.
    if (error && !isOutOfDeliveryZone(error) && isWanted()) showFailure(error);
  }

  function searchPlace(address: string, placeId: string) {
    void queueSearch(async (isWanted) => {
      const { data, error } = await dispatch(getPlaceLocation.initiate({ address }, REFETCH_ONCE));
      if (!isWanted()) return;
      const found = error ? undefined : data;
      setPaging(found?.storeMetadata, found?.geolocation);
      if (error && !isUnknownPlace(error)) showUnlisted(error);
      // This also runs after an unknown address, because it needs `placeId` and not the position
      // found above. Pickup passes an empty `placeId` and skips it.
      if (placeId) await checkDelivery({ placeId, searchedAddress: address }, isWanted);
    });
  }

  async function searchAroundDevice({ isPressedFor, isAllowed }: DeviceSearch) {
    // The position is requested before the search joins the queue, so a customer who takes long to
    // answer the permission question doesn't hold up other searches.
    const { position, isStillWanted: isDeviceWanted } = await dispatch(getUserCurrentGeolocationForMap(isAllowed));
    if (!isDeviceWanted) return;
    if (!position) {
      if (isPressedFor) showToast(t('storeLocation.positionNotFound'), EToastTypes.ERROR);
      return;
    }
    logLocationEngagement(ELocationEvent.LOCATION_SHARED);
    await queueSearch(async (isWanted) => {
      await listStoresAround(position, isWanted);
      if (isPressedFor && isBrandIn(BRANDS_WITH_MY_LOCATION_AT_DELIVERY_TAB)) await checkDelivery(position, isWanted);
    });
  }

  return { searchPlace, searchAroundDevice };
}

import { EOrderOption, fieldAt, isOutOfDeliveryZone, updateUserCurrentGeolocation } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { queryApi } from '../../../store/appStore';
import { useAppDispatch } from '../../../store/hooks';
import { AFRESH } from '../../../store/listeners/afresh';
import { useStoreSearch } from './useStoreSearch';

type Options = { activeTab: EOrderOption; isGeolocationPermissionGranted: boolean; onErrorQueryLocation: () => void };

const { getPlaceLocation, getPlaceLocationDetails } = queryApi.endpoints;

/** Lists the stores around a place and, on the delivery tab, checks whether the place is delivered to. */
export function usePlaceSearch({ activeTab, isGeolocationPermissionGranted, onErrorQueryLocation }: Options) {
  const dispatch = useAppDispatch();
  const { queueSearch, setPaging, showFailure } = useStoreSearch();
  const wantsDelivery = useEventCallback(() => activeTab === EOrderOption.DELIVERY);

  return (address: string, placeId: string) => {
    if (isGeolocationPermissionGranted) dispatch(updateUserCurrentGeolocation());

    void queueSearch(async (isWanted) => {
      const { data, error } = await dispatch(getPlaceLocation.initiate({ address }, AFRESH));
      if (!isWanted()) return;

      const found = error ? undefined : data;
      setPaging(found?.storeMetadata, found?.geolocation);
      if (error) onErrorQueryLocation();
      if (error && fieldAt(error, 'error') !== 'Invalid location.') showFailure();
      if (!placeId || !wantsDelivery()) return;

      const place = await dispatch(getPlaceLocationDetails.initiate({ placeId }, AFRESH));
      if (place.error && !isOutOfDeliveryZone(place.error) && isWanted()) showFailure();
    });
  };
}

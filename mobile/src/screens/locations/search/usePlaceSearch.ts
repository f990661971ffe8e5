import { EOrderOption, fieldAt, updateUserCurrentGeolocation } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { useStoreDataPaginationControl } from '../../../hooks/location/useStoreDataPaginationControl';
import { queryApi } from '../../../store/appStore';
import { useAppDispatch } from '../../../store/hooks';
import { AFRESH } from '../../../store/listeners/afresh';
import { queueStoreSearch, showSearchFailure } from './storeSearches';

type Options = { activeTab: EOrderOption; isGeolocationPermissionGranted: boolean; onErrorQueryLocation: () => void };

const { getPlaceLocation, getPlaceLocationDetails } = queryApi.endpoints;

/** Lists the stores around a place and, on the delivery tab, checks whether the place is delivered to. */
export function usePlaceSearch({ activeTab, isGeolocationPermissionGranted, onErrorQueryLocation }: Options) {
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const { handleSetParameterForPaginationControl } = useStoreDataPaginationControl();
  const wantsDelivery = useEventCallback(() => activeTab === EOrderOption.DELIVERY);

  return (address: string, placeId: string) => {
    if (isGeolocationPermissionGranted) dispatch(updateUserCurrentGeolocation());

    void queueStoreSearch(async (isLatest) => {
      const { data, error } = await dispatch(getPlaceLocation.initiate({ address }, AFRESH));
      if (!isLatest() || !navigation.isFocused()) return;

      const found = error ? undefined : data;
      handleSetParameterForPaginationControl(found?.storeMetadata, found?.geolocation);
      if (error) onErrorQueryLocation();
      if (error && fieldAt(error, 'error') !== 'Invalid location.') showSearchFailure();
      if (placeId && wantsDelivery()) await dispatch(getPlaceLocationDetails.initiate({ placeId }, AFRESH));
    });
  };
}

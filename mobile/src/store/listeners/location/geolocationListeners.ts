import { GeolocationService, type ListenerRegistrar, pickCurrentLocation } from '@corvane/core';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_SHOW_DELIVERY_TOAST_MESSAGE } from '../../../config/features/locations';
import { t } from '../../../locales/t';
import { AFRESH } from '../afresh';

const addValidateDeliveryLocationDetailsToastListener: ListenerRegistrar = (
  startListening,
  _config,
  _slices,
  { endpoints },
) =>
  startListening({
    matcher: endpoints.validateDeliveryLocationDetails.matchFulfilled,
    effect({ payload: { deliveryLocation } }) {
      if (!deliveryLocation?.isInDeliveryZone) showToast(t('locations.invalidDeliveryAddress'), EToastTypes.ERROR);
      else if (isBrandIn(BRANDS_WITH_SHOW_DELIVERY_TOAST_MESSAGE)) showToast(t('toast.deliveryAddressConfirmed'));
      else showToast(t('locations.deliveryLocationChanged'));
    },
  });

const addPickMyLocationListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({
    actionCreator: pickCurrentLocation,
    async effect(_action, { dispatch }) {
      const position = await GeolocationService.getCurrentPosition().catch(() => undefined);
      if (!position) return;
      const { latitude, longitude } = position;
      const search = { withCurrentGeoLocation: true, lat: latitude, long: longitude };
      await dispatch(endpoints.getStoreList.initiate(search, AFRESH));
      await dispatch(endpoints.getPlaceLocationDetails.initiate({ latitude, longitude }, AFRESH));
    },
  });

export const geolocationListeners = [addValidateDeliveryLocationDetailsToastListener, addPickMyLocationListener];

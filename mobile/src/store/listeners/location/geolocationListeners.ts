import {
  type CoreApi,
  GeolocationService,
  type ListenerApi,
  type ListenerRegistrar,
  pickCurrentLocation,
} from '@corvane/core';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_SHOW_DELIVERY_TOAST_MESSAGE } from '../../../config/features/locations';
import { t } from '../../../locales/t';
import { AFRESH } from '../afresh';
import type { Fulfilled } from '../callActions';

function validateDeliveryLocationDetailsToastEffect({ payload }: Fulfilled<'validateDeliveryLocationDetails'>) {
  if (!payload.deliveryLocation?.isInDeliveryZone) showToast(t('locations.invalidDeliveryAddress'), EToastTypes.ERROR);
  else if (isBrandIn(BRANDS_WITH_SHOW_DELIVERY_TOAST_MESSAGE)) showToast(t('toast.deliveryAddressConfirmed'));
  else showToast(t('locations.deliveryLocationChanged'));
}

const createPickMyLocationEffect =
  ({ endpoints }: CoreApi) =>
  async (_action: unknown, { dispatch }: ListenerApi) => {
    const position = await GeolocationService.getCurrentPosition().catch(() => undefined);
    if (!position) return;
    const { latitude, longitude } = position;
    const search = { withCurrentGeoLocation: true, lat: latitude, long: longitude };
    await dispatch(endpoints.getStoreList.initiate(search, AFRESH));
    await dispatch(endpoints.getPlaceLocationDetails.initiate({ latitude, longitude }, AFRESH));
  };

const addValidateDeliveryLocationDetailsToastListener: ListenerRegistrar = (
  startListening,
  _config,
  _slices,
  queryApi,
) =>
  startListening({
    matcher: queryApi.endpoints.validateDeliveryLocationDetails.matchFulfilled,
    effect: validateDeliveryLocationDetailsToastEffect,
  });

const pickMyLocationListener: ListenerRegistrar = (startListening, _config, _slices, queryApi) =>
  startListening({ actionCreator: pickCurrentLocation, effect: createPickMyLocationEffect(queryApi) });

export const geolocationListeners = [addValidateDeliveryLocationDetailsToastListener, pickMyLocationListener];

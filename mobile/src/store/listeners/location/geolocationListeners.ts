import type { ListenerRegistrar } from '@corvane/core';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_SHOW_DELIVERY_TOAST_MESSAGE } from '../../../config/features/locations';
import { t } from '../../../locales/t';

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

export const geolocationListeners = [addValidateDeliveryLocationDetailsToastListener];

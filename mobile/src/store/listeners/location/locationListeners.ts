import { changeLocation, type ListenerRegistrar, matchFailed, pickStoreAction } from '@corvane/core';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { logLocationError, logUnavailableItemAtLocationError } from '../../../analytics/events/locationErrors';
import { isBrandIn } from '../../../config/brand';
import {
  BRANDS_WITH_HEADS_UP_MODAL,
  BRANDS_WITH_SHOW_DELIVERY_TOAST_MESSAGE,
} from '../../../config/features/locations';
import { SODIUM_WARNING_ENABLED } from '../../../config/features/menu';
import { t } from '../../../locales/t';
import { select } from '../../select/select';
import { isFirstRestore } from '../isFirstRestore';
import { getMenuQueryArgs } from '../menu/loading';
import { REFETCH_ONCE } from '../refetchOptions';

/** Hardly ever logs an error at present, because unavailable items stay in the bag. */
const addChangeLocationListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({
    actionCreator: changeLocation,
    async effect(_action, { dispatch, getState }) {
      // The new store's menu updates the bag, which the next line checks. `REFETCH_ONCE` reuses a running request.
      await dispatch(endpoints.getMenuData.initiate(getMenuQueryArgs(select.user.storeId(getState())), REFETCH_ONCE));
      if (select.bag.itemsWithValidity(getState()).length === 0) logUnavailableItemAtLocationError();
    },
  });

const addGetSearchedPlaceSuggestionsFailureListener: ListenerRegistrar = (
  startListening,
  _config,
  _slices,
  { endpoints },
) =>
  startListening({
    matcher: matchFailed(endpoints.getSearchedPlaceSuggestions),
    effect: ({ payload: error }) => logLocationError(error),
  });

const addResetHeadsUpOnTokenExpirationListener: ListenerRegistrar = (startListening, _config, slices) => {
  if (!isBrandIn(BRANDS_WITH_HEADS_UP_MODAL)) return;
  startListening({
    predicate: (_action, state, before) => select.user.isLoggedIn(state) !== select.user.isLoggedIn(before),
    effect(_action, { dispatch }) {
      dispatch(slices.app.actions.setShowHeadsUpModal(true));
    },
  });
};

/** Also loads the warning at each start, because the app may have deleted the stored one after a day. */
const addSodiumWarningListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) => {
  if (!isBrandIn(SODIUM_WARNING_ENABLED)) return;
  startListening({
    predicate: (action, state, before) => pickStoreAction.match(action) || isFirstRestore(action, state, before),
    effect(_action, { dispatch, getState }) {
      const store = select.user.store(getState());
      if (store)
        void dispatch(endpoints.getSodiumWarning.initiate({ area: store.legalSodiumWarning?.area }, REFETCH_ONCE));
    },
  });
};

export const locationListeners = [
  addSodiumWarningListener,
  addChangeLocationListener,
  addGetSearchedPlaceSuggestionsFailureListener,
  addResetHeadsUpOnTokenExpirationListener,
];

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

import {
  type CoreApi,
  type ListenerApi,
  type ListenerRegistrar,
  logoutSuccess,
  quietly,
  type Slices,
  textAt,
} from '@corvane/core';
import { messaging } from '@corvane/platform';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { isAnyOf, type UnknownAction } from '@reduxjs/toolkit';
import { mParticleLogout } from '../../../analytics/customerData/identityEvents';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import { select } from '../../select/select';
import { AFRESH } from '../afresh';
import { createAuthSuccessEffect } from './signInSuccess';

const NO_BROWSER_CODE = 'a0.browser_not_available';

const logoutSuccessEffect =
  ({ endpoints }: CoreApi, slices: Slices) =>
  async (_action: unknown, { dispatch, getState }: ListenerApi) => {
    await mParticleLogout(select.applicationConfig.configSelector(getState()).disableMParticle);
    void quietly(() => messaging.logout());
    dispatch(slices.communicationModals.actions.setShownSessionFlag({ flag: false }));
    const locationId = select.user.storeId(getState());
    dispatch(endpoints.getAssembledData.initiate({ locationId, isLoggedIn: false }, AFRESH));
  };

function getAuthRejectEffect({ payload: error }: UnknownAction) {
  if (isBrandIn(BRAND_IDS.Nobix) && textAt(error, 'message')?.includes('emailAlreadyExists')) {
    showToast(t('auth.errorEmailAlreadyExist'), EToastTypes.ERROR);
  }
}

function browserNotFoundOnDeviceEffect({ payload: error }: UnknownAction) {
  if (textAt(error, 'code') === NO_BROWSER_CODE) showToast(t('auth.errorNoBrowserAppInstalled'), EToastTypes.ERROR);
}

const addAuthSuccessListener: ListenerRegistrar = (startListening, _config, slices, queryApi) => {
  startListening({
    matcher: queryApi.endpoints.getAuth.matchFulfilled,
    effect: createAuthSuccessEffect(queryApi, slices),
  });
  startListening({ actionCreator: logoutSuccess, effect: logoutSuccessEffect(queryApi, slices) });
};

const addAuthFailureListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) => {
  const { getAuth, logout } = endpoints;
  startListening({ matcher: getAuth.matchRejected, effect: getAuthRejectEffect });
  startListening({
    matcher: isAnyOf(getAuth.matchRejected, logout.matchRejected),
    effect: browserNotFoundOnDeviceEffect,
  });
};

export const authListeners = [addAuthSuccessListener, addAuthFailureListener];

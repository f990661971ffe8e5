import { type ListenerRegistrar, logoutSuccess, quietly, textAt } from '@corvane/core';
import { clearWebData, messaging, NO_BROWSER } from '@corvane/platform';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { isAnyOf } from '@reduxjs/toolkit';
import { mParticleLogout } from '../../../analytics/customerData/identityEvents';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import { select } from '../../select/select';
import { AFRESH } from '../afresh';
import { followSignIn } from './signInSuccess';

const addAuthSuccessListener: ListenerRegistrar = (startListening, _config, slices, queryApi) => {
  const { getAuth, getAssembledData } = queryApi.endpoints;
  startListening({
    matcher: getAuth.matchFulfilled,
    // The customer is signed in by now, and stays so whichever of these steps fails.
    effect: (signIn, api) => followSignIn(signIn, slices, queryApi, api).catch(() => undefined),
  });
  startListening({
    actionCreator: logoutSuccess,
    async effect(_action, { dispatch, getState }) {
      void quietly(clearWebData);
      await mParticleLogout(select.applicationConfig.configSelector(getState()).disableMParticle);
      void quietly(() => messaging.logout());
      dispatch(slices.communicationModals.actions.setShownSessionFlag({ flag: false }));
      const locationId = select.user.storeId(getState());
      dispatch(getAssembledData.initiate({ locationId, isLoggedIn: false }, AFRESH));
    },
  });
};

const addAuthFailureListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) => {
  const { getAuth, logout } = endpoints;
  startListening({
    matcher: getAuth.matchRejected,
    effect({ payload: error }) {
      if (isBrandIn(BRAND_IDS.Nobix) && textAt(error, 'message')?.includes('emailAlreadyExists')) {
        showToast(t('auth.errorEmailAlreadyExist'), EToastTypes.ERROR);
      }
    },
  });
  const hasFailed = isAnyOf(getAuth.matchRejected, logout.matchRejected);
  startListening({
    matcher: hasFailed,
    effect({ payload: error }) {
      if (textAt(error, 'code') === NO_BROWSER) showToast(t('auth.errorNoBrowserAppInstalled'), EToastTypes.ERROR);
    },
  });
};

export const authListeners = [addAuthSuccessListener, addAuthFailureListener];

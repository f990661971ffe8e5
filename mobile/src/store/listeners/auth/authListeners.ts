import { ignoreErrors, type ListenerRegistrar, logoutSuccess, textAt } from '@corvane/core';
import {
  clearWebData,
  deleteSharedPictures,
  messaging,
  NO_BROWSER,
  showAlert,
  WINDOW_BLOCKED,
} from '@corvane/platform';
import { clearPictureCache, EToastTypes, showToast } from '@corvane/ui-kit';
import { isAnyOf } from '@reduxjs/toolkit';
import { mParticleLogout } from '../../../analytics/customerData/identityEvents';
import { t } from '../../../locales/t';
import { closeAccountPages } from '../../../utils/navigation/openTab';
import { select } from '../../select/select';
import { REFETCH_ONCE } from '../refetchOptions';
import { addInterruptedSignInListener } from './interruptedSignIn';
import { runStepsAfterSignIn } from './signInSuccess';
import { addSuspendedOrderListener } from './suspendedOrder';

const addAuthSuccessListener: ListenerRegistrar = (startListening, _config, slices, queryApi) => {
  const { getAuth, getAssembledData } = queryApi.endpoints;
  startListening({
    matcher: getAuth.matchFulfilled,
    // The customer is signed in by now, and stays so whichever of these steps fails.
    effect: (signIn, api) => runStepsAfterSignIn(signIn, slices, queryApi, api).catch(() => undefined),
  });
  startListening({
    actionCreator: logoutSuccess,
    effect(_action, { dispatch, getState }) {
      closeAccountPages();
      // Nothing waits for the services, because the next customer may have signed in by the time they answer.
      for (const clear of [clearWebData, clearPictureCache, deleteSharedPictures]) void ignoreErrors(clear);
      void mParticleLogout(select.applicationConfig.configSelector(getState()).disableMParticle);
      void ignoreErrors(() => messaging.logout());
      dispatch(slices.communicationModals.actions.setShownSessionFlag({ flag: false }));
      const locationId = select.user.storeId(getState());
      dispatch(getAssembledData.initiate({ locationId, isLoggedIn: false }, REFETCH_ONCE));
    },
  });
};

/** Whoever closes the provider's page, or refuses there, knows it. For a blocked window there is a dialog. */
const WITHOUT_TOAST = ['USER_CANCELLED', 'a0.session.user_cancelled', 'access_denied', WINDOW_BLOCKED];

/** What to tell the customer about a failed sign-in or sign-out. */
function problemOf(error: unknown): string | undefined {
  const code = textAt(error, 'code') ?? '';
  if (code === NO_BROWSER) return t('auth.errorNoBrowserAppInstalled');
  if (textAt(error, 'message')?.includes('emailAlreadyExists')) return t('auth.errorEmailAlreadyExist');
  return WITHOUT_TOAST.includes(code) ? undefined : t('common.genericError');
}

const addAuthFailureListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) => {
  const { getAuth, logout } = endpoints;
  startListening({
    matcher: getAuth.matchRejected,
    effect({ payload: error, meta: { arg } }, { dispatch }) {
      if (textAt(error, 'code') !== WINDOW_BLOCKED || arg.originalArgs?.hasSessionEnded) return;
      // A sign-in can begin without a press, as by a link. Only a press may open a window.
      showAlert(t('auth.windowBlocked.title'), t('auth.windowBlocked.message'), [
        { text: t('common.cancel'), style: 'cancel' },
        { text: t('common.continue'), onPress: () => void dispatch(getAuth.initiate(arg.originalArgs, arg)) },
      ]);
    },
  });
  const hasFailed = isAnyOf(getAuth.matchRejected, logout.matchRejected);
  startListening({
    matcher: hasFailed,
    effect({ payload: error }, { getState }) {
      // A call that was given up has no error of its own, and an unread profile has been talked about already.
      const problem = error && !select.user.isProfileMissing(getState()) && problemOf(error);
      if (problem) showToast(problem, EToastTypes.ERROR);
    },
  });
};

export const authListeners = [
  addAuthSuccessListener,
  addAuthFailureListener,
  addInterruptedSignInListener,
  addSuspendedOrderListener,
];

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
    // Ignore errors in the steps after the sign-in, because the sign-in itself has already succeeded.
    effect: (signIn, api) => runStepsAfterSignIn(signIn, slices, queryApi, api).catch(() => undefined),
  });
  startListening({
    actionCreator: logoutSuccess,
    effect(_action, { dispatch, getState }) {
      closeAccountPages();
      // Don't wait for these calls. The steps below must be done before the next customer signs in.
      for (const clear of [clearWebData, clearPictureCache, deleteSharedPictures]) void ignoreErrors(clear);
      void mParticleLogout(select.applicationConfig.configSelector(getState()).disableMParticle);
      void ignoreErrors(() => messaging.logout());
      dispatch(slices.communicationModals.actions.setShownSessionFlag({ flag: false }));
      const locationId = select.user.storeId(getState());
      dispatch(getAssembledData.initiate({ locationId, isLoggedIn: false }, REFETCH_ONCE));
    },
  });
};

/** The customer has cancelled, or already sees a dialog. */
const WITHOUT_TOAST = ['USER_CANCELLED', 'a0.session.user_cancelled', 'access_denied', WINDOW_BLOCKED];

/** `undefined` if there is nothing to tell the customer. */
function getErrorMessage(error: unknown): string | undefined {
  const code = textAt(error, 'code') ?? '';
  if (code === NO_BROWSER) return t('auth.errorNoBrowserAppInstalled');
  // Check this first, because the error's code can be `access_denied`, which shows no message.
  if (textAt(error, 'message')?.includes('emailAlreadyExists')) return t('auth.errorEmailAlreadyExist');
  return WITHOUT_TOAST.includes(code) ? undefined : t('common.genericError');
}

const addAuthFailureListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) => {
  const { getAuth, logout } = endpoints;
  startListening({
    matcher: getAuth.matchRejected,
    effect({ payload: error, meta: { arg } }, { dispatch }) {
      if (textAt(error, 'code') !== WINDOW_BLOCKED || arg.originalArgs?.hasSessionEnded) return;
      // Browsers only open a window after a press, so ask the customer to press a button.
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
      // An aborted call has no `error`. For a missing profile, the customer has already seen a dialog.
      const message = error && !select.user.isProfileMissing(getState()) && getErrorMessage(error);
      if (message) showToast(message, EToastTypes.ERROR);
    },
  });
};

export const authListeners = [
  addAuthSuccessListener,
  addAuthFailureListener,
  addInterruptedSignInListener,
  addSuspendedOrderListener,
];

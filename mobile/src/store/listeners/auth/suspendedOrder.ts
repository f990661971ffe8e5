import {
  fieldAt,
  isOrderStillInBag,
  type ListenerApi,
  type ListenerRegistrar,
  restoreOrderChoices,
  type SuspendedOrder,
  setChoicesLostOnRestart,
  textAt,
  waitForPaymentToEnd,
  waitForState,
} from '@corvane/core';
import { showAlert, WINDOW_BLOCKED } from '@corvane/platform';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { isAnyOf } from '@reduxjs/toolkit';
import { closePage, navigationRef } from '../../../config/navigation/navigationRef';
import { t } from '../../../locales/t';
import { select } from '../../select/select';
import { isFirstRestore } from '../isFirstRestore';
import { decideSuspendedOrder } from './decideSuspendedOrder';

function closeStaleTotalMessage() {
  const routes = navigationRef.current?.getRootState()?.routes ?? [];
  const isOpen = routes.some(
    ({ name, params }) => name === 'CHECKOUT_ERROR_MODAL' && fieldAt(params, 'newTotal') !== undefined,
  );
  if (isOpen) closePage('CHECKOUT_ERROR_MODAL');
}

function restoreChoices(suspendedOrder: SuspendedOrder, { dispatch }: Pick<ListenerApi, 'dispatch'>) {
  dispatch(restoreOrderChoices(suspendedOrder));
  // The restored choices, such as the tip, can change the total again.
  closeStaleTotalMessage();
  if (suspendedOrder.hadGiftCards) showToast(t('auth.sessionEnded.giftCardRemoved'), EToastTypes.INFO);
}

const tellChoicesAreLost = () =>
  // Don't show the lost choices, such as the address, because another customer may be signed in now.
  showAlert(t('auth.sessionEnded.resetTitle'), t('auth.sessionEnded.resetMessage'), [{ text: t('common.ok') }]);

type SignInChoice = { signIn: () => void; decline: () => void };

function offerToSignIn(message: string, isBlocked: boolean, { signIn, decline }: SignInChoice) {
  const hint = isBlocked && t('auth.sessionEnded.allowPopUps');
  showAlert(t('auth.sessionEnded.title'), [message, hint].filter(Boolean).join(' '), [
    { text: t('account.profileUnread.later'), style: 'cancel', onPress: decline },
    { text: t('common.continue'), onPress: signIn },
  ]);
}

/** If the session ends before the customer orders, restores choices such as the tip after the next sign-in. */
export const addSuspendedOrderListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) => {
  const { checkAuth, getAuth } = endpoints;
  const hasEnded = isAnyOf(getAuth.matchFulfilled, getAuth.matchRejected);

  /** Also waits for a running payment to end, because restoring the tip would change the amount during the payment. */
  async function waitForSignInFailure(requestId: string, api: ListenerApi): Promise<unknown> {
    const [end] = await api.take((action, state) => {
      const hasSignInEnded = hasEnded(action) && action.meta.requestId === requestId;
      // Another request can load the profile first. Then stop waiting, or the customer could pay without the tip.
      const hasProfileLoaded = !!select.user.customerId(state);
      return hasSignInEnded || hasProfileLoaded;
    });
    const hasSignedIn = select.user.isLoggedIn(api.getState());
    // The profile's customer id decides whether choices such as the tip are restored.
    await api.dispatch(waitForState((state) => !select.user.isProfileMissing(state)));
    await api.dispatch(waitForPaymentToEnd());
    return getAuth.matchRejected(end) && !hasSignedIn ? end.payload : undefined;
  }

  startListening({
    matcher: getAuth.matchPending,
    async effect({ meta: { arg, requestId } }, api) {
      const { hasSessionEnded, suspendedOrder } = arg.originalArgs ?? {};
      if (!hasSessionEnded) return;
      if (suspendedOrder) api.dispatch(setChoicesLostOnRestart(true));

      const failure = await waitForSignInFailure(requestId, api);
      const state = api.getState();
      const isSignedOut = !!failure && !select.user.isLoggedIn(state);
      const isSameCustomer = select.user.customerId(state) === suspendedOrder?.customerId;
      const customerNow = isSameCustomer ? 'same' : 'other';
      const outcome = decideSuspendedOrder({
        isStillInBag: !!suspendedOrder && isOrderStillInBag(state, suspendedOrder),
        signedInCustomer: isSignedOut ? 'none' : customerNow,
        hasNewChoices: !!select.checkout.scheduledTime(state) || select.user.isDelivery(state),
      });

      const stopWaiting = () => void api.dispatch(setChoicesLostOnRestart(false));
      if (outcome !== 'wait') stopWaiting();
      if (suspendedOrder && outcome === 'restore') restoreChoices(suspendedOrder, api);
      else if (outcome === 'reset') tellChoicesAreLost();
      else if (isSignedOut) {
        const message =
          outcome === 'wait' ? t('auth.sessionEnded.message') : t('auth.sessionEnded.messageWithoutOrder');
        offerToSignIn(message, textAt(failure, 'code') === WINDOW_BLOCKED, {
          signIn: () => void api.dispatch(getAuth.initiate(arg.originalArgs, arg)),
          decline: stopWaiting,
        });
      }
    },
  });

  // If the app was killed during the sign-in, choices such as the tip are lost. Tell the customer.
  startListening({
    predicate: isFirstRestore,
    async effect(_action, api) {
      if (!api.getState().bag.isLeftOver) return;
      // Wait until the app has emptied an expired bag. With an empty bag, the lost choices don't matter.
      await api.take(checkAuth.matchFulfilled);
      api.dispatch(setChoicesLostOnRestart(false));
      if (api.getState().bag.items.length > 0) tellChoicesAreLost();
    },
  });
};

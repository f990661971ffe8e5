import {
  fieldAt,
  isOrderStillInBag,
  type ListenerApi,
  type ListenerRegistrar,
  type SuspendedOrder,
  setOrderSuspended,
  suspendedOrderRestored,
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

/** What the order costs without its customer is shown as a new total, also under the sign-in page. */
function closeNewTotalMessage() {
  const routes = navigationRef.current?.getRootState()?.routes ?? [];
  const isOpen = routes.some(
    ({ name, params }) => name === 'CHECKOUT_ERROR_MODAL' && fieldAt(params, 'newTotal') !== undefined,
  );
  if (isOpen) closePage('CHECKOUT_ERROR_MODAL');
}

function restoreChoices(suspendedOrder: SuspendedOrder, { dispatch }: Pick<ListenerApi, 'dispatch'>) {
  dispatch(suspendedOrderRestored(suspendedOrder));
  closeNewTotalMessage();
  if (suspendedOrder.hadGiftCards) showToast(t('auth.sessionEnded.giftCardRemoved'), EToastTypes.INFO);
}

/** What the former customer had chosen is nobody else's business, so this names nothing of it. */
const tellChoicesAreLost = () =>
  showAlert(t('auth.sessionEnded.resetTitle'), t('auth.sessionEnded.resetMessage'), [{ text: t('common.ok') }]);

type SignInChoice = { signIn: () => void; decline: () => void };

function offerToSignIn(message: string, isBlocked: boolean, { signIn, decline }: SignInChoice) {
  const hint = isBlocked && t('auth.sessionEnded.allowPopUps');
  showAlert(t('auth.sessionEnded.title'), [message, hint].filter(Boolean).join(' '), [
    { text: t('account.profileUnread.later'), style: 'cancel', onPress: decline },
    { text: t('common.continue'), onPress: signIn },
  ]);
}

/**
 * The back end has ended a session, of which the customer hears unless they sign in again at once. What a sign-out takes
 * from the order waits for them, and is given back to them alone.
 */
export const addSuspendedOrderListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) => {
  const { checkAuth, getAuth } = endpoints;
  const hasEnded = isAnyOf(getAuth.matchFulfilled, getAuth.matchRejected);

  /** Waits until the order's fate can be told. Gives the error of a sign-in after which nobody was signed in. */
  async function waitForSignInFailure(requestId: string, api: ListenerApi): Promise<unknown> {
    // An app that comes back to the front reads the profile, too. Once that is there, the customer can pay.
    const [end] = await api.take(
      (action, state) => (hasEnded(action) && action.meta.requestId === requestId) || !!select.user.customerId(state),
    );
    const hasSignedIn = select.user.isLoggedIn(api.getState());
    // Only the profile says who has signed in. It may take until they sign out again, which ends the order's wait.
    await api.dispatch(waitForState((state) => !select.user.isProfileMissing(state)));
    await api.dispatch(waitForPaymentToEnd());
    return getAuth.matchRejected(end) && !hasSignedIn ? end.payload : undefined;
  }

  startListening({
    matcher: getAuth.matchPending,
    async effect({ meta: { arg, requestId } }, api) {
      const { hasSessionEnded, suspendedOrder } = arg.originalArgs ?? {};
      if (!hasSessionEnded) return;
      if (suspendedOrder) api.dispatch(setOrderSuspended(true));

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

      const stopWaiting = () => void api.dispatch(setOrderSuspended(false));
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

  // The choices were in memory alone, and an app that has ended during the sign-in can't give them back to anybody.
  startListening({
    predicate: isFirstRestore,
    async effect(_action, api) {
      if (!api.getState().bag.isLeftOver) return;
      // By then, a bag that is too old has been emptied.
      await api.take(checkAuth.matchFulfilled);
      api.dispatch(setOrderSuspended(false));
      if (api.getState().bag.items.length > 0) tellChoicesAreLost();
    },
  });
};

import type { CoreDispatch, RootState } from '@corvane/core';
import { ignoreTouchesOnNewContent, showAlert } from '@corvane/platform';
import { t } from '../../../../locales/t';
import { signOutAndWait } from '../../../../store/signOutAndWait';
import { addTopUpNotice } from '../../describeOrderFailure';

/**
 * Tells the customer that the order wasn't sent, because their sign-in can't be confirmed. Offers to sign out, because
 * guests can still order.
 */
export const offerToOrderAsGuest = () => (dispatch: CoreDispatch, getState: () => RootState) => {
  ignoreTouchesOnNewContent();
  showAlert(
    t('auth.unconfirmed.title'),
    addTopUpNotice(t('auth.unconfirmed.message'), getState().payment.reloadedBalance),
    [
      { text: t('common.ok'), style: 'cancel' },
      { text: t('account.logoutTitle'), onPress: () => void dispatch(signOutAndWait()) },
    ],
  );
};

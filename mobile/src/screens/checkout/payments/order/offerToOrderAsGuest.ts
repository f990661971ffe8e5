import type { CoreDispatch, RootState } from '@corvane/core';
import { ignoreTouchesOnNewContent, showAlert } from '@corvane/platform';
import { t } from '../../../../locales/t';
import { signOutAndWait } from '../../../../store/signOutAndWait';
import { addTopUpNotice } from '../../describeOrderFailure';

/** The order wasn't sent, because the sign-in can't be confirmed. Guests can still order, so offer to sign out. */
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

import type { CoreDispatch, RootState } from '@corvane/core';
import { noteUnexpectedContent, showAlert } from '@corvane/platform';
import { t } from '../../../../locales/t';
import { becomeGuest } from '../../../../store/becomeGuest';
import { addReloadNotice } from '../../describeOrderFailure';

/** After an order that was not sent because the customer's sign-in can't be confirmed. It never goes out as a guest's by itself. */
export const offerToOrderAsGuest = () => (dispatch: CoreDispatch, getState: () => RootState) => {
  noteUnexpectedContent();
  showAlert(
    t('auth.unconfirmed.title'),
    addReloadNotice(t('auth.unconfirmed.message'), getState().payment.reloadedBalance),
    [
      { text: t('common.ok'), style: 'cancel' },
      { text: t('account.logoutTitle'), onPress: () => void dispatch(becomeGuest()) },
    ],
  );
};

import type { CoreDispatch, RootState } from '@corvane/core';
import { showAlert } from '@corvane/platform';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { t } from '../../../../locales/t';
import { becomeGuest } from '../../../../store/becomeGuest';
import { unknownOrderText } from '../../../../utils/orders/unknownOrderText';
import { withReload } from '../../describeOrderFailure';

/** After an order that was not sent because the customer's sign-in can't be confirmed. It never goes out as a guest's by itself. */
export const offerToOrderAsGuest = () => (dispatch: CoreDispatch, getState: () => RootState) => {
  const { order, payment } = getState();
  // An earlier order may have been placed. A sign-out would forget it, and a guest would order it again.
  if (order.pending) return showToast(unknownOrderText(), EToastTypes.ERROR);

  const message = withReload(t('auth.unconfirmed.message'), payment.reloadedBalance);
  showAlert(t('auth.unconfirmed.title'), message, [
    { text: t('common.ok'), style: 'cancel' },
    { text: t('account.logoutTitle'), onPress: () => void dispatch(becomeGuest()) },
  ]);
};

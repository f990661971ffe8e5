import { type ListenerRegistrar, saveState } from '@corvane/core';
import { showAlert } from '@corvane/platform';
import { t } from '../../../locales/t';
import { select } from '../../select/select';
import { isFirstRestore } from '../isFirstRestore';

/** An app that ends between the press on pay and the order has sent nothing yet. Its next start tells the customer. */
export const addInterruptedPaymentListener: ListenerRegistrar = (startListening, _config, { order }, { endpoints }) => {
  const { setStartedPayment } = order.actions;

  startListening({
    predicate: (_action, state, before) => select.order.isBeingPaid(state) !== select.order.isBeingPaid(before),
    async effect(_action, { dispatch, getState }) {
      const isBeingPaid = select.order.isBeingPaid(getState());
      dispatch(setStartedPayment(isBeingPaid ? 'order' : undefined));
      // Many lock the phone right after the press.
      if (isBeingPaid) await dispatch(saveState());
    },
  });

  startListening({
    matcher: endpoints.reloadGiftCard.matchPending,
    effect(_action, { dispatch, getState }) {
      // Asked of the payment itself: a sign-out has emptied the order's section, and the payment goes on.
      if (select.order.isBeingPaid(getState())) dispatch(setStartedPayment('reload'));
    },
  });

  startListening({
    predicate: isFirstRestore,
    effect(_action, { dispatch, getState }) {
      const { paymentUnderWay, pending } = getState().order;
      if (!paymentUnderWay) return;
      dispatch(setStartedPayment(undefined));
      // An earlier order, which may have been placed, is being asked for.
      if (pending) return;
      const isGiftCardReload = paymentUnderWay === 'reload';
      const message = isGiftCardReload ? t('checkout.reloadGiftCard.interrupted') : t('checkout.interrupted');
      showAlert(t('checkout.interruptedTitle'), message, [{ text: t('common.ok') }]);
    },
  });
};

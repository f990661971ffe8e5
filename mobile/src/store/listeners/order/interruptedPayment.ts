import { type ListenerRegistrar, saveState } from '@corvane/core';
import { showAlert } from '@corvane/platform';
import { t } from '../../../locales/t';
import { select } from '../../select/select';
import { isFirstRestore } from '../isFirstRestore';

/** At the next start, tells the customer that the app was killed during a payment. */
export const addInterruptedPaymentListener: ListenerRegistrar = (startListening, _config, { order }, { endpoints }) => {
  const { setStartedPayment } = order.actions;

  startListening({
    predicate: (_action, state, before) => select.order.isBeingPaid(state) !== select.order.isBeingPaid(before),
    async effect(_action, { dispatch, getState }) {
      const isBeingPaid = select.order.isBeingPaid(getState());
      dispatch(setStartedPayment(isBeingPaid ? 'order' : undefined));
      // The default save waits for a timer, and Android can stop timers while the phone is locked.
      if (isBeingPaid) await dispatch(saveState());
    },
  });

  startListening({
    matcher: endpoints.reloadGiftCard.matchPending,
    effect(_action, { dispatch, getState }) {
      // Outside an order's payment, nothing would delete this record, and the next start would report an interruption.
      if (select.order.isBeingPaid(getState())) dispatch(setStartedPayment('reload'));
    },
  });

  startListening({
    predicate: isFirstRestore,
    effect(_action, { dispatch, getState }) {
      const { paymentUnderWay, pending } = getState().order;
      if (!paymentUnderWay) return;
      dispatch(setStartedPayment(undefined));
      // `pendingOrder.ts` tells the customer about a pending order.
      if (pending) return;
      const isGiftCardReload = paymentUnderWay === 'reload';
      const message = isGiftCardReload ? t('checkout.reloadGiftCard.interrupted') : t('checkout.interrupted');
      showAlert(t('checkout.interruptedTitle'), message, [{ text: t('common.ok') }]);
    },
  });
};

import { type ListenerRegistrar, saveState } from '@corvane/core';
import { showAlert } from '@corvane/platform';
import { t } from '../../../locales/t';
import { select } from '../../select/select';
import { isFirstRestore } from '../isFirstRestore';

/** Tells the customer at the next start that the app was killed before it could send their order. */
export const addInterruptedPaymentListener: ListenerRegistrar = (startListening, _config, { order }, { endpoints }) => {
  const { setStartedPayment } = order.actions;

  startListening({
    predicate: (_action, state, before) => select.order.isBeingPaid(state) !== select.order.isBeingPaid(before),
    async effect(_action, { dispatch, getState }) {
      const isBeingPaid = select.order.isBeingPaid(getState());
      dispatch(setStartedPayment(isBeingPaid ? 'order' : undefined));
      // Save the record at once, not after the usual delay. If the customer locks the phone, Android stops the delay's
      // timer.
      if (isBeingPaid) await dispatch(saveState());
    },
  });

  startListening({
    matcher: endpoints.reloadGiftCard.matchPending,
    effect(_action, { dispatch, getState }) {
      // Only record a gift card's top-up during a payment, whose end deletes the record. Otherwise, the next start
      // would report an interrupted payment. Don't check `paymentUnderWay` here, because a sign-out during the payment
      // deletes it.
      if (select.order.isBeingPaid(getState())) dispatch(setStartedPayment('reload'));
    },
  });

  startListening({
    predicate: isFirstRestore,
    effect(_action, { dispatch, getState }) {
      const { paymentUnderWay, pending } = getState().order;
      if (!paymentUnderWay) return;
      dispatch(setStartedPayment(undefined));
      // Don't say "Your order was not placed" if an earlier order (`pending`) may have been placed. `pendingOrder.ts`
      // tells the customer the outcome.
      if (pending) return;
      const isGiftCardReload = paymentUnderWay === 'reload';
      const message = isGiftCardReload ? t('checkout.reloadGiftCard.interrupted') : t('checkout.interrupted');
      showAlert(t('checkout.interruptedTitle'), message, [{ text: t('common.ok') }]);
    },
  });
};

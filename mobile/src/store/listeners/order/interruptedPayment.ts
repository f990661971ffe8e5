import { type ListenerRegistrar, saveState } from '@corvane/core';
import { showAlert } from '@corvane/platform';
import { t } from '../../../locales/t';
import { select } from '../../select/select';
import { isFirstRestore } from '../isFirstRestore';

/**
 * Tells the customer at the next start that the app was killed during a payment. If the order was already sent,
 * `pendingOrder.ts` informs the customer instead.
 */
export const addInterruptedPaymentListener: ListenerRegistrar = (startListening, _config, { order }, { endpoints }) => {
  const { setStartedPayment } = order.actions;

  startListening({
    predicate: (_action, state, before) => select.order.isBeingPaid(state) !== select.order.isBeingPaid(before),
    async effect(_action, { dispatch, getState }) {
      const isBeingPaid = select.order.isBeingPaid(getState());
      dispatch(setStartedPayment(isBeingPaid ? 'order' : undefined));
      // Save at once that a payment has started. The default save waits for a timer, and Android can stop timers while
      // the phone is locked.
      if (isBeingPaid) await dispatch(saveState());
    },
  });

  startListening({
    matcher: endpoints.reloadGiftCard.matchPending,
    effect(_action, { dispatch, getState }) {
      // Record a gift card's top-up only while an order is being paid. Otherwise, nothing would delete the record after
      // the top-up. The app's next start would then report an interrupted payment.
      if (select.order.isBeingPaid(getState())) dispatch(setStartedPayment('reload'));
    },
  });

  startListening({
    predicate: isFirstRestore,
    effect(_action, { dispatch, getState }) {
      const { paymentUnderWay, pending } = getState().order;
      if (!paymentUnderWay) return;
      dispatch(setStartedPayment(undefined));
      // Show no alert for a pending order, because `pendingOrder.ts` tells the customer about this order.
      if (pending) return;
      const isGiftCardReload = paymentUnderWay === 'reload';
      const message = isGiftCardReload ? t('checkout.reloadGiftCard.interrupted') : t('checkout.interrupted');
      showAlert(t('checkout.interruptedTitle'), message, [{ text: t('common.ok') }]);
    },
  });
};

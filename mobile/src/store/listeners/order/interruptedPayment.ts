import { type ListenerRegistrar, saveState, waitForPaymentToEnd } from '@corvane/core';
import { showAlert } from '@corvane/platform';
import { t } from '../../../locales/t';
import { select } from '../../select/select';
import { isFirstRestore } from '../isFirstRestore';

/** An app that ends between the press on pay and the order has sent nothing yet. Its next start tells the customer. */
export const addInterruptedPaymentListener: ListenerRegistrar = (startListening, _config, { order }, { endpoints }) => {
  const { setPaymentUnderWay, setReloadUnderWay } = order.actions;

  startListening({
    predicate: (_action, state, before) => select.order.isBeingPaid(state) !== select.order.isBeingPaid(before),
    async effect(_action, { dispatch, getState }) {
      const isUnderWay = select.order.isBeingPaid(getState());
      dispatch(setPaymentUnderWay(isUnderWay));
      // Many lock the phone right after the press.
      if (isUnderWay) await dispatch(saveState());
    },
  });

  startListening({
    matcher: endpoints.reloadGiftCard.matchPending,
    async effect(_action, { dispatch }) {
      dispatch(setReloadUnderWay(true));
      await dispatch(waitForPaymentToEnd());
      dispatch(setReloadUnderWay(false));
    },
  });

  startListening({
    predicate: isFirstRestore,
    effect(_action, { dispatch, getState }) {
      const { isPaymentUnderWay, isReloadUnderWay, pending } = getState().order;
      if (!isPaymentUnderWay && !isReloadUnderWay) return;
      dispatch(setPaymentUnderWay(false));
      dispatch(setReloadUnderWay(false));
      // An earlier order, which may have been placed, is being asked for.
      if (pending) return;
      const message = isReloadUnderWay ? t('checkout.reloadGiftCard.interrupted') : t('checkout.interrupted');
      showAlert(t('checkout.interruptedTitle'), message, [{ text: t('common.ok') }]);
    },
  });
};

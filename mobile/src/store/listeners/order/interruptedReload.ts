import { type ListenerRegistrar, waitForPaymentToEnd } from '@corvane/core';
import { showAlert } from '@corvane/platform';
import { t } from '../../../locales/t';
import { isFirstRestore } from '../isFirstRestore';

/** An app that is closed while a gift card is reloaded has sent no order yet. Its next start tells the customer. */
export const addInterruptedReloadListener: ListenerRegistrar = (startListening, _config, { order }, { endpoints }) => {
  const { setReloadUnderWay } = order.actions;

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
      if (!getState().order.isReloadUnderWay) return;
      dispatch(setReloadUnderWay(false));
      const title = t('checkout.reloadGiftCard.interruptedTitle');
      showAlert(title, t('checkout.reloadGiftCard.interrupted'), [{ text: t('common.ok') }]);
    },
  });
};

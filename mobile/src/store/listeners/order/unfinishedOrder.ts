import { type ListenerRegistrar, textAt } from '@corvane/core';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { t } from '../../../locales/t';
import { isFirstRestore } from '../isFirstRestore';

/** The app may have been closed while an order was on its way. Until that is known, the bag must not be paid again. */
export const addUnfinishedOrderListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({
    predicate: isFirstRestore,
    async effect(_action, { dispatch, getState }) {
      if (!getState().order.pending) return;
      const { data: order, error } = await dispatch(endpoints.resumeOrder.initiate());
      if (order) showToast(t('checkout.orderPlaced'));
      // Nobody can tell whether it was placed. The core has emptied the bag, and the customer must hear why.
      const isUnknown = textAt(error, 'status') === 'FETCH_ERROR';
      if (isUnknown) showToast(t('checkout.networkErrorDescription'), EToastTypes.ERROR);
    },
  });

import { type ListenerRegistrar, textAt } from '@corvane/core';
import { network } from '@corvane/platform';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { t } from '../../../locales/t';
import { unknownOrderText } from '../../../utils/orders/unknownOrderText';
import { select } from '../../select/select';
import { isFirstRestore } from '../isFirstRestore';

async function whenOnline(): Promise<void> {
  if ((await network.state()).isConnected) return;
  let release = () => {};
  await new Promise<void>((resolve) => {
    release = network.onChange(({ isConnected }) => isConnected && resolve());
  });
  release();
}

/** The app may have been closed while an order was on its way. */
export const addUnfinishedOrderListener: ListenerRegistrar = (startListening, _config, _slices, { endpoints }) =>
  startListening({
    predicate: isFirstRestore,
    async effect(_action, { dispatch, getState }) {
      if (!getState().order.pending) return;
      await whenOnline();
      // The customer may have tried again by now.
      const { pending } = getState().order;
      if (!pending) return;
      const { data: order, error } = await dispatch(endpoints.resumeOrder.initiate(pending));
      if (order) showToast(t('checkout.orderPlaced'));
      const isUnknown = textAt(error, 'status') === 'FETCH_ERROR';
      // A new payment asks for the earlier order itself, and tells what came of both.
      if (isUnknown && !select.order.isBeingPaid(getState()))
        showToast(unknownOrderText(!getState().order.pending), EToastTypes.ERROR);
    },
  });

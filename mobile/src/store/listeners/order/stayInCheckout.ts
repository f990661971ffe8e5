import type { ListenerRegistrar } from '@corvane/core';
import { isInCheckout } from '../../../utils/navigation/openTab';
import { cancelPendingPages } from '../../pendingPages';
import { select } from '../../select/select';

const { isBeingPaid, paymentStage } = select.order;

/**
 * When a payment has ended, cancels the pages that deep links have requested during the payment, so that the customer
 * sees its outcome. If the customer has only closed the wallet, or has left checkout, these pages aren't canceled, and
 * open now.
 */
export const addStayInCheckoutListener: ListenerRegistrar = (startListening, _config, slices) =>
  startListening({
    predicate: (_, state, before) => isBeingPaid(before) && !isBeingPaid(state) && paymentStage(before) !== 'approving',
    effect(_, { dispatch }) {
      if (isInCheckout()) dispatch(cancelPendingPages(slices));
    },
  });

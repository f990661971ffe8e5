import type { ListenerRegistrar } from '@corvane/core';
import { isInCheckout } from '../../../utils/navigation/openTab';
import { cancelPendingPages } from '../../pendingPages';
import { select } from '../../select/select';

const { isBeingPaid, paymentStage } = select.order;

/**
 * Keeps the customer in checkout after a payment, to show the result. Cancels pages that waited for the payment's end,
 * such as deep links.
 */
export const addStayInCheckoutListener: ListenerRegistrar = (startListening, _config, slices) =>
  startListening({
    // Don't cancel the pages if the customer has closed the phone's wallet without paying (`approving`).
    predicate: (_, state, before) => isBeingPaid(before) && !isBeingPaid(state) && paymentStage(before) !== 'approving',
    effect(_, { dispatch }) {
      if (isInCheckout()) dispatch(cancelPendingPages(slices));
    },
  });

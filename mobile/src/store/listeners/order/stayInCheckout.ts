import type { ListenerRegistrar } from '@corvane/core';
import { isInCheckout } from '../../../utils/navigation/openTab';
import { cancelPendingPages } from '../../pendingPages';
import { select } from '../../select/select';

const { isBeingPaid, paymentStage } = select.order;

/**
 * After a payment in checkout, cancels pages that waited for its end, such as deep links. The customer must see the
 * result.
 */
export const addStayInCheckoutListener: ListenerRegistrar = (startListening, _config, slices) =>
  startListening({
    // Don't cancel the pages if the customer has closed the phone's wallet without paying (`approving`).
    predicate: (_, state, before) => isBeingPaid(before) && !isBeingPaid(state) && paymentStage(before) !== 'approving',
    effect(_, { dispatch }) {
      if (isInCheckout()) dispatch(cancelPendingPages(slices));
    },
  });

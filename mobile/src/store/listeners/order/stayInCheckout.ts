import type { ListenerRegistrar } from '@corvane/core';
import { isInCheckout } from '../../../utils/navigation/openTab';
import { cancelPendingPages } from '../../pendingPages';
import { select } from '../../select/select';

const { isBeingPaid, paymentStage } = select.order;

/**
 * After a payment, cancels the pages that were requested during it, for example by a deep link, so that the customer
 * sees the payment's outcome. If the customer has only closed the wallet without paying, or has left checkout, the
 * requested pages open now.
 */
export const addStayInCheckoutListener: ListenerRegistrar = (startListening, _config, slices) =>
  startListening({
    predicate: (_, state, before) => isBeingPaid(before) && !isBeingPaid(state) && paymentStage(before) !== 'approving',
    effect(_, { dispatch }) {
      if (isInCheckout()) dispatch(cancelPendingPages(slices));
    },
  });

import type { ApprovedOrder, EPickUpOptions, RootState } from '@corvane/core';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { select } from '../../select/select';
import { usesNextAvailableTimeslot } from '../checkout/usesNextAvailableTimeslot';
import { requestsEmailSubscription } from './emailSubscription';

function pickupOption(state: RootState): EPickUpOptions | undefined {
  const isSent = !select.user.isDelivery(state) && byBrand({ [BRAND_IDS.Nobix]: select.user.isLoggedIn(state) }, true);
  return isSent ? select.checkout.selectedOptionForPickUp(state) : undefined;
}

/** The order that the customer approves by pressing a pay button. Later changes of the bag don't affect it. */
export function createApprovedOrder(state: RootState): ApprovedOrder {
  const fulfillmentSubType = pickupOption(state);
  return {
    approvedAt: Date.now(),
    orderData: {
      ...select.order.orderBody(state).orderData,
      marketingSignup: requestsEmailSubscription(state),
      ...(fulfillmentSubType && { fulfillmentSubType }),
    },
    basis: select.order.priceStoreAndCustomer(state),
    total: select.tally.totalAmount(state),
    nextAvailableTimeslotEnabled: usesNextAvailableTimeslot(state),
  };
}

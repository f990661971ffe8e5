import type { RootState, TallyArgs } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_MANUALLY_CALCULATED_DELIVERY_ASAP_TIMESTOT } from '../../../config/features/hours';
import { BRANDS_WITH_TALLY_RESPONSE_DISCOUNTS_FILTERING } from '../../../config/features/requests';
import { isPickupAvailable, isStoreOpen } from '../../../utils/hours/isStoreOpen';
import { getAsapISOTimeString } from '../../../utils/hours/timeSlots';
import { select } from '../../select/select';
import { isNextSlotMode } from '../checkout/isNextSlotMode';

/** The earliest time, for the brands that work it out on the phone. A closed store has none. */
export function computedAsapTime(state: RootState): string | undefined {
  const store = select.user.store(state);
  const isOpen = !!store && isPickupAvailable(store) && isStoreOpen(store);
  return isOpen && isBrandIn(BRANDS_WITH_MANUALLY_CALCULATED_DELIVERY_ASAP_TIMESTOT)
    ? getAsapISOTimeString(store)
    : undefined;
}

export const pricingArgs = (state: RootState): TallyArgs => ({
  shouldFilterDiscountsBySuccess: isBrandIn(BRANDS_WITH_TALLY_RESPONSE_DISCOUNTS_FILTERING),
  timeSlotsEnabled: select.checkout.getBrandsWithTimeSlots(state),
  nextAvailableTimeslotEnabled: isNextSlotMode(state),
  asapISOTimeString: computedAsapTime(state),
});

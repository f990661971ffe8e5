import type { RootState, TallyArgs } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_TALLY_RESPONSE_DISCOUNTS_FILTERING } from '../../../config/features/requests';
import { select } from '../../select/select';
import { isNextSlotMode } from '../checkout/isNextSlotMode';

export const pricingArgs = (state: RootState): TallyArgs => ({
  shouldFilterDiscountsBySuccess: isBrandIn(BRANDS_WITH_TALLY_RESPONSE_DISCOUNTS_FILTERING),
  timeSlotsEnabled: select.checkout.usesTimeSlots(state),
  nextAvailableTimeslotEnabled: isNextSlotMode(state),
});

import { type CoreDispatch, EPostTallyCacheKey, type RootState, type TallyArgs } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_TALLY_RESPONSE_DISCOUNTS_FILTERING } from '../../../config/features/requests';
import { queryApi } from '../../../store/appStore';
import { usesNextAvailableTimeslot } from '../../../store/listeners/checkout/usesNextAvailableTimeslot';
import { select } from '../../../store/select/select';

const pricingArgs = (state: RootState): TallyArgs => ({
  shouldFilterDiscountsBySuccess: isBrandIn(BRANDS_WITH_TALLY_RESPONSE_DISCOUNTS_FILTERING),
  timeSlotsEnabled: select.checkout.usesTimeSlots(state),
  nextAvailableTimeslotEnabled: usesNextAvailableTimeslot(state),
});

/** The slice `tally` stores the response. */
export const priceOrder = () => (dispatch: CoreDispatch, getState: () => RootState) =>
  dispatch(
    queryApi.endpoints.postTally.initiate(pricingArgs(getState()), { fixedCacheKey: EPostTallyCacheKey.DEFAULT }),
  );

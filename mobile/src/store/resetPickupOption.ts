import type { CoreDispatch, RootState } from '@corvane/core';
import { isBrandIn } from '../config/brand';
import { BRANDS_WITH_PICKUP_OPTIONS } from '../config/features/checkout';
import { slices } from './appStore';
import { select } from './select/select';

/** Follows the choice of a store. `before` is the state from before that choice. */
export function resetPickupOption(before: RootState, dispatch: CoreDispatch) {
  // A store's only pickup option was never the customer's own choice.
  if (isBrandIn(BRANDS_WITH_PICKUP_OPTIONS) && select.checkout.availablePickUpOptions(before).length === 1) {
    dispatch(slices.checkout.actions.setOptionForPickUp(undefined));
  }
}

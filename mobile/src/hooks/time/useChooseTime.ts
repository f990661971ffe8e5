import {
  ASAP,
  isSameInstant,
  isValidAtTime,
  type MenuProducts,
  type RootState,
  setFulfillmentTimeAction,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { ASAP_LABEL } from '../../config/constants/time';
import { BRANDS_WITH_BOGO_ITEMS } from '../../config/features/offers';
import { slices } from '../../store/appStore';
import { useAppDispatch } from '../../store/hooks';
import { select } from '../../store/select/select';
import { slotOnDay } from '../../utils/hours/slotOnDay';
import type { Instant } from '../../utils/hours/zonedTime';

/** The menu with those buy-one-get-one products switched on that hold at that time; nothing when none is off. */
function withBogoProductsOf(time: string, timezone: string, products: MenuProducts): MenuProducts | undefined {
  const switchedOff = Object.entries(products).filter(
    ([, product]) => product?.bogoType && product.isAvailable === false,
  );
  if (switchedOff.length === 0) return undefined;

  const valid = switchedOff.filter(([, product]) => isValidAtTime(product, time, timezone));
  return { ...products, ...Object.fromEntries(valid.map(([id, product]) => [id, { ...product, isAvailable: true }])) };
}

/** The time that "as soon as possible" stands for schedules nothing. */
const choiceOf = (entry: string, state: RootState) =>
  entry === ASAP_LABEL || isSameInstant(entry, select.checkout.chosenTime(state).asapTime) ? ASAP : entry;

/** Gives the order another time: an entry of a time field's list, or a day. */
export function useChooseTime() {
  const dispatch = useAppDispatch();

  const chooseTime = (entry: string) =>
    dispatch((_, getState) => {
      const previous = select.checkout.fulfillmentTime(getState());
      dispatch(setFulfillmentTimeAction(choiceOf(entry, getState())));

      const time = select.checkout.fulfillmentTime(getState());
      if (!isBrandIn(BRANDS_WITH_BOGO_ITEMS) || isSameInstant(time, previous)) return;
      const products = withBogoProductsOf(time, select.checkout.slotZone(getState()), select.menu.products(getState()));
      if (products) dispatch(slices.menu.actions.setProducts(products));
    });

  const chooseDay = (day: Instant) =>
    dispatch((_, getState) => {
      const state = getState();
      const { fulfillmentTime, times, slotZone } = select.checkout;
      const slot = slotOnDay(day, fulfillmentTime(state), times(state), slotZone(state));
      if (slot) chooseTime(slot);
    });

  return { chooseTime, chooseDay };
}

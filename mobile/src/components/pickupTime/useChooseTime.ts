import {
  ASAP,
  EOrderOption,
  EPickupType,
  isSameInstant,
  isValidAtTime,
  type MenuProducts,
  setFulfillmentTimeAction,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { ASAP_LABEL } from '../../config/constants/time';
import { BRANDS_WITH_BOGO_ITEMS } from '../../config/features/offers';
import { slices } from '../../store/appStore';
import { useAppDispatch } from '../../store/hooks';
import { select } from '../../store/select/select';

/** The menu with those buy-one-get-one products switched on that hold at that time; nothing when none is off. */
function withBogoProductsOf(time: string, timezone: string, products: MenuProducts): MenuProducts | undefined {
  const switchedOff = Object.entries(products).filter(
    ([, product]) => product?.bogoType && product.isAvailable === false,
  );
  if (switchedOff.length === 0) return undefined;

  const valid = switchedOff.filter(([, product]) => isValidAtTime(product, time, timezone));
  return { ...products, ...Object.fromEntries(valid.map(([id, product]) => [id, { ...product, isAvailable: true }])) };
}

/** Makes a day or a time the order's own. The checkout's listeners move it to a slot that is on offer. */
export function useChooseTime(timezone: string) {
  const dispatch = useAppDispatch();

  return (entry: string) =>
    dispatch((_, getState) => {
      const time = entry === ASAP_LABEL ? ASAP : entry;
      const previous = select.checkout.fulfillmentTime(getState());
      if (select.user.orderOption(getState()) !== EOrderOption.DELIVERY)
        dispatch(slices.checkout.actions.setPickUpType(EPickupType.SCHEDULE_FOR_LATER));
      dispatch(setFulfillmentTimeAction(time));

      if (!isBrandIn(BRANDS_WITH_BOGO_ITEMS) || isSameInstant(time, previous)) return;
      const products = withBogoProductsOf(time, timezone, select.menu.products(getState()));
      if (products) dispatch(slices.menu.actions.setProducts(products));
    });
}

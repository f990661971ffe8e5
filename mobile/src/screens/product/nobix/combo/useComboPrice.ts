import { getMenuSaving, roundToCents } from '@corvane/core';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';

/** `defaultPrice` is the price without a promotion or happy hour. */
export function useComboPrice(id: string, totalPrice: number) {
  const product = useAppSelector(select.product.byId(id));
  const { type: priceType } = useAppSelector(select.product.lowestPrice(id));
  const defaultPrice = roundToCents(totalPrice + getMenuSaving({ priceType }, product));
  return { price: totalPrice, defaultPrice, priceType };
}

import { menuSavingOn, roundToCents } from '@corvane/core';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';

/** A combo's price for its heading, with the regular one that a promotion or happy hour has lowered. */
export function useComboPrice(id: string, totalPrice: number) {
  const product = useAppSelector(select.product.byId(id));
  const { type: priceType } = useAppSelector(select.product.lowestPrice(id));
  const defaultPrice = roundToCents(totalPrice + menuSavingOn({ priceType }, product));
  return { price: totalPrice, defaultPrice, priceType };
}

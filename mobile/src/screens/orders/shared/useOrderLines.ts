import type { OrderRecord } from '@corvane/core';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { withUsualToppings } from '../../../utils/bag/withUsualToppings';

/** The lines that an order shows. What nobody knows of them is no change to the dish. */
export function useOrderLines({ items = [] }: OrderRecord) {
  const products = useAppSelector(select.menu.products);
  return items.map((line) => withUsualToppings(line, products));
}

import type { OrderRecord } from '@corvane/core';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { withDefaultToppings } from '../../../utils/bag/withDefaultToppings';

/** Returns the order's lines with the dishes' default toppings. The order's data sometimes lacks these toppings. */
export function useOrderLines({ items = [] }: OrderRecord) {
  const products = useAppSelector(select.menu.products);
  return items.map((line) => withDefaultToppings(line, products));
}

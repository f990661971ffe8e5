import type { OrderRecord } from '@corvane/core';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { withDefaultToppings } from '../../../utils/bag/withDefaultToppings';

/** The order's lines. An order can leave out the default toppings of a dish, so they are added. */
export function useOrderLines({ items = [] }: OrderRecord) {
  const products = useAppSelector(select.menu.products);
  return items.map((line) => withDefaultToppings(line, products));
}

import type { OrderRecord } from '@corvane/core';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { withDefaultToppings } from '../../../utils/bag/withDefaultToppings';

/** The order's lines. If the toppings of a line are unknown, its dish is shown with the default toppings. */
export function useOrderLines({ items = [] }: OrderRecord) {
  const products = useAppSelector(select.menu.products);
  return items.map((line) => withDefaultToppings(line, products));
}

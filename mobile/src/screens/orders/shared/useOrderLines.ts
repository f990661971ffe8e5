import type { OrderRecord } from '@corvane/core';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { withDefaultToppings } from '../../../utils/bag/withDefaultToppings';

/** Adds default toppings, because the order's data may list only the extra toppings. */
export function useOrderLines({ items = [] }: OrderRecord) {
  const products = useAppSelector(select.menu.products);
  return items.map((line) => withDefaultToppings(line, products));
}

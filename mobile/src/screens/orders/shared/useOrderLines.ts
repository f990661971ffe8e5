import type { OrderRecord } from '@corvane/core';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { withDefaultToppings } from '../../../utils/bag/withDefaultToppings';

/** Returns the order's lines. The order's data may not list a dish's default toppings, so this hook adds them. */
export function useOrderLines({ items = [] }: OrderRecord) {
  const products = useAppSelector(select.menu.products);
  return items.map((line) => withDefaultToppings(line, products));
}

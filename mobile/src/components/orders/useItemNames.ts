import type { OrderRecord } from '@corvane/core';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { createOrderProductsQuantityNameString } from '../../utils/orders/orderSummary';

/** For example, "2 x Fries, 1 x Cola". */
export const useItemNames = ({ items }: OrderRecord): string =>
  useAppSelector((state) => createOrderProductsQuantityNameString(select.menu.products(state), items));

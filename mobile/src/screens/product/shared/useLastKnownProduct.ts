import { type MenuProduct, NO_ITEMS, sizeSorter } from '@corvane/core';
import { useState } from 'react';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

/** If `isKnown` is false, for example after a change of the restaurant, returns the last known value. */
export function useLastKnown<Value>(value: Value, isKnown: boolean): Value {
  const [last, setLast] = useState(value);
  if (isKnown && value !== last) setLast(value);
  return isKnown ? value : last;
}

/** If the selected restaurant doesn't sell the product, returns the last known data. */
export function useLastKnownProduct(id?: string): Partial<MenuProduct> {
  const present = useAppSelector(select.product.byId(id));
  const known = useLastKnown(present, !!present.id);
  return known.id === id ? known : present;
}

/** Smallest first. Empty if no size other than the given one is sold. */
export function useSizesInMenu({ id = '', relatedProducts = [] }: Partial<MenuProduct>): Partial<MenuProduct>[] {
  const products = useAppSelector(select.menu.products);
  const sizeGroups = useAppSelector(select.menu.sizeGroups);
  const onSale = (ids: string[]) => ids.flatMap((size) => products[size] ?? []);
  const [first] = onSale([id, ...relatedProducts]);
  if (!first) return NO_ITEMS;
  // The parameter `relatedProducts` may come from the previous restaurant's menu, but `first` doesn't.
  const others = onSale(first.relatedProducts ?? []);
  return others.length > 0 || first.id !== id ? sizeSorter([first, ...others], sizeGroups) : NO_ITEMS;
}

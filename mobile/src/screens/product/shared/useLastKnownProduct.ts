import { type MenuProduct, NO_ITEMS, sizeSorter } from '@corvane/core';
import { useState } from 'react';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

/**
 * Returns `value`, or the last known value if `isKnown` is false. So a product page keeps its data if the newly
 * selected restaurant doesn't sell the product.
 */
export function useLastKnown<Value>(value: Value, isKnown: boolean): Value {
  const [last, setLast] = useState(value);
  if (isKnown && value !== last) setLast(value);
  return isKnown ? value : last;
}

/**
 * Returns the product from the menu. If the selected restaurant doesn't sell the product, returns the last known data.
 */
export function useLastKnownProduct(id?: string): Partial<MenuProduct> {
  const present = useAppSelector(select.product.byId(id));
  const known = useLastKnown(present, !!present.id);
  return known.id === id ? known : present;
}

/**
 * Returns the sizes in which the restaurant sells the product, smallest first. Each size is a product with its own id.
 * Returns an empty list if no size other than the given one is sold.
 */
export function useSizesInMenu({ id = '', relatedProducts = [] }: Partial<MenuProduct>): Partial<MenuProduct>[] {
  const products = useAppSelector(select.menu.products);
  const sizeGroups = useAppSelector(select.menu.sizeGroups);
  const onSale = (ids: string[]) => ids.flatMap((size) => products[size] ?? []);
  const [first] = onSale([id, ...relatedProducts]);
  if (!first) return NO_ITEMS;
  // Use the `relatedProducts` of `first`, because `first` is in the current menu. The parameter `relatedProducts` may
  // come from the previous restaurant's menu.
  const others = onSale(first.relatedProducts ?? []);
  return others.length > 0 || first.id !== id ? sizeSorter([first, ...others], sizeGroups) : NO_ITEMS;
}

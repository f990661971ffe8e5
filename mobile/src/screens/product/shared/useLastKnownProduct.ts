import { type MenuProduct, NO_ITEMS, sizeSorter } from '@corvane/core';
import { useState } from 'react';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

/** The value, or the last one that was known. */
export function useLastKnown<Value>(value: Value, isKnown: boolean): Value {
  const [last, setLast] = useState(value);
  if (isKnown && value !== last) setLast(value);
  return isKnown ? value : last;
}

/**
 * The menu's record of a page's dish. At a restaurant that doesn't sell the dish, this is the last record that came, so that the
 * page keeps its name and can offer other sizes.
 */
export function useLastKnownProduct(id?: string): Partial<MenuProduct> {
  const present = useAppSelector(select.product.byId(id));
  const known = useLastKnown(present, !!present.id);
  return known.id === id ? known : present;
}

/** The sizes in which the restaurant sells a page's dish, smallest first; empty when there is only the one that is shown. */
export function useSizesInMenu({ id = '', relatedProducts = [] }: Partial<MenuProduct>): Partial<MenuProduct>[] {
  const products = useAppSelector(select.menu.products);
  const sizeGroups = useAppSelector(select.menu.sizeGroups);
  const onSale = (ids: string[]) => ids.flatMap((size) => products[size] ?? []);
  // Where the one that is shown isn't sold, another one knows the sizes there.
  const [first] = onSale([id, ...relatedProducts]);
  if (!first) return NO_ITEMS;
  const others = onSale(first.relatedProducts ?? []);
  return others.length > 0 || first.id !== id ? sizeSorter([first, ...others], sizeGroups) : NO_ITEMS;
}

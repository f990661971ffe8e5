import { type MenuProduct, NO_ITEMS, sizeSorter } from '@corvane/core';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/** The menu gives sizes that are not meant to be shown a sequence from here up. */
const FIRST_HIDDEN_SEQUENCE = 10_000;

/** The name of the product's size, or "". */
export function useProductSize(productId?: string, showsComboSize = false): string {
  return useAppSelector((state) => {
    const { size, hasChildItems } = select.product.byId(productId)(state);
    const isShown = Number(select.menu.sizeGroupSequence(size)(state)) < FIRST_HIDDEN_SEQUENCE;
    return isShown && (showsComboSize || !hasChildItems) ? select.menu.sizeGroupName(size)(state) : '';
  });
}

/** The product and its other sizes, smallest first; empty when it comes in one size only. */
export function useRelatedProducts(productId?: string): Partial<MenuProduct>[] {
  const product = useAppSelector(select.product.byId(productId));
  const related = useAppSelector(select.product.byRelatedId(productId));
  const sizeGroups = useAppSelector(select.menu.sizeGroups);
  return related.length > 0 ? sizeSorter([product, ...related], sizeGroups) : NO_ITEMS;
}

import { type MenuProduct, NO_ITEMS, sizeSorter } from '@corvane/core';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/** From this `sequence` on, a size is a placeholder, such as "None", and its name isn't shown. */
const FIRST_HIDDEN_SEQUENCE = 10_000;

/** Returns "" if the size isn't shown. */
export function useProductSize(productId?: string, showsComboSize = false): string {
  return useAppSelector((state) => {
    const { size, hasChildItems } = select.product.byId(productId)(state);
    const isShown = Number(select.menu.sizeGroupSequence(size)(state)) < FIRST_HIDDEN_SEQUENCE;
    return isShown && (showsComboSize || !hasChildItems) ? select.menu.sizeGroupName(size)(state) : '';
  });
}

/** Includes the product itself. The smallest size comes first. Empty if there is only one size. */
export function useRelatedProducts(productId?: string): Partial<MenuProduct>[] {
  const product = useAppSelector(select.product.byId(productId));
  const related = useAppSelector(select.product.byRelatedId(productId));
  const sizeGroups = useAppSelector(select.menu.sizeGroups);
  return related.length > 0 ? sizeSorter([product, ...related], sizeGroups) : NO_ITEMS;
}

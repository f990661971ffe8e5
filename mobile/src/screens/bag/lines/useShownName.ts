/*
 * Builds the title of a bag line from the menu's product, with the line's own name as a fallback.
 */
import type { BagLine } from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_TO_SHOW_PRODUCT_NAME_WITH_SIZE } from '../../../config/features/bag';
import { useBogoLabel } from '../../../hooks/product/useBogoLabel';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { getItemSize } from '../../../utils/product/getItemSize';

/** A line's title: the product's name, then its count with the free pieces or, for some brands, its size. */
export function useShownName({ productId, displayName }: BagLine): string {
  const product = useAppSelector(select.product.byId(productId));
  const sizeName = useAppSelector(select.menu.sizeGroupName(product.size));
  const { total } = useBogoLabel({ productId });
  const name = product.displayName ?? displayName ?? '';

  // The count wins over the size, so a title never has both. Without a count, "Fries" with the
  // size "Large" becomes "Fries (Large)", and an empty size adds no brackets.
  if (total) return `${name} ${total}`;
  const size = product.size && isBrandIn(BRANDS_TO_SHOW_PRODUCT_NAME_WITH_SIZE) ? getItemSize(sizeName, true) : '';
  return size ? `${name} (${size})` : name;
}

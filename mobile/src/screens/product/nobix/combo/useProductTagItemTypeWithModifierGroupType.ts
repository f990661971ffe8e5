import type { FilledSlotEntry, ProductTags } from '@corvane/core';

type Options = {
  /** A combo's slot, whose entries are groups of products. */
  productGroup?: { products?: FilledSlotEntry[] };
  selectedProduct?: { productId: string } | null;
  modifierGroupTypeCollections?: readonly string[];
  tagsItemTypeCollections?: readonly string[];
  /** The combo's own tags. */
  tags?: ProductTags;
};

/** Whether a combo of one of these item types (a kids' meal) offers, in this slot, one of these group types (drinks). */
export function useProductTagItemTypeWithModifierGroupType({
  productGroup,
  selectedProduct,
  modifierGroupTypeCollections,
  tagsItemTypeCollections,
  tags,
}: Options) {
  const entries = productGroup?.products ?? [];
  const hasItemType = !!tags?.ITEM_TYPE && !!tagsItemTypeCollections?.includes(tags.ITEM_TYPE);
  const hasGroupType = entries
    .flatMap(({ products = [] }) => products)
    .some(({ metadata }) => modifierGroupTypeCollections?.includes(metadata?.MODIFIER_GROUP_TYPE ?? ''));

  return {
    totalProductInGroup: entries.length,
    isModifierItemTagsWithGroupTypeAvailable: hasItemType && hasGroupType,
    selectedProductInProductGroup: entries.filter(({ products }) =>
      products?.some(({ id }) => id === selectedProduct?.productId),
    ),
  };
}

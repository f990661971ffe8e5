import type { FilledSlotEntry, ProductTags } from '@corvane/core';

type Options = {
  /** One slot of a combo (such as the drink), whose entries are groups of products. */
  productGroup?: { products?: FilledSlotEntry[] };
  selectedProduct?: { productId: string } | null;
  modifierGroupTypeCollections?: readonly string[];
  tagsItemTypeCollections?: readonly string[];
  /** The tags of the combo. */
  tags?: ProductTags;
};

/**
 * Finds out whether a slot of a combo contains the drinks of a kids' meal, for example. This is the case if the combo
 * has one of the item types in `tagsItemTypeCollections`, and the slot has a product of a type in
 * `modifierGroupTypeCollections`. Also returns the slot's entries that contain the selected product.
 */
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

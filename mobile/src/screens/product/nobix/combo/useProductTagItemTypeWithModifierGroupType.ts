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
 * Tells whether the combo has one of the given item types (such as a kids' meal) and the slot offers one of the given
 * group types (such as drinks).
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

import type { FilledSlotEntry, ProductTags } from '@corvane/core';

type Options = {
  /** One slot of a combo. Each entry of `products` contains the sizes of one item. */
  productGroup?: { products?: FilledSlotEntry[] };
  selectedProduct?: { productId: string } | null;
  /** The product types to look for in the slot, such as drinks (`metadata.MODIFIER_GROUP_TYPE`). */
  modifierGroupTypeCollections?: readonly string[];
  /** The combo types to look for, such as a kids' meal. */
  tagsItemTypeCollections?: readonly string[];
  /** The combo's tags. `ITEM_TYPE` is the combo's type. */
  tags?: ProductTags;
};

/** For example: is the combo a kids' meal, and does this slot offer drinks? */
export function useProductTagItemTypeWithModifierGroupType({
  productGroup,
  selectedProduct,
  modifierGroupTypeCollections,
  tagsItemTypeCollections,
  tags,
}: Options) {
  const entries = productGroup?.products ?? [];
  const isWantedCombo = !!tags?.ITEM_TYPE && !!tagsItemTypeCollections?.includes(tags.ITEM_TYPE);
  const hasWantedProduct = entries
    .flatMap(({ products = [] }) => products)
    .some(({ metadata }) => modifierGroupTypeCollections?.includes(metadata?.MODIFIER_GROUP_TYPE ?? ''));

  return {
    totalProductInGroup: entries.length,
    /** For example, true for a kids' meal whose slot offers drinks. */
    isModifierItemTagsWithGroupTypeAvailable: isWantedCombo && hasWantedProduct,
    selectedProductInProductGroup: entries.filter(({ products }) =>
      products?.some(({ id }) => id === selectedProduct?.productId),
    ),
  };
}

import type { FilledSlotEntry, ProductTags } from '@corvane/core';

type Options = {
  /** One slot of a combo, such as the drink. Each entry of `products` contains the sizes of one item. */
  productGroup?: { products?: FilledSlotEntry[] };
  selectedProduct?: { productId: string } | null;
  /**
   * The product types to look for in the slot, such as drinks. A product's type is its `metadata.MODIFIER_GROUP_TYPE`.
   */
  modifierGroupTypeCollections?: readonly string[];
  /** The combo types to look for, such as kids' meals. */
  tagsItemTypeCollections?: readonly string[];
  /** The combo's tags. `ITEM_TYPE` says, for example, that the combo is a kids' meal. */
  tags?: ProductTags;
};

/**
 * Tells whether a combo's slot contains, for example, the drinks of a kids' meal. Compares the combo's type
 * (`ITEM_TYPE`) and the products' types (`MODIFIER_GROUP_TYPE`) with the given lists. Also returns the slot's entries
 * for the chosen item.
 */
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
    /** True if the given types match both the combo and a product in its slot. */
    isModifierItemTagsWithGroupTypeAvailable: isWantedCombo && hasWantedProduct,
    /** The slot's entries for the chosen item, usually one. Empty if no item is chosen. */
    selectedProductInProductGroup: entries.filter(({ products }) =>
      products?.some(({ id }) => id === selectedProduct?.productId),
    ),
  };
}

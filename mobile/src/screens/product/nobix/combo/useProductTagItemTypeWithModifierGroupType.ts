import type { FilledSlotEntry, ProductTags } from '@corvane/core';

type Options = {
  /** One slot of a combo, such as the drink. Each entry of `products` contains the sizes of one item. */
  productGroup?: { products?: FilledSlotEntry[] };
  selectedProduct?: { productId: string } | null;
  /**
   * The product types to look for in the slot, such as drinks. A product's type is its `metadata.MODIFIER_GROUP_TYPE`.
   */
  modifierGroupTypeCollections?: readonly string[];
  /** The hook checks whether the combo has one of these types, such as "kids' meal". */
  tagsItemTypeCollections?: readonly string[];
  /** The combo's tags. `ITEM_TYPE` says, for example, that the combo is a kids' meal. */
  tags?: ProductTags;
};

/**
 * Checks a combo's type and the products in one of its slots. For example: is it a kids' meal, and does the slot offer
 * drinks? Also returns the slot's entries that contain the chosen product.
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
    /**
     * True if the combo's type is in `tagsItemTypeCollections`, and a product's type is in
     * `modifierGroupTypeCollections`. Example: a kids' meal with drinks in this slot.
     */
    isModifierItemTagsWithGroupTypeAvailable: isWantedCombo && hasWantedProduct,
    /** The entries that contain the chosen product, usually one. Empty if no product is chosen. */
    selectedProductInProductGroup: entries.filter(({ products }) =>
      products?.some(({ id }) => id === selectedProduct?.productId),
    ),
  };
}

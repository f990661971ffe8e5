import type { FilledSlotEntry, ProductTags } from '@corvane/core';

type Options = {
  /** One slot of a combo, such as the drink. Each entry of `products` contains the sizes of one item. */
  productGroup?: { products?: FilledSlotEntry[] };
  selectedProduct?: { productId: string } | null;
  modifierGroupTypeCollections?: readonly string[];
  tagsItemTypeCollections?: readonly string[];
  /** The combo's tags. `ITEM_TYPE` says, for example, that the combo is a kids' meal. */
  tags?: ProductTags;
};

/**
 * Returns which entries of a combo's slot contain the selected product. Also checks, for example, whether the slot
 * offers kids' drinks.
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
    /**
     * True if the combo's item type is in `tagsItemTypeCollections`, and a product of the slot has a type from
     * `modifierGroupTypeCollections`.
     */
    isModifierItemTagsWithGroupTypeAvailable: hasItemType && hasGroupType,
    /** The entries of `productGroup.products` that contain the selected product. */
    selectedProductInProductGroup: entries.filter(({ products }) =>
      products?.some(({ id }) => id === selectedProduct?.productId),
    ),
  };
}

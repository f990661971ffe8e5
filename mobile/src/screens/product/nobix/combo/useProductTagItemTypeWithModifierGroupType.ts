import type { FilledSlotEntry, ProductTags } from '@corvane/core';

type Options = {
  /** One slot of a combo, such as the drink. Each entry of `products` contains the sizes of one item. */
  productGroup?: { products?: FilledSlotEntry[] };
  selectedProduct?: { productId: string } | null;
  /** The wanted types of the slot's products, such as drinks. */
  modifierGroupTypeCollections?: readonly string[];
  /** The wanted types of the combo, such as kids' meals. */
  tagsItemTypeCollections?: readonly string[];
  /** The combo's tags. `ITEM_TYPE` says, for example, that the combo is a kids' meal. */
  tags?: ProductTags;
};

/**
 * Finds the selected product in a combo's slot. Also checks whether combo and slot have the given types, such as kids'
 * meal and drinks.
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
     * True if the combo and the slot have the given types. For example, the combo is a kids' meal, and the slot offers
     * drinks.
     */
    isModifierItemTagsWithGroupTypeAvailable: hasItemType && hasGroupType,
    selectedProductInProductGroup: entries.filter(({ products }) =>
      products?.some(({ id }) => id === selectedProduct?.productId),
    ),
  };
}

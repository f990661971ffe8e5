import type { FilledSlotEntry, ProductTags } from '@corvane/core';

type Options = {
  /** One slot of a combo, such as the drink. Each entry of `products` contains the sizes of one item. */
  productGroup?: { products?: FilledSlotEntry[] };
  selectedProduct?: { productId: string } | null;
  /** The slot types to look for, such as drinks. A slot has the types of all its products. */
  modifierGroupTypeCollections?: readonly string[];
  /** The combo types to look for, such as kids' meals. */
  tagsItemTypeCollections?: readonly string[];
  /** The combo's tags. `ITEM_TYPE` says, for example, that the combo is a kids' meal. */
  tags?: ProductTags;
};

/** Returns a combo slot's selected product, and whether the slot and combo have the given types. Not a React hook. */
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
     * True if the combo's type is in `tagsItemTypeCollections`, and the slot's type is in
     * `modifierGroupTypeCollections`.
     */
    isModifierItemTagsWithGroupTypeAvailable: hasItemType && hasGroupType,
    selectedProductInProductGroup: entries.filter(({ products }) =>
      products?.some(({ id }) => id === selectedProduct?.productId),
    ),
  };
}

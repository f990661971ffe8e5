import {
  EComboSectionType,
  EProductKind,
  type MenuCategory,
  type MenuProduct,
  type MenuProducts,
  type SelectedModifierGroup,
} from '@corvane/core';
import { getFlatModifiers } from '../../utils/bag/lineContents';

export const SAUCE_KINDS = [EProductKind.SAUCE, EProductKind.ADD_SAUCES];
export const TOPPING_KINDS = [EProductKind.ADD_TOPPINGS];

/** Such as "BBQ, Ranch". Only includes modifiers whose product kind is in `kinds`. */
export const getProductModifiersLineByProductKind = (
  products: MenuProducts | undefined,
  kinds: readonly string[],
  selection?: readonly SelectedModifierGroup[],
): string =>
  getFlatModifiers(selection)
    .flatMap(({ productId, quantity }) => (quantity > 0 ? (products?.[productId] ?? []) : []))
    .filter(({ productKind = '' }) => kinds.includes(productKind))
    .map(({ displayName = '' }) => displayName)
    .sort((a, b) => a.localeCompare(b))
    .join(', ');

function findListing(wantedIds: readonly string[], categories: readonly MenuCategory[]) {
  for (const { categoryName, products = [], subcategories } of categories) {
    const listed = [...products, ...(subcategories ?? []).flatMap((subcategory) => subcategory.products ?? [])].find(
      ({ id }) => wantedIds.includes(id),
    );
    if (listed) return { ...listed, categoryName };
  }
  return undefined;
}

const findCategoryName = ({ id, categoryIds }: MenuProduct, categories: readonly MenuCategory[]) =>
  categories.find(({ categoryId }) => categoryIds?.includes(categoryId))?.categoryName ??
  categories
    .flatMap(({ subcategories = [] }) => subcategories)
    .find(({ products }) => products?.some((listed) => listed.id === id))?.name;

type Line = {
  productId: string;
  childIds?: readonly string[];
  modifierGroups?: readonly SelectedModifierGroup[];
  listName?: string;
};
type Menu = { categories?: readonly MenuCategory[]; products?: MenuProducts };

/** `item_category2` is a combo's side, and `item_category3` its drink. */
export function getCategoryAndProductProperties(
  { productId, childIds = [], modifierGroups, listName = '' }: Line,
  { categories = [], products }: Menu,
) {
  const product = products?.[productId];
  // A category may list only one of the sizes, which are products of their own.
  const listing = findListing([productId, ...(product?.relatedProducts ?? [])], categories);

  const childInSlot = (slotName: EComboSectionType) => {
    const child = childIds
      .map((id) => products?.[id])
      .find((candidate, position) => candidate && product?.childProducts?.[position]?.displayName === slotName);
    const category = child && findCategoryName(child, categories);
    return { name: child?.displayName ?? '', size: child?.size ?? '', category: category ?? '' };
  };
  const side = childInSlot(EComboSectionType.SIDE);
  const drink = childInSlot(EComboSectionType.DRINK);

  return {
    item_category: listing?.categoryName ?? '',
    item_name: listing?.displayName ?? '',
    item_id: listing?.id ?? '',
    item_variant: (listing && product?.size) ?? '',
    item_category2: side.name,
    item_category2_size: side.size,
    item_category2_category: side.category,
    item_category3: drink.name,
    item_category3_size: drink.size,
    item_category3_category: drink.category,
    item_category4: getProductModifiersLineByProductKind(products, SAUCE_KINDS, modifierGroups),
    item_category5: getProductModifiersLineByProductKind(products, TOPPING_KINDS, modifierGroups),
    item_list_name: listName,
  };
}

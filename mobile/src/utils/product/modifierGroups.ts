import {
  type AnyModifierGroup,
  type FilledModifierGroup,
  type FilledModifierItem,
  fillModifiers,
  type MenuProduct,
  type MenuProducts,
  type ModifierItem,
  type ProductGroups,
  type SelectedModifierGroup,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';

const EMPTY_PRODUCT: MenuProduct = { id: '', displayName: '', nutritionData: { calories: '0' } };

function fillItem(item: ModifierItem, products?: MenuProducts, productGroups?: ProductGroups): FilledModifierItem[] {
  const product = products?.[item.modifierProductId] ?? (isBrandIn(BRAND_IDS.Nobix) ? EMPTY_PRODUCT : undefined);
  if (!product) return [];
  return [
    {
      displayName: product.displayName,
      calories: product.nutritionData?.calories,
      isAvailable: product.isAvailable,
      heatIndex: product.heatIndex,
      heatIndexName: product.heatIndexName,
      withoutAnything: product.withoutAnything,
      optionProducts: product.optionProducts,
      relatedProducts: product.relatedProducts,
      relatedItems: product.relatedItems,
      defaultPrice: item.price,
      modifiers: product.modifiers && fillModifiers(product, products, productGroups),
      ...item,
    },
  ];
}

/** Unlike the core's `fillModifiers`, this fills the modifiers' own groups too, and drops what left the menu. */
export const fillModifiersWithModifiers = (
  product: Pick<MenuProduct, 'modifiers'> | undefined,
  products?: MenuProducts,
  productGroups?: ProductGroups,
): FilledModifierGroup[] =>
  (product?.modifiers ?? [])
    .map((group) => ({
      ...group,
      displayName: productGroups?.[group.productGroupId]?.name ?? '',
      modifierItems: (group.modifierItems ?? []).flatMap((item) => fillItem(item, products, productGroups)),
    }))
    .filter(({ modifierItems }) => modifierItems.length > 0);

/** Drops the choices of quantity 0, except a default taken out of a group of several: that one records its removal. */
export const filterSelectedModifiers = (
  selection: readonly SelectedModifierGroup[] = [],
  groups: readonly AnyModifierGroup[] = [],
): SelectedModifierGroup[] =>
  selection.map((selected) => {
    const group = groups.find(({ productGroupId }) => productGroupId === selected.productId);
    const modifiers = (selected.modifiers ?? []).flatMap((modifier) => {
      const item = group?.modifierItems?.find(({ modifierProductId }) => modifierProductId === modifier.productId);
      const isRemovedDefault = !!item?.defaultQuantity && group?.maxQuantity !== 1;
      if (!(modifier.quantity > 0 || isRemovedDefault)) return [];
      if (!modifier.modifierGroups) return modifier;
      const ownGroups = item?.modifiers?.length ? item.modifiers : groups;
      return { ...modifier, modifierGroups: filterSelectedModifiers(modifier.modifierGroups, ownGroups) };
    });
    return { ...selected, modifiers };
  });

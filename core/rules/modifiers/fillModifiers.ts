import type { MenuProduct, MenuProducts, ModifierGroup, ModifierItem, ProductGroups } from '../../domain/records/menu';
import { isEmptyRecord } from '../values/isRecord';

type FromProduct = Pick<
  MenuProduct,
  | 'displayName'
  | 'isAvailable'
  | 'heatIndex'
  | 'heatIndexName'
  | 'withoutAnything'
  | 'relatedItems'
  | 'optionProducts'
  | 'tags'
>;

/** A modifier item with what its own product says about it. */
export type FilledModifierItem = Omit<ModifierItem, 'modifiers' | 'modifierItems'> &
  FromProduct & {
    defaultPrice?: number;
    calories?: string;
    sizeGroupId?: string;
    relatedProducts?: string[];
    modifierItems?: FilledModifierItem[];
    modifiers?: AnyModifierGroup[];
  };

/** A group as the menu sends it, or a filled one. */
export type AnyModifierGroup = Omit<ModifierGroup, 'modifierItems'> & {
  displayName?: string;
  modifierItems?: FilledModifierItem[];
};

export type FilledModifierGroup = AnyModifierGroup & { displayName: string; modifierItems: FilledModifierItem[] };

function fillItem(item: ModifierItem, product?: MenuProduct): FilledModifierItem {
  if (!product) return { displayName: '', calories: '0', defaultPrice: item.price, ...item };
  const { relatedItems, optionProducts, tags } = product;
  return {
    displayName: product.displayName,
    calories: product.nutritionData?.calories,
    isAvailable: product.isAvailable,
    heatIndex: product.heatIndex,
    heatIndexName: product.heatIndexName,
    withoutAnything: product.withoutAnything,
    sizeGroupId: product.size,
    ...(!isEmptyRecord(relatedItems) && { relatedItems }),
    ...(!isEmptyRecord(optionProducts) && { optionProducts }),
    ...(!isEmptyRecord(tags) && { tags }),
    defaultPrice: item.price,
    ...item,
  };
}

export function fillModifiers(
  product: Pick<MenuProduct, 'modifiers'> | undefined,
  products?: MenuProducts,
  productGroups?: ProductGroups,
): FilledModifierGroup[] {
  return (product?.modifiers ?? []).map((group) => ({
    ...group,
    displayName: productGroups?.[group.productGroupId]?.name ?? '',
    modifierItems: (group.modifierItems ?? []).map((item) => fillItem(item, products?.[item.modifierProductId])),
  }));
}

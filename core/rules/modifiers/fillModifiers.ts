import type { MenuProduct, MenuProducts, ModifierGroup, ModifierItem, ProductGroups } from '../../domain/records/menu';
import { isEmptyRecord } from '../values/isRecord';
import { modifierPrice } from './modifierPrice';

type FromProduct = Pick<
  MenuProduct,
  | 'displayName'
  | 'isAvailable'
  | 'heatIndex'
  | 'heatIndexName'
  | 'withoutAnything'
  | 'relatedItems'
  | 'optionProducts'
  | 'relatedProducts'
  | 'tags'
>;

/** Completed with details from the menu, such as the name. */
export type FilledModifierItem = Omit<ModifierItem, 'modifiers' | 'modifierItems'> &
  FromProduct & {
    defaultPrice?: number;
    calories?: string;
    sizeGroupId?: string;
    /** The amounts of this ingredient, such as "extra". They have prices, but no names. */
    modifierItems?: FilledModifierItem[];
    modifiers?: AnyModifierGroup[];
  };

/** With or without the details that `fillModifiers` adds. */
export type AnyModifierGroup = Omit<ModifierGroup, 'modifierItems'> & {
  displayName?: string;
  modifierItems?: FilledModifierItem[];
};

/** With the details that `fillModifiers` adds. */
export type FilledModifierGroup = AnyModifierGroup & { displayName: string; modifierItems: FilledModifierItem[] };

const MISSING: MenuProduct = { id: '', displayName: '', nutritionData: { calories: '0' } };

function fillItem(item: ModifierItem, products?: MenuProducts): FilledModifierItem {
  const { relatedItems, optionProducts, relatedProducts, tags, ...product } =
    products?.[item.modifierProductId] ?? MISSING;
  const levels = item.modifierItems?.map((level) => ({
    ...level,
    price: modifierPrice(level, products),
    isAvailable: products?.[level.modifierProductId]?.isAvailable,
  }));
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
    ...(relatedProducts?.length && { relatedProducts }),
    ...(!isEmptyRecord(tags) && { tags }),
    defaultPrice: modifierPrice(item, products),
    ...item,
    ...(levels && { modifierItems: levels }),
  };
}

/** An amount of an ingredient, such as "extra bacon", has no `defaultPrice`, only a `price`. */
export const priceOfItem = ({ defaultPrice, price }: Pick<FilledModifierItem, 'defaultPrice' | 'price'>) =>
  defaultPrice ?? price;

/** Adds names, prices and other details from the menu. */
export function fillModifiers(
  product: Pick<MenuProduct, 'modifiers'> | undefined,
  products?: MenuProducts,
  productGroups?: ProductGroups,
): FilledModifierGroup[] {
  return (product?.modifiers ?? []).map((group) => ({
    ...group,
    displayName: productGroups?.[group.productGroupId]?.name ?? '',
    modifierItems: (group.modifierItems ?? []).map((item) => fillItem(item, products)),
  }));
}

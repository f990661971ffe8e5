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

/** A modifier item, completed with details from the menu, such as the name. */
export type FilledModifierItem = Omit<ModifierItem, 'modifiers' | 'modifierItems'> &
  FromProduct & {
    defaultPrice?: number;
    calories?: string;
    sizeGroupId?: string;
    /**
     * The amounts of this ingredient that the customer can choose, such as "extra". `fillModifiers` adds their prices
     * and availability, but not their names.
     */
    modifierItems?: FilledModifierItem[];
    modifiers?: AnyModifierGroup[];
  };

/** A modifier group, with or without the details that `fillModifiers` adds. */
export type AnyModifierGroup = Omit<ModifierGroup, 'modifierItems'> & {
  displayName?: string;
  modifierItems?: FilledModifierItem[];
};

/** A modifier group, with the details that `fillModifiers` has added from the menu. */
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

/** Returns the item's price. An intensity, such as "extra bacon", has no `defaultPrice`, only a `price`. */
export const priceOfItem = ({ defaultPrice, price }: Pick<FilledModifierItem, 'defaultPrice' | 'price'>) =>
  defaultPrice ?? price;

/** Returns the product's modifier groups, completed with names, prices and other details from the menu. */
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

import type { MenuProducts, NutritionData, ProductGroups } from '../../domain/records/menu';
import { keyedBy } from '../values/lists';
import type { AnyModifierGroup, FilledModifierItem } from './fillModifiers';

/** `groupFreeQuantity` tells how many units of the whole group are free of charge. */
export type CollectedModifierItem = FilledModifierItem & { groupFreeQuantity: number };
/** One amount of an ingredient, such as "extra onions", which has its own id on the menu. */
export type IntensityItem = CollectedModifierItem & { nutritionData?: NutritionData };
export type ModifiersCollection = ReturnType<typeof createModifiersCollection>;

/** True for a fixed part of the product, which the customer can neither add nor remove. */
export const isBaseModifier = ({
  defaultQuantity = 0,
  minQuantity = 0,
  maxQuantity = Infinity,
}: FilledModifierItem): boolean => defaultQuantity === minQuantity && minQuantity === maxQuantity;

/** Can be false although the dish contains the item, because the menu sends the quantity 0 for some items. */
export const isPredefinedModifier = (item: FilledModifierItem): boolean => (item.defaultQuantity ?? 0) > 0;

/** True if the dish's default selection contains the item. */
export const isChosenByDefault = (item: FilledModifierItem): boolean =>
  // The selection doesn't list an ingredient such as onions until the customer changes its amount.
  isPredefinedModifier(item) && !item.modifierItems?.length;

/** Despite the name, true for one amount of an ingredient, such as "extra onions". */
export const isGroupItem = (item: FilledModifierItem): boolean => !!item.actionCodes;

export const createAllItemsCollection = (groups: readonly AnyModifierGroup[] = []): CollectedModifierItem[] =>
  groups.flatMap(({ freeQuantity, modifierItems = [] }) =>
    modifierItems.map((item) => ({ groupFreeQuantity: freeQuantity ?? 0, ...item })),
  );

export const getBaseAndEditableModifiers = <Item extends FilledModifierItem>(items: readonly Item[] = []) => ({
  base: items.filter(isBaseModifier),
  editable: items.filter((item) => !isBaseModifier(item)),
});

export const getBaseModifiersCollection = (groups?: readonly AnyModifierGroup[]) =>
  keyedBy(createAllItemsCollection(groups).filter(isBaseModifier), (item) => item.modifierProductId);

const intensitiesOf = (item: CollectedModifierItem, productGroups: ProductGroups, products?: MenuProducts) =>
  (item.modifierItems ?? []).map(
    (level): IntensityItem => ({
      displayName: productGroups[item.modifierProductId]?.name,
      groupFreeQuantity: item.groupFreeQuantity,
      nutritionData: products?.[level.modifierProductId]?.nutritionData,
      ...level,
    }),
  );

/** Each modifier is either in `base` or in `editable`. It can also be in other lists, such as `predefined`. */
export function createModifiersCollection(
  groups: readonly AnyModifierGroup[] = [],
  /** Contains the names of ingredients, such as "Onions" for the item "extra onions". */
  itemGroups?: ProductGroups,
  products?: MenuProducts,
) {
  const all = createAllItemsCollection(groups);
  const { base, editable } = getBaseAndEditableModifiers(all);
  return {
    groups,
    all,
    base,
    editable,
    predefined: editable.filter(isPredefinedModifier),
    /** The amounts of ingredients, such as "extra onions". Empty if `itemGroups` is missing. */
    intensityEditable: itemGroups ? all.flatMap((item) => intensitiesOf(item, itemGroups, products)) : [],
    products,
  };
}

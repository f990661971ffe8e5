import type { MenuProducts, NutritionData, ProductGroups } from '../../domain/records/menu';
import { keyedBy } from '../values/lists';
import type { AnyModifierGroup, FilledModifierItem } from './fillModifiers';

/**
 * A modifier item in a list that collects the items of several groups. `groupFreeQuantity` tells how many units of its
 * whole group are free of charge.
 */
export type CollectedModifierItem = FilledModifierItem & { groupFreeQuantity: number };
/**
 * One amount (intensity) of an ingredient, such as "extra onions". On the menu, each amount is a modifier item with its
 * own id.
 */
export type IntensityItem = CollectedModifierItem & { nutritionData?: NutritionData };
/** A dish's modifiers, sorted into lists such as `base` (fixed parts) and `editable` (all others). */
export type ModifiersCollection = ReturnType<typeof createModifiersCollection>;

/** True for a fixed part of the product, which the customer can neither add nor remove. */
export const isBaseModifier = ({
  defaultQuantity = 0,
  minQuantity = 0,
  maxQuantity = Infinity,
}: FilledModifierItem): boolean => defaultQuantity === minQuantity && minQuantity === maxQuantity;

/**
 * True if the item's default quantity is above 0. Can be false although the dish contains the item, because the menu
 * sends 0 for some items.
 */
export const isPredefinedModifier = (item: FilledModifierItem): boolean => (item.defaultQuantity ?? 0) > 0;

/** True if the dish's default selection contains the item. */
export const isChosenByDefault = (item: FilledModifierItem): boolean =>
  // Exclude ingredients with selectable amounts, such as onions. The dish contains them, but the selection doesn't list
  // them until the customer changes the amount.
  isPredefinedModifier(item) && !item.modifierItems?.length;

/**
 * True for an amount of an ingredient, such as "extra onions". "Group" stands for all amounts of this ingredient, not
 * for a modifier group.
 */
export const isGroupItem = (item: FilledModifierItem): boolean => !!item.actionCodes;

/** Returns the items of all groups in one list. */
export const createAllItemsCollection = (groups: readonly AnyModifierGroup[] = []): CollectedModifierItem[] =>
  groups.flatMap(({ freeQuantity, modifierItems = [] }) =>
    modifierItems.map((item) => ({ groupFreeQuantity: freeQuantity ?? 0, ...item })),
  );

/** Splits the items into fixed parts of the dish (`base`) and items that the customer can change (`editable`). */
export const getBaseAndEditableModifiers = <Item extends FilledModifierItem>(items: readonly Item[] = []) => ({
  base: items.filter(isBaseModifier),
  editable: items.filter((item) => !isBaseModifier(item)),
});

/**
 * Returns a record of the dish's fixed parts, which the customer can't remove. The keys are the parts' own product ids.
 */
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

/**
 * Sorts a dish's modifiers into lists. Each modifier is either in `base` (fixed parts) or in `editable`. It can also be
 * in other lists, such as `predefined`.
 */
export function createModifiersCollection(
  groups: readonly AnyModifierGroup[] = [],
  /**
   * The menu's `itemGroups`, with the names of ingredients. For example, the item for extra onions gets the name
   * "Onions" from here.
   */
  itemGroups?: ProductGroups,
  products?: MenuProducts,
) {
  const all = createAllItemsCollection(groups);
  const { base, editable } = getBaseAndEditableModifiers(all);
  return {
    groups,
    all,
    /** The fixed parts of the dish, which the customer can't remove. */
    base,
    editable,
    predefined: editable.filter(isPredefinedModifier),
    /**
     * The amounts that customers can choose for the dish's ingredients, such as "extra onions". Empty if `itemGroups`
     * is missing.
     */
    intensityEditable: itemGroups ? all.flatMap((item) => intensitiesOf(item, itemGroups, products)) : [],
    products,
  };
}

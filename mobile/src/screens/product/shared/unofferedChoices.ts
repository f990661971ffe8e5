import {
  ActionCodes,
  type AnyModifierGroup,
  type FilledChildSlot,
  type FilledModifierItem,
  type MenuProducts,
  type SelectionWithGroups,
} from '@corvane/core';
import type { ComboSlotChoice } from '../../../hooks/product/useChildProducts';
import { t } from '../../../locales/t';
import { getFlatModifiers } from '../../../utils/bag/lineContents';
import { UNAVAILABLE_MARK } from '../../../utils/product/availability';
import { placeInSlots, slotEntryFor } from '../../../utils/product/itemsInSlots';
import { getNameWithIntensity, joinTitles } from '../../../utils/product/modifierTexts';
import { includedItemsOf } from '../../../utils/product/recipe';
import { isRemovalModifier } from '../../../utils/product/selectionAvailability';

// The app remembers choices that the selected restaurant doesn't offer, but leaves them out of the order.

type Groups = readonly AnyModifierGroup[];

const withLevels = (item: FilledModifierItem) => [item, ...(item.modifierItems ?? [])];

const itemsIn = (groups: Groups) => groups.flatMap(({ modifierItems = [] }) => modifierItems);

/** Ignores removals, such as "No Onions". */
export function findUnofferedChoices(
  { selection, offeredGroups = [] }: SelectionWithGroups,
  currentGroups: Groups,
  products: MenuProducts,
): string[] {
  const currentItems = itemsIn(currentGroups);
  const currentIds = new Set(currentItems.flatMap(withLevels).map(({ modifierProductId }) => modifierProductId));
  const itemsChosenFrom = itemsIn(offeredGroups).flatMap(withLevels);

  return getFlatModifiers(selection).flatMap(({ productId, quantity }) => {
    const item = itemsChosenFrom.find(({ modifierProductId }) => modifierProductId === productId);
    const isAddition = quantity > (item?.defaultQuantity ?? 0) && !isRemovalModifier(productId, products);
    const displayName = products[productId]?.displayName ?? item?.displayName;
    if (!isAddition || !displayName || currentIds.has(productId)) return [];
    const hasSameName = (other: FilledModifierItem) => other.displayName === displayName;
    if (!currentItems.some(hasSameName)) return displayName;
    // Don't return "Add Bacon" if this restaurant's dish comes with bacon anyway.
    const isIncluded = includedItemsOf(currentGroups).some((other) => other.isAvailable && hasSameName(other));
    if (isIncluded && item?.actionCodes?.[0] === ActionCodes.ADD) return [];
    // If the restaurant offers "Bacon" but not "Extra Bacon", return the full name.
    return item?.actionCodes ? getNameWithIntensity({ ...item, displayName }) : [];
  });
}

export function findUnofferedComboChoices(
  choices: readonly ComboSlotChoice[],
  slots: readonly FilledChildSlot[],
  products: MenuProducts,
): string[] {
  if (slots.length === 0) return [];
  const placed = [...placeInSlots(choices, slots)];
  return choices.flatMap((choice) => {
    const { item, offeredGroups, position } = choice;
    const [slot] = placed.find(([, other]) => other === choice) ?? [];
    const entry = item && slot !== undefined && slotEntryFor(item, slots[slot]);
    if (entry)
      return findUnofferedChoices(
        { selection: item.modifierGroups ?? [], offeredGroups },
        entry.modifiers ?? [],
        products,
      );
    const isReplaced = placed.some(([, other]) => other.position === position);
    return (item && !isReplaced && products[item.productId]?.displayName) || [];
  });
}

/** `UNAVAILABLE_MARK` tells `Subtitles` to cross these names out. */
export const withUnofferedChoices = (text: string, names: readonly string[]): string =>
  joinTitles([text, ...names.map((name) => name + UNAVAILABLE_MARK)]);

/** For example, returns "Bacon: Unavailable". */
export const unofferedChoicesNote = (names: readonly string[]): string | undefined =>
  names.length > 0 ? `${joinTitles(names)}: ${t('bagChanges.notAvailable')}` : undefined;

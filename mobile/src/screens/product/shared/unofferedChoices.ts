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

// The functions below are for choices that the selected restaurant doesn't offer. The app remembers such choices, but
// leaves them out of the order.

type Groups = readonly AnyModifierGroup[];

const withLevels = (item: FilledModifierItem) => [item, ...(item.modifierItems ?? [])];

const itemsIn = (groups: Groups) => groups.flatMap(({ modifierItems = [] }) => modifierItems);

/**
 * Returns the names of the modifiers that the customer has added, but that this restaurant doesn't offer for the dish.
 */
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
    // If the restaurant offers "Bacon" but not "Extra Bacon", return the full name. Other choices count as offered,
    // because an offered item has the same name.
    return item?.actionCodes ? getNameWithIntensity({ ...item, displayName }) : [];
  });
}

/** Returns the names of the combo's chosen items and modifiers that this restaurant doesn't offer. */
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

/**
 * Appends choices that the restaurant doesn't offer (`names`) to `text`. `UNAVAILABLE_MARK` tells `Subtitles` to cross
 * these names out.
 */
export const withUnofferedChoices = (text: string, names: readonly string[]): string =>
  joinTitles([text, ...names.map((name) => name + UNAVAILABLE_MARK)]);

/**
 * Returns Nobix's note about choices that the restaurant doesn't offer, such as "Bacon: Unavailable". `undefined` if
 * `names` is empty.
 */
export const unofferedChoicesNote = (names: readonly string[]): string | undefined =>
  names.length > 0 ? `${joinTitles(names)}: ${t('bagChanges.notAvailable')}` : undefined;

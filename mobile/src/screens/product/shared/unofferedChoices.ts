import type {
  AnyModifierGroup,
  ChildLine,
  FilledChildSlot,
  FilledModifierItem,
  MenuProducts,
  ModifierChoice,
} from '@corvane/core';
import { t } from '../../../locales/t';
import { getFlatModifiers } from '../../../utils/bag/lineContents';
import { UNAVAILABLE_MARK } from '../../../utils/product/availability';
import { placeInSlots, slotEntryFor } from '../../../utils/product/itemsInSlots';
import { getNameWithIntensity, joinTitles } from '../../../utils/product/modifierTexts';
import { isRemovalModifier } from '../../../utils/product/selectionAvailability';

// If the customer selects another restaurant that doesn't offer a chosen topping or item, the app keeps the choice, but
// doesn't order it. The functions in this file find such choices, so that the page can name them.

type Groups = readonly AnyModifierGroup[];

const withLevels = (item: FilledModifierItem) => [item, ...(item.modifierItems ?? [])];

const itemsIn = (groups: Groups) => groups.flatMap(({ modifierItems = [] }) => modifierItems);

/**
 * Returns the names of the chosen modifiers that the dish doesn't offer at this restaurant. Leaves out modifiers that
 * came with the dish by default.
 */
export function findUnofferedChoices(
  { selection, offeredGroups = [] }: ModifierChoice,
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
    if (!currentItems.some((other) => other.displayName === displayName)) return displayName;
    // The dish still offers the item, but not in the chosen amount. So name the amount, too, such as "Extra Bacon".
    return item?.actionCodes ? getNameWithIntensity({ ...item, displayName }) : [];
  });
}

type Choice = { position: number; item: ChildLine | null; from?: Groups };

/**
 * Returns the names of the chosen items that the combo doesn't offer at this restaurant. For the other items, returns
 * the names of their unoffered modifiers. Leaves out an item if the customer has already replaced it.
 */
export function findUnofferedComboChoices(
  choices: readonly Choice[],
  slots: readonly FilledChildSlot[],
  products: MenuProducts,
): string[] {
  if (slots.length === 0) return [];
  const placed = [...placeInSlots(choices, slots)];
  return choices.flatMap((choice) => {
    const { item, from, position } = choice;
    const [slot] = placed.find(([, other]) => other === choice) ?? [];
    const entry = item && slot !== undefined && slotEntryFor(item, slots[slot]);
    if (entry)
      return findUnofferedChoices(
        { selection: item.modifierGroups ?? [], offeredGroups: from },
        entry.modifiers ?? [],
        products,
      );
    const isReplaced = placed.some(([, other]) => other.position === position);
    return (item && !isReplaced && products[item.productId]?.displayName) || [];
  });
}

/** Appends the names of unoffered choices to a text for `Subtitles`, which strikes them through. */
export const withUnofferedChoices = (text: string, names: readonly string[]): string =>
  joinTitles([text, ...names.map((name) => name + UNAVAILABLE_MARK)]);

/**
 * Returns a note that names the unoffered choices, such as "Bacon: Unavailable", for the pages of Nobix. `undefined` if
 * there are none.
 */
export const unofferedChoicesNote = (names: readonly string[]): string | undefined =>
  names.length > 0 ? `${joinTitles(names)}: ${t('bagChanges.notAvailable')}` : undefined;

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
import { entryFor, placeInSlots } from '../../../utils/product/itemsInSlots';
import { intensityTitle, joinTitles } from '../../../utils/product/modifierTexts';
import { isRefusal } from '../../../utils/product/selectionAvailability';

// A choice stays where the restaurant has no such thing for the dish or the combo, but is not ordered there. So the page names it.

type Groups = readonly AnyModifierGroup[];

const withLevels = (item: FilledModifierItem) => [item, ...(item.modifierItems ?? [])];

const itemsIn = (groups: Groups) => groups.flatMap(({ modifierItems = [] }) => modifierItems);

/** What came with the dish where it was chosen isn't missed. */
export function leftOutOfDish(
  { selection, offeredGroups = [] }: ModifierChoice,
  groups: Groups,
  products: MenuProducts,
): string[] {
  const offered = itemsIn(groups);
  const offeredIds = new Set(offered.flatMap(withLevels).map(({ modifierProductId }) => modifierProductId));

  return getFlatModifiers(selection).flatMap(({ productId, quantity }) => {
    const item = itemsIn(offeredGroups)
      .flatMap(withLevels)
      .find(({ modifierProductId }) => modifierProductId === productId);
    const isMissed = quantity > (item?.defaultQuantity ?? 0) && !isRefusal(productId, products);
    const displayName = products[productId]?.displayName ?? item?.displayName;
    if (!isMissed || !displayName || offeredIds.has(productId)) return [];
    // Where bacon can be had, but no extra bacon, only that is missed.
    if (!offered.some((other) => other.displayName === displayName)) return displayName;
    return item?.actionCodes ? intensityTitle({ ...item, displayName }) : [];
  });
}

type Choice = { position: number; item: ChildLine | null; from?: Groups };

/** The same for a combo's items. One that was replaced since isn't missed. */
export function leftOutOfCombo(
  choices: readonly Choice[],
  slots: readonly FilledChildSlot[],
  products: MenuProducts,
): string[] {
  if (slots.length === 0) return [];
  const placed = [...placeInSlots(choices, slots)];
  return choices.flatMap((choice) => {
    const { item, from, position } = choice;
    const [slot] = placed.find(([, other]) => other === choice) ?? [];
    const entry = item && slot !== undefined && entryFor(item, slots[slot]);
    if (entry)
      return leftOutOfDish(
        { selection: item.modifierGroups ?? [], offeredGroups: from },
        entry.modifiers ?? [],
        products,
      );
    const isReplaced = placed.some(([, other]) => other.position === position);
    return (item && !isReplaced && products[item.productId]?.displayName) || [];
  });
}

/** The text of a page's subtitle with these behind, as those that have run out. */
export const withLeftOut = (text: string, names: readonly string[]): string =>
  joinTitles([text, ...names.map((name) => name + UNAVAILABLE_MARK)]);

/** The same as a note of its own, for Nobix' pages. */
export const leftOutNote = (names: readonly string[]): string | undefined =>
  names.length > 0 ? `${joinTitles(names)}: ${t('bagChanges.notAvailable')}` : undefined;

import {
  type AnyModifierGroup,
  EModifierGroupType,
  type FilledModifierItem,
  filterModifierItemsSoSAware,
  type SauceVariant,
  type SelectedModifier,
  type SelectedModifierGroup,
  sauceVariantOf,
} from '@corvane/core';
import { chosenModifiersOf, filterModifiers, withOnlyChoice } from './changeSelection';

// The menu lists a sauce up to three times: regular, on the side and extra. Under a group of sauces, the checkboxes "on
// the side" and "extra" switch between these variants:
// - The checkboxes have no state of their own. A box is checked if the customer has chosen a sauce of this variant.
// - A removed sauce stays in the selection with quantity 0. If it was on the side, that box stays checked, so that the
//   next sauce is on the side, too.
// - The box "extra" doesn't stay checked, because extra sauce costs money.

type Selection = SelectedModifierGroup[];

const itemOf = (group: AnyModifierGroup, id?: string) =>
  group.modifierItems?.find(({ modifierProductId }) => modifierProductId === id);

const otherVariantOf = (group: AnyModifierGroup, sauceId: string, wanted: SauceVariant) =>
  itemOf(group, itemOf(group, sauceId)?.relatedItems?.[wanted]);

function isVariant(group: AnyModifierGroup, sauceId: string, variant: SauceVariant): boolean {
  const item = itemOf(group, sauceId);
  return !!item && sauceVariantOf(item, group.modifierGroupType) === variant;
}

/**
 * Returns the sauces that decide which of the two checkboxes are checked. These are the chosen sauces. If none is
 * chosen, it is the last sauce in the selection, but only if that one was on the side.
 */
function saucesInBoxes(group: AnyModifierGroup, selection: Selection): SelectedModifier[] {
  const isSauce = ({ productId }: SelectedModifier) => !itemOf(group, productId)?.withoutAnything;
  const chosen = chosenModifiersOf(selection, group.productGroupId);
  if (chosen.some(isSauce)) return chosen;

  const entries = selection.find(({ productId }) => productId === group.productGroupId)?.modifiers;
  const last = entries?.findLast(isSauce);
  // Keep "on the side" checked only if the sauce also has a regular variant. Unchecking the box switches to this
  // variant, and would do nothing without it.
  const isOnSide = last && isVariant(group, last.productId, 'onSide') && otherVariantOf(group, last.productId, 'reg');
  return isOnSide ? [last] : chosen;
}

/** True if the group's checkbox for this variant ("on the side" or "extra") is checked. */
export const isVariantChosen = (group: AnyModifierGroup, selection: Selection, variant: SauceVariant): boolean =>
  group.modifierGroupType === EModifierGroupType.SAUCES &&
  saucesInBoxes(group, selection).some(({ productId }) => isVariant(group, productId, variant));

/**
 * Returns the group without the items that the customer can't change. In a group of sauces, only one variant of each
 * sauce is left: regular, on the side or extra, as the checkboxes say.
 */
export const offeredGroupOf = (group: AnyModifierGroup, selection: Selection) =>
  filterModifierItemsSoSAware(group, {
    isOnTheSide: isVariantChosen(group, selection, 'onSide'),
    isExtra: isVariantChosen(group, selection, 'extra'),
    keepsUnavailable: true,
  });

/**
 * Like `offeredGroupOf`, but for lists that don't show the two checkboxes, such as a bundle's. There, a removed sauce
 * doesn't keep "on the side" checked, because the customer couldn't uncheck it.
 */
export const offeredGroupWithoutBoxes = (group: AnyModifierGroup, selection: Selection) =>
  offeredGroupOf(
    group,
    filterModifiers(selection, ({ quantity }) => quantity > 0),
  );

/**
 * Returns what a press on the checkbox of this variant changes: each `sauce`, and the item that replaces it (`next`).
 */
export function sauceSwapsFor(group: AnyModifierGroup, selection: Selection, variant: SauceVariant) {
  const wanted = isVariantChosen(group, selection, variant) ? 'reg' : variant;

  return saucesInBoxes(group, selection).flatMap((sauce) => {
    const next = otherVariantOf(group, sauce.productId, wanted);
    return next ? { sauce, next } : [];
  });
}

/** The item that adds the price of extra sauce to the dish, and the id of the item's group. */
export type ExtraSauce = { groupId: string; item: FilledModifierItem };

/** Returns the item that adds the price of extra sauce to the dish, or `undefined` if the dish has no such item. */
export function extraSauceOf(groups: readonly AnyModifierGroup[]): ExtraSauce | undefined {
  const group = groups.find(({ modifierGroupType }) => modifierGroupType === EModifierGroupType.EXTRASAUCE);
  const item = group?.modifierItems?.[0];
  return group && item && { groupId: group.productGroupId, item };
}

/**
 * If the customer has chosen the "extra" variant of a sauce, adds the item with the price of extra sauce. Otherwise,
 * removes this item.
 */
export function withExtraSauce(selection: Selection, groups: readonly AnyModifierGroup[]): Selection {
  const extraSauce = extraSauceOf(groups);
  if (!extraSauce) return selection;
  const isWanted = groups.some((group) => isVariantChosen(group, selection, 'extra'));
  return withOnlyChoice(selection, extraSauce.groupId, isWanted ? extraSauce.item : undefined);
}

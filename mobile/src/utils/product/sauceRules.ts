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

// The menu lists a sauce three times: regular, on the side and extra. The two checkboxes under a sauce group, "on the
// side" and "extra", have no state of their own. A box is checked if one of the group's chosen sauces is of its kind.
// Removed sauces stay in the selection with quantity 0. So while no sauce is chosen, the last one in the selection
// tells whether the next one is wanted on the side. Extra sauce costs money, so the customer has to choose it again.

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
 * Returns the sauces that decide which of the two boxes are checked: the chosen sauces. If none is chosen, returns the
 * last sauce in the selection if it was on the side.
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
 * Returns the group with one variant of each sauce: regular, on the side or extra, depending on the checkboxes "Sauce
 * on the side" and "Extra Sauce".
 */
export const offeredItemsOf = (group: AnyModifierGroup, selection: Selection) =>
  filterModifierItemsSoSAware(group, {
    isOnTheSide: isVariantChosen(group, selection, 'onSide'),
    isExtra: isVariantChosen(group, selection, 'extra'),
    keepsUnavailable: true,
  });

/**
 * Like `offeredItemsOf`, but for lists that don't show the two checkboxes, such as a bundle's. There, a removed sauce
 * doesn't keep "on the side" checked, because the customer couldn't uncheck it.
 */
export const offeredWithoutBoxes = (group: AnyModifierGroup, selection: Selection) =>
  offeredItemsOf(
    group,
    filterModifiers(selection, ({ quantity }) => quantity > 0),
  );

/** Returns the sauces that a press on a checkbox exchanges, each with the variant that replaces it. */
export function sauceSwapsFor(group: AnyModifierGroup, selection: Selection, variant: SauceVariant) {
  const wanted = isVariantChosen(group, selection, variant) ? 'reg' : variant;

  return saucesInBoxes(group, selection).flatMap((sauce) => {
    const next = otherVariantOf(group, sauce.productId, wanted);
    return next ? { sauce, next } : [];
  });
}

/** The item by which extra sauce is charged, and the id of its group. */
export type ExtraSauce = { groupId: string; item: FilledModifierItem };

/** Returns the item by which extra sauce is charged, if the product has one. */
export function extraSauceOf(groups: readonly AnyModifierGroup[]): ExtraSauce | undefined {
  const group = groups.find(({ modifierGroupType }) => modifierGroupType === EModifierGroupType.EXTRASAUCE);
  const item = group?.modifierItems?.[0];
  return group && item && { groupId: group.productGroupId, item };
}

/** Chooses the extra-sauce item if a group has a chosen extra sauce, and removes it otherwise. */
export function withExtraSauce(selection: Selection, groups: readonly AnyModifierGroup[]): Selection {
  const extraSauce = extraSauceOf(groups);
  if (!extraSauce) return selection;
  const isWanted = groups.some((group) => isVariantChosen(group, selection, 'extra'));
  return withOnlyChoice(selection, extraSauce.groupId, isWanted ? extraSauce.item : undefined);
}

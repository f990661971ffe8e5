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

// The menu may list a sauce three times: regular, on the side and extra. Checkboxes switch the chosen sauces between
// these variants.

type Selection = SelectedModifierGroup[];

const itemOf = (group: AnyModifierGroup, id?: string) =>
  group.modifierItems?.find(({ modifierProductId }) => modifierProductId === id);

const otherVariantOf = (group: AnyModifierGroup, sauceId: string, wanted: SauceVariant) =>
  itemOf(group, itemOf(group, sauceId)?.relatedItems?.[wanted]);

function isVariant(group: AnyModifierGroup, sauceId: string, variant: SauceVariant): boolean {
  const item = itemOf(group, sauceId);
  return !!item && sauceVariantOf(item, group.modifierGroupType) === variant;
}

/** Returns the sauces to which the checkboxes "on the side" and "extra" apply. */
function saucesInBoxes(group: AnyModifierGroup, selection: Selection): SelectedModifier[] {
  const isSauce = ({ productId }: SelectedModifier) => !itemOf(group, productId)?.withoutAnything;
  const chosen = chosenModifiersOf(selection, group.productGroupId);
  if (chosen.some(isSauce)) return chosen;

  // After all sauces are removed, keep "on the side" checked for the next sauce. Don't keep "extra", because extra
  // sauce costs money.
  const entries = selection.find(({ productId }) => productId === group.productGroupId)?.modifiers;
  const last = entries?.findLast(isSauce);
  // Keep "on the side" only if the sauce also has a regular variant. Otherwise, the customer couldn't uncheck the
  // checkbox.
  const isOnSide = last && isVariant(group, last.productId, 'onSide') && otherVariantOf(group, last.productId, 'reg');
  return isOnSide ? [last] : chosen;
}

/** True if the group's checkbox for this variant ("on the side" or "extra") is checked. */
export const isVariantChosen = (group: AnyModifierGroup, selection: Selection, variant: SauceVariant): boolean =>
  group.modifierGroupType === EModifierGroupType.SAUCES &&
  saucesInBoxes(group, selection).some(({ productId }) => isVariant(group, productId, variant));

/**
 * Returns the modifier group with the items to show to the customer: without the dish's fixed parts, but with sold-out
 * items. If a sauce has several variants, the checkboxes "on the side" and "extra" decide which variant to keep.
 */
export const offeredGroupOf = (group: AnyModifierGroup, selection: Selection) =>
  filterModifierItemsSoSAware(group, {
    isOnTheSide: isVariantChosen(group, selection, 'onSide'),
    isExtra: isVariantChosen(group, selection, 'extra'),
    keepsUnavailable: true,
  });

/**
 * Use this if customers can't uncheck the box "on the side". After all sauces are removed, `offeredGroupOf` can keep
 * this box checked and leave out regular sauces.
 */
export const offeredGroupIgnoringRemovedSauces = (group: AnyModifierGroup, selection: Selection) =>
  offeredGroupOf(
    group,
    filterModifiers(selection, ({ quantity }) => quantity > 0),
  );

/** A chosen sauce, and the variant that replaces it, such as "extra mayo". */
type SauceSwap = { sauce: SelectedModifier; next: FilledModifierItem };

/**
 * Returns the sauces to replace, and their replacements. `variant` is the checkbox that the customer presses: "on the
 * side" or "extra".
 */
export function sauceSwapsFor(group: AnyModifierGroup, selection: Selection, variant: SauceVariant): SauceSwap[] {
  const wanted = isVariantChosen(group, selection, variant) ? 'reg' : variant;

  return saucesInBoxes(group, selection).flatMap((sauce) => {
    const next = otherVariantOf(group, sauce.productId, wanted);
    return next ? { sauce, next } : [];
  });
}

/**
 * The item that the app adds to the dish to charge for extra sauce. `groupId` is the id of the item's modifier group.
 */
export type ExtraSauce = { groupId: string; item: FilledModifierItem };

/** Returns the menu item whose price is added for extra sauce, or `undefined` if the dish has no such item. */
export function extraSauceOf(groups: readonly AnyModifierGroup[]): ExtraSauce | undefined {
  const group = groups.find(({ modifierGroupType }) => modifierGroupType === EModifierGroupType.EXTRASAUCE);
  const item = group?.modifierItems?.[0];
  return group && item && { groupId: group.productGroupId, item };
}

/** If the customer has chosen extra sauce, adds the menu item that charges for it. Otherwise, removes this item. */
export function withExtraSauce(selection: Selection, groups: readonly AnyModifierGroup[]): Selection {
  const extraSauce = extraSauceOf(groups);
  if (!extraSauce) return selection;
  const isWanted = groups.some((group) => isVariantChosen(group, selection, 'extra'));
  return withOnlyChoice(selection, extraSauce.groupId, isWanted ? extraSauce.item : undefined);
}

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

// The menu may list a sauce as regular, on the side and extra. Checkboxes switch between these variants.

type Selection = SelectedModifierGroup[];

const itemOf = (group: AnyModifierGroup, id?: string) =>
  group.modifierItems?.find(({ modifierProductId }) => modifierProductId === id);

const otherVariantOf = (group: AnyModifierGroup, sauceId: string, wanted: SauceVariant) =>
  itemOf(group, itemOf(group, sauceId)?.relatedItems?.[wanted]);

function isVariant(group: AnyModifierGroup, sauceId: string, variant: SauceVariant): boolean {
  const item = itemOf(group, sauceId);
  return !!item && sauceVariantOf(item, group.modifierGroupType) === variant;
}

/** The sauces to which the checkboxes "on the side" and "extra" apply. */
function saucesInBoxes(group: AnyModifierGroup, selection: Selection): SelectedModifier[] {
  const isSauce = ({ productId }: SelectedModifier) => !itemOf(group, productId)?.withoutAnything;
  const chosen = chosenModifiersOf(selection, group.productGroupId);
  if (chosen.some(isSauce)) return chosen;

  // After all sauces are removed, keep "on the side" checked for the next one, but not "extra", which costs money.
  const entries = selection.find(({ productId }) => productId === group.productGroupId)?.modifiers;
  const last = entries?.findLast(isSauce);
  // Without a regular variant of the sauce, the customer couldn't uncheck "on the side".
  const isOnSide = last && isVariant(group, last.productId, 'onSide') && otherVariantOf(group, last.productId, 'reg');
  return isOnSide ? [last] : chosen;
}

/** True if the group's checkbox for this variant ("on the side" or "extra") is checked. */
export const isVariantChosen = (group: AnyModifierGroup, selection: Selection, variant: SauceVariant): boolean =>
  group.modifierGroupType === EModifierGroupType.SAUCES &&
  saucesInBoxes(group, selection).some(({ productId }) => isVariant(group, productId, variant));

/** Without fixed parts, but with sold-out items. The checkboxes decide which variant of a sauce is offered. */
export const offeredGroupOf = (group: AnyModifierGroup, selection: Selection) =>
  filterModifierItemsSoSAware(group, {
    isOnTheSide: isVariantChosen(group, selection, 'onSide'),
    isExtra: isVariantChosen(group, selection, 'extra'),
    keepsUnavailable: true,
  });

/** Use this if customers can't uncheck "on the side", which can stay checked after all sauces are removed. */
export const offeredGroupIgnoringRemovedSauces = (group: AnyModifierGroup, selection: Selection) =>
  offeredGroupOf(
    group,
    filterModifiers(selection, ({ quantity }) => quantity > 0),
  );

/** `next` replaces the sauce, for example regular mayo by "extra mayo". */
type SauceSwap = { sauce: SelectedModifier; next: FilledModifierItem };

/** `variant` is the checkbox that the customer presses: "on the side" or "extra". */
export function sauceSwapsFor(group: AnyModifierGroup, selection: Selection, variant: SauceVariant): SauceSwap[] {
  const wanted = isVariantChosen(group, selection, variant) ? 'reg' : variant;

  return saucesInBoxes(group, selection).flatMap((sauce) => {
    const next = otherVariantOf(group, sauce.productId, wanted);
    return next ? { sauce, next } : [];
  });
}

/** The item that the app adds to the dish to charge for extra sauce. */
export type ExtraSauce = { groupId: string; item: FilledModifierItem };

export function extraSauceOf(groups: readonly AnyModifierGroup[]): ExtraSauce | undefined {
  const group = groups.find(({ modifierGroupType }) => modifierGroupType === EModifierGroupType.EXTRASAUCE);
  const item = group?.modifierItems?.[0];
  return group && item && { groupId: group.productGroupId, item };
}

/** Adds the item that charges for extra sauce, or removes this item. */
export function withExtraSauce(selection: Selection, groups: readonly AnyModifierGroup[]): Selection {
  const extraSauce = extraSauceOf(groups);
  if (!extraSauce) return selection;
  const isWanted = groups.some((group) => isVariantChosen(group, selection, 'extra'));
  return withOnlyChoice(selection, extraSauce.groupId, isWanted ? extraSauce.item : undefined);
}

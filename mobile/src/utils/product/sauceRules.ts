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

// The menu lists a sauce three times: regular, on the side and extra. The two check boxes under a sauce group hold no
// state of their own. A box is ticked while the group's chosen sauces are of its kind.
// What was taken off stays in the selection with quantity 0. So while no sauce is chosen, the last one tells whether
// the next is wanted on the side. Extra sauce costs money, and has to be asked for again.

type Selection = SelectedModifierGroup[];

const itemOf = (group: AnyModifierGroup, id?: string) =>
  group.modifierItems?.find(({ modifierProductId }) => modifierProductId === id);

const otherVariantOf = (group: AnyModifierGroup, sauceId: string, wanted: SauceVariant) =>
  itemOf(group, itemOf(group, sauceId)?.relatedItems?.[wanted]);

function isVariant(group: AnyModifierGroup, sauceId: string, variant: SauceVariant): boolean {
  const item = itemOf(group, sauceId);
  return !!item && sauceVariantOf(item, group.modifierGroupType) === variant;
}

/** What the boxes go by: the chosen sauces, or else the last one if it was on the side. */
function saucesInBoxes(group: AnyModifierGroup, selection: Selection): SelectedModifier[] {
  const isSauce = ({ productId }: SelectedModifier) => !itemOf(group, productId)?.withoutAnything;
  const chosen = chosenModifiersOf(selection, group.productGroupId);
  if (chosen.some(isSauce)) return chosen;

  const entries = selection.find(({ productId }) => productId === group.productGroupId)?.modifiers;
  const last = entries?.findLast(isSauce);
  // A box that could not be unticked would never let go of the wish.
  const isOnSide = last && isVariant(group, last.productId, 'onSide') && otherVariantOf(group, last.productId, 'reg');
  return isOnSide ? [last] : chosen;
}

export const isVariantChosen = (group: AnyModifierGroup, selection: Selection, variant: SauceVariant): boolean =>
  group.modifierGroupType === EModifierGroupType.SAUCES &&
  saucesInBoxes(group, selection).some(({ productId }) => isVariant(group, productId, variant));

/** The group as it is offered now: of each sauce only the kind that the boxes ask for. */
export const offeredItemsOf = (group: AnyModifierGroup, selection: Selection) =>
  filterModifierItemsSoSAware(group, {
    isOnTheSide: isVariantChosen(group, selection, 'onSide'),
    isExtra: isVariantChosen(group, selection, 'extra'),
    keepsUnavailable: true,
  });

/**
 * The group as a list without the boxes offers it, such as a bundle's: of each sauce only the kind that is chosen. Nobody
 * could untick a box there, so no sauce that was taken off counts.
 */
export const offeredWithoutBoxes = (group: AnyModifierGroup, selection: Selection) =>
  offeredItemsOf(
    group,
    filterModifiers(selection, ({ quantity }) => quantity > 0),
  );

/** What a press on the box exchanges: each sauce for that variant of it, or back. */
export function sauceSwapsFor(group: AnyModifierGroup, selection: Selection, variant: SauceVariant) {
  const wanted = isVariantChosen(group, selection, variant) ? 'reg' : variant;

  return saucesInBoxes(group, selection).flatMap((sauce) => {
    const next = otherVariantOf(group, sauce.productId, wanted);
    return next ? { sauce, next } : [];
  });
}

export type ExtraSauce = { groupId: string; item: FilledModifierItem };

/** The item by which extra sauce is charged, if the product has one. */
export function extraSauceOf(groups: readonly AnyModifierGroup[]): ExtraSauce | undefined {
  const group = groups.find(({ modifierGroupType }) => modifierGroupType === EModifierGroupType.EXTRASAUCE);
  const item = group?.modifierItems?.[0];
  return group && item && { groupId: group.productGroupId, item };
}

/** The selection with the extra-sauce item chosen exactly while some group's sauces are extra ones. */
export function withExtraSauce(selection: Selection, groups: readonly AnyModifierGroup[]): Selection {
  const extraSauce = extraSauceOf(groups);
  if (!extraSauce) return selection;
  const isWanted = groups.some((group) => isVariantChosen(group, selection, 'extra'));
  return withOnlyChoice(selection, extraSauce.groupId, isWanted ? extraSauce.item : undefined);
}

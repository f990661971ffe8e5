import {
  type AnyModifierGroup,
  EModifierGroupType,
  type FilledModifierItem,
  filterModifierItemsSoSAware,
  SauceModType,
  type SelectedModifierGroup,
} from '@corvane/core';
import { chosenIn, withOnlyChoice } from './changeSelection';

// The menu lists a sauce three times: regular, on the side and extra. The two check boxes under a sauce group hold no
// state of their own. A box is ticked while the group's chosen sauces are of its kind.

type Selection = SelectedModifierGroup[];

export type SauceVariant = 'onSide' | 'extra';

const MARKERS = { onSide: SauceModType.OS, extra: SauceModType.EX };

export const isVariantChosen = (group: AnyModifierGroup, selection: Selection, variant: SauceVariant): boolean =>
  group.modifierGroupType === EModifierGroupType.SAUCES &&
  chosenIn(selection, group.productGroupId).some(({ productId }) => productId.includes(MARKERS[variant]));

/** The group as it is offered now: of each sauce only the kind that the boxes ask for. */
export const offeredItemsOf = (group: AnyModifierGroup, selection: Selection) =>
  filterModifierItemsSoSAware(group, {
    isOnTheSide: isVariantChosen(group, selection, 'onSide'),
    isExtra: isVariantChosen(group, selection, 'extra'),
    keepsUnavailable: true,
  });

/** What a press on the box exchanges: each chosen sauce for that variant of it, or back. */
export function swapsFor(group: AnyModifierGroup, selection: Selection, variant: SauceVariant) {
  const itemOf = (id?: string) => group.modifierItems?.find(({ modifierProductId }) => modifierProductId === id);
  const wanted = isVariantChosen(group, selection, variant) ? 'reg' : variant;

  return chosenIn(selection, group.productGroupId).flatMap((chosen) => {
    const next = itemOf(itemOf(chosen.productId)?.relatedItems?.[wanted]);
    return next ? { chosen, next } : [];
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

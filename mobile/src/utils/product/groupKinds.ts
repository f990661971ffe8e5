import { type AnyModifierGroup, EModifierGroupType, needsAChoice } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRANDS_WITH_EXTRAS_AS_SEPARATE_LINES } from '../../config/features/menu';

type GroupTypes = readonly (EModifierGroupType | undefined)[];

const { SAUCES, MODIFICATIONS, SELECTIONS, DRINKS, EXTRASAUCE, EXTRAS, WINGTYPE, CRISPYTYPE } = EModifierGroupType;
const INLINE_MODIFIER_GROUP_TYPES: GroupTypes = [SAUCES, MODIFICATIONS, SELECTIONS, DRINKS, EXTRASAUCE];
/** The wing chooser and the list of extras. */
const TYPES_SHOWN_ELSEWHERE: GroupTypes = [WINGTYPE, CRISPYTYPE, EXTRAS];

/** Whether a page shows the group as a row of tiles: one of the usual kinds, or whatever else has to be chosen. */
export const isShownAsTiles = (group: AnyModifierGroup): boolean =>
  INLINE_MODIFIER_GROUP_TYPES.includes(group.modifierGroupType) ||
  (needsAChoice(group) && !TYPES_SHOWN_ELSEWHERE.includes(group.modifierGroupType));

export const isExtrasGroup = ({ modifierGroupType }: AnyModifierGroup) => modifierGroupType === EXTRAS;

/** ZAQ sells sides and drinks as lines of their own beside a dish, except for those that the dish can't be ordered without. */
export const isSoldAsSeparateLine = (group: AnyModifierGroup): boolean =>
  isExtrasGroup(group) && !group.minQuantity && isBrandIn(BRANDS_WITH_EXTRAS_AS_SEPARATE_LINES);

import { type AnyModifierGroup, EModifierGroupType, needsAChoice } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRANDS_WITH_EXTRAS_AS_SEPARATE_LINES } from '../../config/features/menu';

type GroupTypes = readonly (EModifierGroupType | undefined)[];

const { SAUCES, MODIFICATIONS, SELECTIONS, DRINKS, EXTRASAUCE, EXTRAS, WINGTYPE, CRISPYTYPE } = EModifierGroupType;
const INLINE_MODIFIER_GROUP_TYPES: GroupTypes = [SAUCES, MODIFICATIONS, SELECTIONS, DRINKS, EXTRASAUCE];
/** ZAQ's product page has a picker or list for these groups, so they aren't shown as tiles. */
const TYPES_SHOWN_ELSEWHERE: GroupTypes = [WINGTYPE, CRISPYTYPE, EXTRAS];

/** On ZAQ's product page. Also true for extra sauce, although this group is a checkbox. */
export const isShownAsTiles = (group: AnyModifierGroup): boolean =>
  INLINE_MODIFIER_GROUP_TYPES.includes(group.modifierGroupType) ||
  (needsAChoice(group) && !TYPES_SHOWN_ELSEWHERE.includes(group.modifierGroupType));

/** Items that customers order in addition to the dish, such as sides and drinks. */
export const isExtrasGroup = ({ modifierGroupType }: AnyModifierGroup) => modifierGroupType === EXTRAS;

/** If false, the group's items, such as sides and drinks, are modifiers of the dish. */
export const isSoldAsSeparateLine = (group: AnyModifierGroup): boolean =>
  isExtrasGroup(group) && !group.minQuantity && isBrandIn(BRANDS_WITH_EXTRAS_AS_SEPARATE_LINES);

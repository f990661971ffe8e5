import { type AnyModifierGroup, EModifierGroupType, needsAChoice } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRANDS_WITH_EXTRAS_AS_SEPARATE_LINES } from '../../config/features/menu';

type GroupTypes = readonly (EModifierGroupType | undefined)[];

const { SAUCES, MODIFICATIONS, SELECTIONS, DRINKS, EXTRASAUCE, EXTRAS, WINGTYPE, CRISPYTYPE } = EModifierGroupType;
const INLINE_MODIFIER_GROUP_TYPES: GroupTypes = [SAUCES, MODIFICATIONS, SELECTIONS, DRINKS, EXTRASAUCE];
/** On ZAQ's product page, groups of these types have their own picker or list. So they aren't shown as tiles. */
const TYPES_SHOWN_ELSEWHERE: GroupTypes = [WINGTYPE, CRISPYTYPE, EXTRAS];

/**
 * True if ZAQ's product page shows the group as tiles. Also true for extra sauce, although this group is a checkbox.
 */
export const isShownAsTiles = (group: AnyModifierGroup): boolean =>
  INLINE_MODIFIER_GROUP_TYPES.includes(group.modifierGroupType) ||
  (needsAChoice(group) && !TYPES_SHOWN_ELSEWHERE.includes(group.modifierGroupType));

/** True for a group of items that customers order in addition to the dish, such as sides and drinks. */
export const isExtrasGroup = ({ modifierGroupType }: AnyModifierGroup) => modifierGroupType === EXTRAS;

/**
 * True if the group's items, such as sides and drinks, become separate lines in the bag. Otherwise, they are modifiers
 * of the dish.
 */
export const isSoldAsSeparateLine = (group: AnyModifierGroup): boolean =>
  isExtrasGroup(group) && !group.minQuantity && isBrandIn(BRANDS_WITH_EXTRAS_AS_SEPARATE_LINES);

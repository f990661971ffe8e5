import { EModifierGroupType } from '../../domain/enums/modifiers';
import { isPredefinedModifier } from '../../rules/modifiers/collections';
import { needsAChoice } from '../../rules/modifiers/defaultModifiers';
import { type FilledModifierGroup, fillModifiers } from '../../rules/modifiers/fillModifiers';
import { type MarkedLine, markPaidAdditions } from '../../rules/modifiers/markPaidAdditions';
import { derive, memoizeByArguments, NO_FIELDS } from '../derive';
import { productGroups, products } from '../menu';
import { byId } from './lookups';

export const filledModifiers = memoizeByArguments((id?: string) =>
  derive([byId(id), products, productGroups], fillModifiers),
);

export const filledModifiersGroupById = memoizeByArguments(
  (id?: string, groupId?: string) =>
    (state): Partial<FilledModifierGroup> =>
      filledModifiers(id)(state).find(({ productGroupId }) => productGroupId === groupId) ?? NO_FIELDS,
);

export const sauces = memoizeByArguments((id?: string) =>
  derive([filledModifiers(id)], (groups) =>
    groups.filter(({ modifierGroupType }) => modifierGroupType === EModifierGroupType.SAUCES),
  ),
);

export const includedModifiersNames = memoizeByArguments((id?: string) =>
  derive([filledModifiers(id)], (groups) =>
    groups
      .flatMap(({ modifierItems }) => modifierItems.filter(isPredefinedModifier))
      .map(({ displayName, modifierProductId }) => ({ displayName, modifierProductId })),
  ),
);

/**
 * True if the product can be added to the bag at once, because neither the product nor the default items of a combo
 * need a choice of modifiers.
 */
export const isQuickAddToBagAvailable = memoizeByArguments((id?: string) =>
  derive([byId(id), products], (product, menu) => {
    const items = (product.childProducts ?? []).map(({ defaultProductId = '' }) => menu[defaultProductId]);
    return product.isSaleable !== false && ![product, ...items].some((each) => each?.modifiers?.some(needsAChoice));
  }),
);

/** Selects a copy of the lines in which each optional modifier with a price has the action code `ADD`. */
export const checkAndAddActionCode = <Line extends MarkedLine>(lines: readonly Line[]) =>
  derive([products], (menu) => lines.map((line) => markPaidAdditions(line, menu)));

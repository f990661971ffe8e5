import { EModifierGroupType } from '../../domain/enums/modifiers';
import { isPredefinedModifier } from '../../rules/modifiers/collections';
import { needsAChoice } from '../../rules/modifiers/defaultModifiers';
import { type FilledModifierGroup, fillModifiers } from '../../rules/modifiers/fillModifiers';
import { type LineWithModifiers, markPaidAdditions } from '../../rules/modifiers/markPaidAdditions';
import { derive, memoizeByArguments, NO_FIELDS } from '../derive';
import { productGroups, products } from '../menu';
import { byId } from './lookups';

/** The product's modifier groups, completed with names, prices and other details from the menu. */
export const filledModifiers = memoizeByArguments((id?: string) =>
  derive([byId(id), products, productGroups], fillModifiers),
);

/**
 * One modifier group of the product, with names and prices from the menu. An empty record if the product doesn't have
 * this group.
 */
export const filledModifiersGroupById = memoizeByArguments(
  (id?: string, groupId?: string) =>
    (state): Partial<FilledModifierGroup> =>
      filledModifiers(id)(state).find(({ productGroupId }) => productGroupId === groupId) ?? NO_FIELDS,
);

/**
 * The modifier groups in which customers choose this product's sauces. The sauces are in each group's `modifierItems`.
 */
export const sauces = memoizeByArguments((id?: string) =>
  derive([filledModifiers(id)], (groups) =>
    groups.filter(({ modifierGroupType }) => modifierGroupType === EModifierGroupType.SAUCES),
  ),
);

/** Objects with the name and id of each modifier that the product contains by default, such as cheese. */
export const includedModifiersNames = memoizeByArguments((id?: string) =>
  derive([filledModifiers(id)], (groups) =>
    groups
      .flatMap(({ modifierItems }) => modifierItems.filter(isPredefinedModifier))
      .map(({ displayName, modifierProductId }) => ({ displayName, modifierProductId })),
  ),
);

/**
 * True if the app sells the product, and customers needn't choose modifiers. Check separately whether the product is
 * sold out.
 */
export const isQuickAddToBagAvailable = memoizeByArguments((id?: string) =>
  derive([byId(id), products], (product, menu) => {
    const items = (product.childProducts ?? []).map(({ defaultProductId = '' }) => menu[defaultProductId]);
    return product.isSaleable !== false && ![product, ...items].some((each) => each?.modifiers?.some(needsAChoice));
  }),
);

/**
 * Returns copies of all given lines, for `Mervos`'s discount requests. Optional modifiers that cost extra get the
 * `actionCode` `ADD`.
 */
export const checkAndAddActionCode = <Line extends LineWithModifiers>(lines: readonly Line[]) =>
  derive([products], (menu) => lines.map((line) => markPaidAdditions(line, menu)));

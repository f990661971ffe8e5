import { EModifierGroupType } from '../../domain/enums/modifiers';
import { isPredefinedModifier } from '../../rules/modifiers/collections';
import { needsAChoice } from '../../rules/modifiers/defaultModifiers';
import { type FilledModifierGroup, fillModifiers } from '../../rules/modifiers/fillModifiers';
import { type LineWithModifiers, markPaidAdditions } from '../../rules/modifiers/markPaidAdditions';
import { derive, memoizeByArguments, NO_FIELDS } from '../derive';
import { productGroups, products } from '../menu';
import { byId } from './lookups';

/** With names, prices and other details from the menu. */
export const filledModifiers = memoizeByArguments((id?: string) =>
  derive([byId(id), products, productGroups], fillModifiers),
);

/** An empty record if the product doesn't have this group. */
export const filledModifiersGroupById = memoizeByArguments(
  (id?: string, groupId?: string) =>
    (state): Partial<FilledModifierGroup> =>
      filledModifiers(id)(state).find(({ productGroupId }) => productGroupId === groupId) ?? NO_FIELDS,
);

/** The modifier groups with sauces, not the sauces themselves. */
export const sauces = memoizeByArguments((id?: string) =>
  derive([filledModifiers(id)], (groups) =>
    groups.filter(({ modifierGroupType }) => modifierGroupType === EModifierGroupType.SAUCES),
  ),
);

/** The modifiers that the product contains by default, such as cheese. */
export const includedModifiersNames = memoizeByArguments((id?: string) =>
  derive([filledModifiers(id)], (groups) =>
    groups
      .flatMap(({ modifierItems }) => modifierItems.filter(isPredefinedModifier))
      .map(({ displayName, modifierProductId }) => ({ displayName, modifierProductId })),
  ),
);

/** True if customers needn't choose modifiers. The product can still be sold out. */
export const isQuickAddToBagAvailable = memoizeByArguments((id?: string) =>
  derive([byId(id), products], (product, menu) => {
    const items = (product.childProducts ?? []).map(({ defaultProductId = '' }) => menu[defaultProductId]);
    return product.isSaleable !== false && ![product, ...items].some((each) => each?.modifiers?.some(needsAChoice));
  }),
);

/** For `Mervos`'s discount requests, in which optional modifiers that cost extra have the `actionCode` `ADD`. */
export const checkAndAddActionCode = <Line extends LineWithModifiers>(lines: readonly Line[]) =>
  derive([products], (menu) => lines.map((line) => markPaidAdditions(line, menu)));

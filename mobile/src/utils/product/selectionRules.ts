import {
  type AnyModifierGroup,
  EModifierGroupType,
  type FilledModifierItem,
  type MenuProducts,
  needsAChoice,
  priceOfItem,
  type SelectedModifier,
  type SelectedModifierGroup,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRANDS_WITH_EXTRAS_BESIDE_DISHES } from '../../config/features/menu';
import { isProductAvailable } from './availability';

type Selection = SelectedModifierGroup[];
type GroupTypes = readonly (EModifierGroupType | undefined)[];

const { SAUCES, MODIFICATIONS, SELECTIONS, DRINKS, EXTRASAUCE, EXTRAS, WINGTYPE, CRISPYTYPE } = EModifierGroupType;
const INLINE_MODIFIER_GROUP_TYPES: GroupTypes = [SAUCES, MODIFICATIONS, SELECTIONS, DRINKS, EXTRASAUCE];
/** The wing chooser and the list of extras. */
const TYPES_SHOWN_ELSEWHERE: GroupTypes = [WINGTYPE, CRISPYTYPE, EXTRAS];

/** Whether a page shows the group as a row of tiles: one of the usual kinds, or whatever else has to be chosen. */
export const isInline = (group: AnyModifierGroup): boolean =>
  INLINE_MODIFIER_GROUP_TYPES.includes(group.modifierGroupType) ||
  (needsAChoice(group) && !TYPES_SHOWN_ELSEWHERE.includes(group.modifierGroupType));

export const isExtrasGroup = ({ modifierGroupType }: AnyModifierGroup) => modifierGroupType === EXTRAS;

/** ZAQ sells sides and drinks as lines of their own beside a dish, except for those that the dish can't be ordered without. */
export const isSoldBeside = (group: AnyModifierGroup): boolean =>
  isExtrasGroup(group) && !group.minQuantity && isBrandIn(BRANDS_WITH_EXTRAS_BESIDE_DISHES);

/** An item that was chosen and dropped stays in the selection with quantity 0; this leaves it out. */
export const chosenIn = (selection: Selection, groupId: string): SelectedModifier[] =>
  selection.find(({ productId }) => productId === groupId)?.modifiers?.filter(({ quantity }) => quantity > 0) ?? [];

/** The selection with one unit of this item as all that the group holds, or without the group. */
export function withOnlyChoice(selection: Selection, groupId: string, item?: FilledModifierItem): Selection {
  const others = selection.filter(({ productId }) => productId !== groupId);
  if (!item) return others;
  const modifier = { productId: item.modifierProductId, quantity: 1, price: priceOfItem(item) };
  return [...others, { productId: groupId, modifiers: [modifier] }];
}

/**
 * The selection without what has run out. A topping that comes with the dish is recorded as taken off, or the next edit would
 * bring it back. What the dish can't do without stays, and so does what it no longer lists: no burger is sold without its meat.
 */
export const withoutSoldOut = (dishId: string, selection: Selection, products: MenuProducts): Selection =>
  selection.map((chosen) => {
    const group = products[dishId]?.modifiers?.find(({ productGroupId }) => productGroupId === chosen.productId);
    const modifiers = chosen.modifiers?.flatMap((modifier) => {
      const item = group?.modifierItems?.find(({ modifierProductId }) => modifierProductId === modifier.productId);
      if (!item || item.minQuantity || isProductAvailable(modifier.productId, products)) return modifier;
      return item.defaultQuantity && !group?.minQuantity ? { ...modifier, quantity: 0 } : [];
    });
    return { ...chosen, modifiers };
  });

export const keepingModifiers = (
  selection: Selection,
  stays: (modifier: SelectedModifier, groupId: string) => boolean,
): Selection =>
  selection.map((group) => ({
    ...group,
    modifiers: group.modifiers?.filter((modifier) => stays(modifier, group.productId)),
  }));

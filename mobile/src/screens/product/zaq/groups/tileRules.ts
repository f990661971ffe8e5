import {
  type AnyModifierGroup,
  EModifierGroupType,
  type FilledModifierItem,
  type ProductTags,
  type SelectedModifierGroup,
} from '@corvane/core';
import { AMOUNT_OF_KIDS_BEVERAGES_TO_SHOW, ITEM_TYPE } from '../../../../config/constants/menu';
import { chosenModifiersOf, filterModifiers } from '../../../../utils/product/changeSelection';
import { outcomeOfPressIgnoringMinimum, quantityOf } from '../../../../utils/product/groupPress';

type Selection = SelectedModifierGroup[];
type Items = readonly FilledModifierItem[];
type GroupTypes = readonly (EModifierGroupType | undefined)[];

const { MODIFICATIONS, SAUCES, SELECTIONS, DRINKS } = EModifierGroupType;

const AMOUNT_OF_CARDS_TO_SHOW = 8;
const GROUPS_TO_SHOW_ALL_MODS_FROM: GroupTypes = [MODIFICATIONS, SAUCES, SELECTIONS];
/** In these groups, `sortTiles` moves the chosen items forward even if the row can show all items. */
const GROUPS_TO_SORT: GroupTypes = [SAUCES, SELECTIONS];

export function getTapOutcome(group: AnyModifierGroup, selection: Selection, item: FilledModifierItem) {
  const { productGroupId, minQuantity, maxQuantity, modifierItems: items = [] } = group;
  const isSingleChoice = maxQuantity === 1 && (items.length > 1 || items[0]?.defaultQuantity === 1);
  const isPlainChosen = items.some((other) => other.withoutAnything && quantityOf(selection, group, other) > 0);

  // The next tap removes sold-out items (see `useTileActions`), so don't count them towards `maxQuantity`.
  const soldOut = items.filter(({ isAvailable }) => !isAvailable).map(({ modifierProductId }) => modifierProductId);
  const selectionInStock = filterModifiers(
    selection,
    ({ productId }, groupId) => groupId !== productGroupId || !soldOut.includes(productId),
  );
  // A second press can't remove an item such as "No Dip" (`withoutAnything`). Choosing a dip replaces it.
  const canBeRemoved = !minQuantity && !item.withoutAnything;
  if (isSingleChoice && canBeRemoved && quantityOf(selectionInStock, group, item) > 0) return 'remove';
  return outcomeOfPressIgnoringMinimum(
    selectionInStock,
    group,
    item,
    isSingleChoice || !!item.withoutAnything || isPlainChosen,
  );
}

/** If false, the row ends with a tile that opens the full list. */
export const showsAllTiles = ({ modifierGroupType, modifierItems = [] }: AnyModifierGroup): boolean =>
  GROUPS_TO_SHOW_ALL_MODS_FROM.includes(modifierGroupType) && modifierItems.length <= AMOUNT_OF_CARDS_TO_SHOW;

/** The tile that opens the full list isn't counted. */
export function getMaxTileCount(offered: AnyModifierGroup, tags?: ProductTags): number {
  if (showsAllTiles(offered)) return AMOUNT_OF_CARDS_TO_SHOW;
  const isKidsDrinks = offered.modifierGroupType === DRINKS && ITEM_TYPE.includes(tags?.ITEM_TYPE ?? '');
  return isKidsDrinks ? AMOUNT_OF_KIDS_BEVERAGES_TO_SHOW : AMOUNT_OF_CARDS_TO_SHOW - 1;
}

/** Items such as "No Dip" come first. */
export function sortTiles(offered: AnyModifierGroup, selection: Selection): Items {
  const mayHideItems = !showsAllTiles(offered);
  // The row may hide its last items, but the chosen items must stay visible.
  const putsChosenFirst = mayHideItems || GROUPS_TO_SORT.includes(offered.modifierGroupType);
  const chosenIds = putsChosenFirst
    ? chosenModifiersOf(selection, offered.productGroupId).map(({ productId }) => productId)
    : [];
  const compareBy = (a: FilledModifierItem, b: FilledModifierItem, test: (item: FilledModifierItem) => unknown) =>
    Number(!!test(b)) - Number(!!test(a));

  return [...(offered.modifierItems ?? [])].sort(
    (a, b) =>
      compareBy(a, b, ({ withoutAnything }) => withoutAnything) ||
      compareBy(a, b, ({ modifierProductId }) => chosenIds.includes(modifierProductId)) ||
      compareBy(a, b, ({ defaultQuantity }) => defaultQuantity),
  );
}

/** Keeps the tiles in their earlier `order` after a press. New items come last. */
export function sortLike(order: Items, items: Items): Items {
  // All variants of a sauce, such as "regular" and "extra", share one position.
  const getIndexOfRelatedItem = ({ modifierProductId: id }: FilledModifierItem) => {
    const index = order.findIndex((entry) =>
      [entry.modifierProductId, ...Object.values(entry.relatedItems ?? {})].includes(id),
    );
    return index < 0 ? order.length : index;
  };
  return [...items].sort((a, b) => getIndexOfRelatedItem(a) - getIndexOfRelatedItem(b));
}

import {
  type BagLine,
  type ChildLine,
  createModifiersCollection,
  type MenuProduct,
  type MenuProducts,
  type PriceChange,
  type SelectedModifierGroup,
} from '@corvane/core';
import { BRAND_IDS } from '../../../config/brandIds';
import { isDishOrderable } from '../../../utils/bag/lineAvailability';
import { productIdsOf } from '../../../utils/bag/lineContents';
import { type Menu, nameOf, type Problem, problemsOf } from '../../../utils/bag/lineProblems';
import { groupByKey } from '../../../utils/product/grouping';
import { lacksChoice } from '../../../utils/product/groupsToChoose';
import { isRemovalModifier } from '../../../utils/product/selectionAvailability';

/**
 * Why a line can't be ordered as it is. If the product isn't on the menu any more, at most its name is known, and of a
 * choice only its id.
 */
export type BagChange = {
  lineItemId: number;
  product: Partial<MenuProduct>;
  /**
   * What has run out or can't be chosen here. Empty if the cause is the product itself, a fixed part of it, or its
   * price.
   */
  unavailableProducts: Partial<MenuProduct>[];
  /** True if the customer can solve the problem by editing the line. Otherwise the line can only be removed. */
  modifyingEnabled: boolean;
  /** The names of the groups that need a choice, such as after a change of the menu. */
  missingChoices?: string[];
  /** The choices of a single dish. */
  modifierGroups?: SelectedModifierGroup[];
  /** The items of a combo. */
  childItems?: ChildLine[];
  priceChanges?: Pick<PriceChange, 'actualPrice' | 'requestedPrice'>;
  /** True if the customer has removed the unavailable add-ons. The line has no problem any more. */
  areAddonsRemoved?: boolean;
};

type PresentMenu = Menu & { unavailableIds?: readonly string[] };

/** Marks products as sold out. The back end has rejected them, even if the menu still lists them as available. */
const withSoldOut = (products: MenuProducts = {}, ids: readonly string[] = []): MenuProducts => ({
  ...products,
  ...Object.fromEntries(ids.map((id) => [id, { ...products[id], id, isAvailable: false }])),
});

/**
 * Returns those of the rejected ids that have sold out. The back end also rejects a dish because it lacks a choice, a
 * choice that this dish doesn't take, and a dish together with all its parts. These ids may be fine in other dishes.
 */
export function findSoldOutIds(rejectedIds: readonly string[], lines: readonly BagLine[], menu: Menu): string[] {
  const otherProblems = lines
    .flatMap((line) => problemsOf(line, menu))
    .filter(({ why }) => why !== 'gone' && why !== 'soldOut');
  const rejectedDishes = lines
    .flatMap((line) => [line, ...(line.childItems ?? [])])
    .filter(({ productId }) => rejectedIds.includes(productId));
  const partIds = rejectedDishes
    .flatMap((dish) => productIdsOf(dish).slice(1))
    .filter((id) => menu.products?.[id]?.isAvailable);
  return rejectedIds.filter((id) => !otherProblems.some((problem) => problem.id === id) && !partIds.includes(id));
}

/**
 * The menu's product for an unavailable part. If the part has another name here, such as "Bacon (2)" or "Side", returns
 * only its id and that name.
 */
function unavailablePart({ why, dishId, id, name }: Problem, products?: MenuProducts) {
  const partId = why === 'gone' ? dishId : id;
  const product = products?.[partId];
  return product && nameOf(product) === name ? product : { id: partId, displayName: name };
}

/**
 * Finds the lines that can't be ordered as they are, with the reasons. Combos of `Nobix` can't be edited once an item
 * has run out.
 */
export function collectBagChanges(lines: readonly BagLine[], menu: PresentMenu, brandId?: string): BagChange[] {
  const { productGroups, unavailableIds = [] } = menu;
  const products = withSoldOut(menu.products, unavailableIds);
  return lines.flatMap((line): BagChange | [] => {
    const { lineItemId, productId, modifierGroups, childItems = [] } = line;
    const choices = childItems.length > 0 ? { childItems } : { modifierGroups };
    const change = { lineItemId, product: menu.products?.[productId] ?? {}, ...choices };
    // Skip extras that have run out, because checkout leaves them out of the order. But keep those that the back end
    // has rejected.
    const problems = problemsOf(line, { products, productGroups }).filter(
      ({ why, id }) => why !== 'soldOut' || unavailableIds.includes(id),
    );
    if (problems.length === 0) return [];

    const goneIds = problems.flatMap(({ why, dishId }) => (why === 'gone' ? dishId : []));
    const open = problems.filter(({ why }) => why === 'open');
    const lacksOwnChoice = open.some(({ dishId }) => dishId === productId);
    // If there is nothing else to choose, editing doesn't help.
    if (goneIds.includes(productId) || (lacksOwnChoice && !isDishOrderable(line, products))) {
      return { ...change, unavailableProducts: [], modifyingEnabled: false };
    }
    const unavailable = problems
      .filter(({ dishId }) => !open.some((problem) => problem.dishId === dishId))
      .map((problem) => unavailablePart(problem, menu.products));
    const hasLostItem = childItems.some((item) => goneIds.includes(item.productId));
    return {
      ...change,
      unavailableProducts: groupByKey(unavailable, ({ id }) => id).map(([first]) => first),
      modifyingEnabled: !hasLostItem || (brandId !== BRAND_IDS.Nobix && isDishOrderable(line, products)),
      missingChoices: open.map(({ name }) => name),
    };
  });
}

export const collectPriceChangesItemsBagChanges = (
  lines: readonly BagLine[],
  menu: Menu,
  priceChanges: readonly PriceChange[] = [],
): BagChange[] =>
  lines.flatMap(({ lineItemId, productId }) => {
    const change = priceChanges.find((candidate) => candidate.productId === productId);
    if (!change) return [];
    const product = menu.products?.[productId];
    return {
      lineItemId,
      product: product ?? {},
      unavailableProducts: [],
      modifyingEnabled: createModifiersCollection(product?.modifiers).editable.length > 0,
      priceChanges: { actualPrice: change.actualPrice, requestedPrice: change.requestedPrice },
    };
  });

export const getLineBagChangesIds = (changes: readonly BagChange[] = []): number[] =>
  changes.map(({ lineItemId }) => lineItemId);

/**
 * Removes these modifiers, and also the choices that belong to a modifier. "No onions" (quantity 0) stays. A group
 * without modifiers is removed, too.
 */
const removeModifiers = (ids: readonly string[], groups?: SelectedModifierGroup[]) =>
  groups?.flatMap((group): SelectedModifierGroup | [] => {
    const modifiers = group.modifiers
      ?.filter(({ productId, quantity }) => quantity === 0 || !ids.includes(productId))
      .map((modifier) => removeModifiersOfPart(ids, modifier));
    return modifiers?.length ? { ...group, modifiers } : [];
  });

const removeModifiersOfPart = <Part extends Pick<ChildLine, 'modifierGroups'>>(
  ids: readonly string[],
  part: Part,
): Part => (part.modifierGroups ? { ...part, modifierGroups: removeModifiers(ids, part.modifierGroups) } : part);

/**
 * Returns the choices of a line without the unavailable ones. Combo items lose their line ids, because the bag assigns
 * new ones.
 */
export const removeUnavailableChoices = ({ modifierGroups, childItems }: BagLine, ids: readonly string[]) => ({
  modifierGroups: removeModifiers(ids, modifierGroups),
  childItems: childItems?.map(({ lineItemId: _, ...child }) => removeModifiersOfPart(ids, child)),
});

/**
 * True if these add-ons are the line's only problem and can simply be removed. Not if the dish needs them, or if one is
 * a wish such as "No onions": without it, the dish would come with onions. Also not if the dish takes only fewer of an
 * add-on, such as one bacon instead of two.
 */
export function canDropAddons(line: BagLine | undefined, ids: readonly string[], products: MenuProducts): boolean {
  if (!line || ids.some((id) => isRemovalModifier(id, products))) return false;
  const isAboutAddon = ({ why, dishId, id }: Problem) => why !== 'tooMany' && id !== dishId;
  const menuWithout = withSoldOut(products, ids);
  return (
    problemsOf(line, { products }).every(isAboutAddon) &&
    ![line, ...(line.childItems ?? [])].some((part) => lacksChoice(part, menuWithout))
  );
}

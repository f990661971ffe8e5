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
 * A line that can't be ordered as it is, and the reason. For a product that isn't on the menu any more, `product` is
 * empty.
 */
export type BagChange = {
  lineItemId: number;
  product: Partial<MenuProduct>;
  /**
   * The choices that have run out or aren't possible in this dish. Empty if the problem is the dish itself, a fixed
   * part of it, or its price. A choice that isn't on the menu any more may have no name.
   */
  unavailableProducts: Partial<MenuProduct>[];
  /** True if the customer can edit the line. If false, they can only remove it, unless just its price has changed. */
  modifyingEnabled: boolean;
  /** The names of the groups in which the customer must choose something, for example because the menu has changed. */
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

/**
 * Returns the menu's products, with the given ones marked as sold out. The back end has rejected them, even if the menu
 * still lists them as available.
 */
const withSoldOut = (products: MenuProducts = {}, ids: readonly string[] = []): MenuProducts => ({
  ...products,
  ...Object.fromEntries(ids.map((id) => [id, { ...products[id], id, isAvailable: false }])),
});

/**
 * Returns the ids of the rejected products that have sold out. The back end also rejects products for other reasons.
 * For example, it rejects a dish that lacks a required choice, together with everything in this dish. Such products may
 * be available in other dishes, so they are left out.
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
 * Returns the menu's product for an unavailable part of a dish. If the dish gives the part another name, such as "Bacon
 * (2)" or "Side", returns only the id and this name.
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
    // Ignore a choice that has run out, because `Mervos` and `ZAQ` send the order without it. But list it if the back
    // end has rejected the order because of it.
    const problems = problemsOf(line, { products, productGroups }).filter(
      ({ why, id }) => why !== 'soldOut' || unavailableIds.includes(id),
    );
    if (problems.length === 0) return [];

    const goneIds = problems.flatMap(({ why, dishId }) => (why === 'gone' ? dishId : []));
    const open = problems.filter(({ why }) => why === 'open');
    const lacksOwnChoice = open.some(({ dishId }) => dishId === productId);
    // Editing doesn't help if the product has left the menu, or if a required choice has no available option.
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

/** Finds the lines whose price has changed, for the list of the bag's changes. */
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

/** Returns the line ids of these changes. */
export const getLineBagChangesIds = (changes: readonly BagChange[] = []): number[] =>
  changes.map(({ lineItemId }) => lineItemId);

/**
 * Removes the modifiers with these ids, also from the choices inside other modifiers. "No onions" (quantity 0) stays. A
 * group that has no modifiers left is removed, too.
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
 * True if the line can be ordered once these add-ons are removed. False if the dish needs one of them. False for a wish
 * such as "No onions": without the wish, the dish would come with onions. Also false if the dish only takes fewer of an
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

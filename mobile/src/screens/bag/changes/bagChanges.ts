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

/** A line that the customer must change or remove before ordering, or whose price has changed. */
export type BagChange = {
  lineItemId: number;
  /** Empty if the product isn't on the menu any more. */
  product: Partial<MenuProduct>;
  /** The chosen items that cause the problem, such as a sold-out topping. */
  unavailableProducts: Partial<MenuProduct>[];
  /** False if the customer can only remove the line. */
  modifyingEnabled: boolean;
  /** The choices that the customer must make or correct, such as "Sauce". */
  missingChoices?: string[];
  /** Only set if the line isn't a combo. */
  modifierGroups?: SelectedModifierGroup[];
  /** Only set if the line is a combo. */
  childItems?: ChildLine[];
  priceChanges?: Pick<PriceChange, 'actualPrice' | 'requestedPrice'>;
  /** True if the customer has solved the problem by removing add-ons. The line stays listed, with a check mark. */
  areAddonsRemoved?: boolean;
};

type PresentMenu = Menu & { unavailableIds?: readonly string[] };

/** The menu may still list these products as available. */
const withSoldOut = (products: MenuProducts = {}, ids: readonly string[] = []): MenuProducts => ({
  ...products,
  ...Object.fromEntries(ids.map((id) => [id, { ...products[id], id, isAvailable: false }])),
});

/** Leaves out products with another problem, such as a missing choice. */
export function findUnavailableIds(rejectedIds: readonly string[], lines: readonly BagLine[], menu: Menu): string[] {
  const idsWithOtherProblem = lines
    .flatMap((line) => problemsOf(line, menu))
    .filter(({ why }) => why !== 'gone' && why !== 'soldOut')
    .map(({ id }) => id);
  const rejectedDishes = lines
    .flatMap((line) => [line, ...(line.childItems ?? [])])
    .filter(({ productId }) => rejectedIds.includes(productId));
  // The back end may reject a burger together with its cheese, although the cheese is available.
  const idsRejectedWithDish = rejectedDishes
    .flatMap((dish) => productIdsOf(dish).slice(1))
    .filter((id) => menu.products?.[id]?.isAvailable);
  return rejectedIds.filter((id) => !idsWithOtherProblem.includes(id) && !idsRejectedWithDish.includes(id));
}

/** For example, returns a burger's bacon or a combo's drink. */
function unavailablePart({ why, dishId, id, name }: Problem, products?: MenuProducts) {
  const partId = why === 'gone' ? dishId : id;
  const product = products?.[partId];
  // `name` can contain an amount, such as "Bacon (2)", which the product's own name lacks.
  return product && nameOf(product) === name ? product : { id: partId, displayName: name };
}

export function collectBagChanges(lines: readonly BagLine[], menu: PresentMenu, brandId?: string): BagChange[] {
  const { productGroups, unavailableIds = [] } = menu;
  const products = withSoldOut(menu.products, unavailableIds);
  return lines.flatMap((line): BagChange | [] => {
    const { lineItemId, productId, modifierGroups, childItems = [] } = line;
    const choices = childItems.length > 0 ? { childItems } : { modifierGroups };
    const change = { lineItemId, product: menu.products?.[productId] ?? {}, ...choices };
    // Some brands serve a burger without its sold-out bacon, so report the bacon only if checkout has rejected it.
    const blocksOrder = ({ why, id }: Problem) => why !== 'soldOut' || unavailableIds.includes(id);
    const problems = problemsOf(line, { products, productGroups }).filter(blocksOrder);
    if (problems.length === 0) return [];

    const goneIds = problems.flatMap(({ why, dishId }) => (why === 'gone' ? dishId : []));
    const open = problems.filter(({ why }) => why === 'open');
    const lacksOwnChoice = open.some(({ dishId }) => dishId === productId);
    const canOnlyBeRemoved = goneIds.includes(productId) || (lacksOwnChoice && !isDishOrderable(line, products));
    if (canOnlyBeRemoved) return { ...change, unavailableProducts: [], modifyingEnabled: false };

    const unavailable = problems
      .filter(({ dishId }) => !open.some((problem) => problem.dishId === dishId))
      .map((problem) => unavailablePart(problem, menu.products));
    const hasLostItem = childItems.some((item) => goneIds.includes(item.productId));
    return {
      ...change,
      unavailableProducts: groupByKey(unavailable, ({ id }) => id).map(([first]) => first),
      // At `Nobix`, a combo that has lost an item can only be removed.
      modifyingEnabled: isDishOrderable(line, products) && (!hasLostItem || brandId !== BRAND_IDS.Nobix),
      missingChoices: open.map(({ name }) => name),
    };
  });
}

/** For lines whose product has a new price. For other changes, see `collectBagChanges`. */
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

/** The id of a line with two changes appears twice. */
export const getLineBagChangesIds = (changes: readonly BagChange[] = []): number[] =>
  changes.map(({ lineItemId }) => lineItemId);

/** Also removes modifiers that are chosen inside other modifiers. */
const removeModifiers = (ids: readonly string[], groups?: SelectedModifierGroup[]) =>
  groups?.flatMap((group): SelectedModifierGroup | [] => {
    // The quantity 0 tells the restaurant what to leave out, such as onions.
    const modifiers = group.modifiers
      ?.filter(({ productId, quantity }) => quantity === 0 || !ids.includes(productId))
      .map((modifier) => removeModifiersOfPart(ids, modifier));
    return modifiers?.length ? { ...group, modifiers } : [];
  });

const removeModifiersOfPart = <Part extends Pick<ChildLine, 'modifierGroups'>>(
  ids: readonly string[],
  part: Part,
): Part => (part.modifierGroups ? { ...part, modifierGroups: removeModifiers(ids, part.modifierGroups) } : part);

export const removeUnavailableChoices = ({ modifierGroups, childItems }: BagLine, ids: readonly string[]) => ({
  modifierGroups: removeModifiers(ids, modifierGroups),
  // Leave out each item's `lineItemId`, because `modifyBag` sets it again.
  childItems: childItems?.map(({ lineItemId: _, ...child }) => removeModifiersOfPart(ids, child)),
});

/** True if the customer can order the line after removing the unavailable choices (`ids`). */
export function canDropAddons(line: BagLine | undefined, ids: readonly string[], products: MenuProducts): boolean {
  // Without a choice such as "No onions", the dish would contain onions.
  if (!line || ids.some((id) => isRemovalModifier(id, products))) return false;
  // If only the quantity of a choice is too high (`tooMany`), the customer can reduce the quantity instead.
  const isSolvedByRemoval = ({ why, dishId, id, isRefusal }: Problem) => {
    const isAboutDishItself = id === dishId;
    return !isAboutDishItself && why !== 'tooMany' && !isRefusal;
  };
  const menuWithout = withSoldOut(products, ids);
  return (
    problemsOf(line, { products }).every(isSolvedByRemoval) &&
    ![line, ...(line.childItems ?? [])].some((part) => lacksChoice(part, menuWithout))
  );
}

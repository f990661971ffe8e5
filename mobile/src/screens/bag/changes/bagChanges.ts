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
import { isOnOffer } from '../../../utils/bag/lineAvailability';
import { productIdsOf } from '../../../utils/bag/lineContents';
import { type Menu, nameOf, type Problem, problemsOf } from '../../../utils/bag/lineProblems';
import { groupByKey } from '../../../utils/product/grouping';
import { lacksChoice } from '../../../utils/product/groupsToChoose';
import { isRefusal } from '../../../utils/product/selectionAvailability';

/**
 * Why a line can no longer be ordered as it stands. A product that left the menu has at most a name, and a choice that left it only
 * its id.
 */
export type BagChange = {
  lineItemId: number;
  product: Partial<MenuProduct>;
  /** Empty when the cause is the line's own product, a fixed part of it, or its price. */
  unavailableProducts: Partial<MenuProduct>[];
  /** Whether editing can mend the line; otherwise it can only be removed. */
  modifyingEnabled: boolean;
  /** The choices that the menu has begun to ask for. */
  missingChoices?: string[];
  /** What was chosen for a single dish. */
  modifierGroups?: SelectedModifierGroup[];
  /** The items of a combo. */
  childItems?: ChildLine[];
  priceChanges?: Pick<PriceChange, 'actualPrice' | 'requestedPrice'>;
  /** The customer has dropped what was unavailable, so nothing is left to do. */
  areAddonsRemoved?: boolean;
};

type PresentMenu = Menu & { unavailableIds?: readonly string[] };

/** What the back end has refused counts as sold out. */
const withSoldOut = (products: MenuProducts = {}, ids: readonly string[] = []): MenuProducts => ({
  ...products,
  ...Object.fromEntries(ids.map((id) => [id, { ...products[id], id, isAvailable: false }])),
});

/**
 * Of what was refused, that which has run out. A dish that lacks a choice is refused by its own id, a choice also where only this dish
 * doesn't take it, and a dish may be refused with all its parts. That says nothing of other dishes.
 */
export function findSoldOutIds(refusedIds: readonly string[], lines: readonly BagLine[], menu: Menu): string[] {
  const otherwise = lines
    .flatMap((line) => problemsOf(line, menu))
    .filter(({ why }) => why !== 'gone' && why !== 'soldOut');
  const refusedDishes = lines
    .flatMap((line) => [line, ...(line.childItems ?? [])])
    .filter(({ productId }) => refusedIds.includes(productId));
  const partIds = refusedDishes
    .flatMap((dish) => productIdsOf(dish).slice(1))
    .filter((id) => menu.products?.[id]?.isAvailable);
  return refusedIds.filter((id) => !otherwise.some((problem) => problem.id === id) && !partIds.includes(id));
}

/** A part that is called otherwise here, such as "Bacon (2)" or "Side", is no record of the menu. */
function unavailablePart({ why, dishId, id, name }: Problem, products?: MenuProducts) {
  const partId = why === 'gone' ? dishId : id;
  const product = products?.[partId];
  return product && nameOf(product) === name ? product : { id: partId, displayName: name };
}

/** What keeps the lines from being ordered as they are. Nobix' combos can't be modified once an item has run out. */
export function collectBagChanges(lines: readonly BagLine[], menu: PresentMenu, brandId?: string): BagChange[] {
  const { productGroups, unavailableIds = [] } = menu;
  const products = withSoldOut(menu.products, unavailableIds);
  return lines.flatMap((line): BagChange | [] => {
    const { lineItemId, productId, modifierGroups, childItems = [] } = line;
    const choices = childItems.length > 0 ? { childItems } : { modifierGroups };
    const change = { lineItemId, product: menu.products?.[productId] ?? {}, ...choices };
    // Checkout leaves out an extra that has run out, unless that was refused.
    const problems = problemsOf(line, { products, productGroups }).filter(
      ({ why, id }) => why !== 'soldOut' || unavailableIds.includes(id),
    );
    if (problems.length === 0) return [];

    const goneIds = problems.flatMap(({ why, dishId }) => (why === 'gone' ? dishId : []));
    const open = problems.filter(({ why }) => why === 'open');
    const lacksOwnChoice = open.some(({ dishId }) => dishId === productId);
    // Where nothing else can be chosen, no change helps.
    if (goneIds.includes(productId) || (lacksOwnChoice && !isOnOffer(line, products))) {
      return { ...change, unavailableProducts: [], modifyingEnabled: false };
    }
    const unavailable = problems
      .filter(({ dishId }) => !open.some((problem) => problem.dishId === dishId))
      .map((problem) => unavailablePart(problem, menu.products));
    const hasLostItem = childItems.some((item) => goneIds.includes(item.productId));
    return {
      ...change,
      unavailableProducts: groupByKey(unavailable, ({ id }) => id).map(([first]) => first),
      modifyingEnabled: !hasLostItem || (brandId !== BRAND_IDS.Nobix && isOnOffer(line, products)),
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

/** Also without what was chosen for a modifier. A removal stays on record. A group that loses its last modifier goes too. */
const groupsWithout = (ids: readonly string[], groups?: SelectedModifierGroup[]) =>
  groups?.flatMap((group): SelectedModifierGroup | [] => {
    const modifiers = group.modifiers
      ?.filter(({ productId, quantity }) => quantity === 0 || !ids.includes(productId))
      .map((modifier) => partWithout(ids, modifier));
    return modifiers?.length ? { ...group, modifiers } : [];
  });

const partWithout = <Part extends Pick<ChildLine, 'modifierGroups'>>(ids: readonly string[], part: Part): Part =>
  part.modifierGroups ? { ...part, modifierGroups: groupsWithout(ids, part.modifierGroups) } : part;

/** What was chosen for a line, less what has run out. The children also lose their line ids, which the bag gives out anew. */
export const removeUnavailableChoices = ({ modifierGroups, childItems }: BagLine, ids: readonly string[]) => ({
  modifierGroups: groupsWithout(ids, modifierGroups),
  childItems: childItems?.map(({ lineItemId: _, ...child }) => partWithout(ids, child)),
});

/**
 * Add-ons can only be dropped if the dish is still complete without them. Without "No onions", it would come with onions. Of two
 * bacons, one may be allowed.
 */
export function canDropAddons(line: BagLine | undefined, ids: readonly string[], products: MenuProducts): boolean {
  if (!line || ids.some((id) => isRefusal(id, products))) return false;
  const isAboutAddon = ({ why, dishId, id }: Problem) => why !== 'tooMany' && id !== dishId;
  const menuWithout = withSoldOut(products, ids);
  return (
    problemsOf(line, { products }).every(isAboutAddon) &&
    ![line, ...(line.childItems ?? [])].some((part) => lacksChoice(part, menuWithout))
  );
}

import {
  type BagLine,
  type ChildLine,
  createModifiersCollection,
  fillModifiers,
  type MenuProduct,
  type MenuProducts,
  type PriceChange,
  type ProductGroups,
  type SelectedModifierGroup,
} from '@corvane/core';
import { BRAND_IDS } from '../../../config/brandIds';
import { choicesNotOffered, titleOfChoice } from '../../../utils/bag/choicesNotOffered';
import { getFlatModifiers, productIdsOf } from '../../../utils/bag/lineContents';
import { canBeMade, neededItemsOf } from '../../../utils/product/availability';
import { groupByKey } from '../../../utils/product/grouping';
import { groupsToChoose, lacksChoice } from '../../../utils/product/groupsToChoose';
import { unfilledSlots } from '../../../utils/product/itemsInSlots';
import { isRefusal } from '../../../utils/product/selectionAvailability';
import { slotNames } from '../../../utils/product/slotNames';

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
  missingChoices?: { dishId: string; groupName: string }[];
  modifierGroups?: SelectedModifierGroup[];
  childItems?: ChildLine[];
  priceChanges?: Pick<PriceChange, 'actualPrice' | 'requestedPrice'>;
  /** The customer has dropped what was unavailable, so nothing is left to do. */
  areAddonsRemoved?: boolean;
};

type Cause = Pick<BagChange, 'product' | 'unavailableProducts' | 'modifyingEnabled' | 'missingChoices'>;
type Menu = { products?: MenuProducts; productGroups?: ProductGroups };
type PresentMenu = Menu & { unavailableIds?: readonly string[] };

const modifiersOf = (productId: string, { products, productGroups }: Menu) =>
  createModifiersCollection(fillModifiers(products?.[productId], products, productGroups));

/** With what was chosen for a modifier, such as the heat of a sauce, which the back end may refuse as well. */
const chosenIdsIn = (groups?: SelectedModifierGroup[]): string[] =>
  getFlatModifiers(groups)
    .filter(({ quantity }) => quantity > 0)
    .flatMap(({ productId, modifierGroups }) => [productId, ...chosenIdsIn(modifierGroups)]);

function causeInProduct(line: ChildLine, menu: PresentMenu): Cause | undefined {
  const { products, unavailableIds = [] } = menu;
  const product = products?.[line.productId] ?? {};
  const isUnavailable = (id: string) => unavailableIds.includes(id);
  const groups = fillModifiers(product, products, menu.productGroups);
  const missingChoices = groupsToChoose(groups, line.modifierGroups).map(({ displayName: groupName }) => ({
    dishId: line.productId,
    groupName,
  }));
  // The back end refuses a dish that lacks a choice by the dish's own id, as if it were sold out.
  if (missingChoices.length > 0 && canBeMade(line.productId, products)) {
    return { product, unavailableProducts: [], modifyingEnabled: true, missingChoices };
  }
  const neededIds = neededItemsOf(product).map((item) => item.modifierProductId);
  if ([line.productId, ...neededIds].some(isUnavailable)) {
    return { product, unavailableProducts: [], modifyingEnabled: false };
  }
  const notOffered = choicesNotOffered({ ...line, childItems: undefined }, products);
  const unavailableProducts = [
    ...notOffered.map((choice) => ({ id: choice.productId, displayName: titleOfChoice(choice, products ?? {}) })),
    ...chosenIdsIn(line.modifierGroups)
      .filter((id) => isUnavailable(id) && !notOffered.some(({ productId }) => productId === id))
      .map((id) => products?.[id] ?? { id }),
  ];
  return unavailableProducts.length > 0 ? { product, unavailableProducts, modifyingEnabled: true } : undefined;
}

function causeInCombo(line: BagLine, menu: PresentMenu, brandId: string): Cause | undefined {
  const { products, unavailableIds } = menu;
  const product: Partial<MenuProduct> = products?.[line.productId] ?? {};
  const openSlots = canBeMade(line.productId, products) ? unfilledSlots(line, products) : [];
  if (openSlots.length === 0 && unavailableIds?.includes(line.productId))
    return { product, unavailableProducts: [], modifyingEnabled: false };

  const names = slotNames(line.childItems, product.childProducts);
  const notOffered = choicesNotOffered(line, products);
  const causes = (line.childItems ?? []).flatMap((child, position) => {
    const childProduct = { displayName: names[position], ...products?.[child.productId] };
    const cause = notOffered.includes(child)
      ? { unavailableProducts: [childProduct], modifyingEnabled: true }
      : causeInProduct(child, menu);
    return cause ? { ...cause, product: childProduct, childId: child.productId } : [];
  });
  if (causes.length === 0 && openSlots.length === 0) return undefined;

  const canBeSwapped = (childId: string) =>
    brandId !== BRAND_IDS.Nobix &&
    !product.childProducts?.some(({ products }) => products.length === 1 && products[0]?.id === childId);
  const culprits = causes.flatMap((cause) => (cause.modifyingEnabled ? cause.unavailableProducts : [cause.product]));
  return {
    product,
    unavailableProducts: groupByKey(culprits, ({ id, displayName = '' }) => id ?? displayName).map(([first]) => first),
    modifyingEnabled: causes.every((cause) => cause.modifyingEnabled || canBeSwapped(cause.childId)),
    missingChoices: [
      ...causes.flatMap(({ missingChoices = [] }) => missingChoices),
      ...openSlots.map(({ displayName: groupName = '' }) => ({ dishId: line.productId, groupName })),
    ],
  };
}

export const collectSingleItemsBagChanges = (lines: readonly BagLine[], menu: PresentMenu): BagChange[] =>
  lines.flatMap((line) => {
    const cause = causeInProduct(line, menu);
    return cause ? { lineItemId: line.lineItemId, ...cause, modifierGroups: line.modifierGroups } : [];
  });

export const collectMultipleItemsBagChanges = (
  lines: readonly BagLine[],
  menu: PresentMenu,
  brandId: string,
): BagChange[] =>
  lines.flatMap((line) => {
    const cause = causeInCombo(line, menu, brandId);
    return cause ? { lineItemId: line.lineItemId, ...cause, childItems: line.childItems } : [];
  });

export const collectPriceChangesItemsBagChanges = (
  lines: readonly BagLine[],
  menu: Menu,
  priceChanges: readonly PriceChange[] = [],
): BagChange[] =>
  lines.flatMap(({ lineItemId, productId }) => {
    const change = priceChanges.find((candidate) => candidate.productId === productId);
    if (!change) return [];
    return {
      lineItemId,
      product: menu.products?.[productId] ?? {},
      unavailableProducts: [],
      modifyingEnabled: modifiersOf(productId, menu).editable.length > 0,
      priceChanges: { actualPrice: change.actualPrice, requestedPrice: change.requestedPrice },
    };
  });

/**
 * What was refused only together with its dish, or only since the dish lacks a choice or doesn't take this one. It says nothing of
 * other dishes.
 */
export function idsRefusedWithDish(
  lines: readonly BagLine[],
  changes: readonly BagChange[],
  { products, unavailableIds = [] }: PresentMenu,
): string[] {
  const dishes = lines.flatMap((line) => [line, ...(line.childItems ?? [])]);
  const partsOfRefused = dishes
    .filter(({ productId }) => unavailableIds.includes(productId))
    .flatMap((dish) => productIdsOf(dish).slice(1))
    .filter((id) => products?.[id]?.isAvailable);
  return [
    ...partsOfRefused,
    ...lines.flatMap((line) => choicesNotOffered(line, products)).map(({ productId }) => productId),
    ...changes.flatMap(({ missingChoices = [] }) => missingChoices.map(({ dishId }) => dishId)),
  ].filter((id) => unavailableIds.includes(id));
}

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
export const withoutUnavailable = ({ modifierGroups, childItems }: BagLine, ids: readonly string[]) => ({
  modifierGroups: groupsWithout(ids, modifierGroups),
  childItems: childItems?.map(({ lineItemId: _, ...child }) => partWithout(ids, child)),
});

/**
 * Add-ons can only be dropped if the dish is still complete without them. Without "No onions", it would come with onions. Of two
 * bacons, one may be allowed.
 */
export function canDropAddons(line: BagLine | undefined, ids: readonly string[], products: MenuProducts): boolean {
  if (ids.some((id) => isRefusal(id, products))) return false;
  const isPart = (choice: object) => !!line?.childItems?.some((child) => child === choice);
  const notOffered = line ? choicesNotOffered(line, products) : [];
  if (notOffered.some((choice) => isPart(choice) || choice.quantity > 1)) return false;
  if (line && unfilledSlots(line, products).length > 0) return false;
  const soldOut = Object.fromEntries(ids.map((id) => [id, { id, isAvailable: false }]));
  const menuWithout: MenuProducts = { ...products, ...soldOut };
  return ![line, ...(line?.childItems ?? [])].some((part) => part && lacksChoice(part, menuWithout));
}

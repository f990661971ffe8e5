import {
  ActionCodes,
  type BagLine,
  type ChildLine,
  coreSelect,
  createAllItemsCollection,
  derive,
  EModifierGroupType,
  isEmptyRecord,
  type MenuProducts,
  NO_ITEMS,
  type SelectedModifier,
  type TallyProduct,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import {
  BRANDS_WITH_IGNORE_UNAVAILABLE_MODIFIERS,
  SET_PRICE_OF_DEFAULT_MODIFIERS_TO_ZERO,
  TALLY_PRODUCTS_INCLUDE_DISCOUNT_DATA,
} from '../../config/features/requests';
import { setZeroPriceToDefaultModifiers } from '../../utils/bag/changeModifiers';
import { choicesNotOffered } from '../../utils/bag/choicesNotOffered';
import { generateTallyProducts } from '../../utils/bag/generateTallyProducts';
import { productIdsOf } from '../../utils/bag/lineContents';
import { atPrice } from '../../utils/bag/refreshPrices';
import { withRemovals } from '../../utils/bag/withRemovals';
import { isProductAvailable, neededItemsOf } from '../../utils/product/availability';
import { keepingModifiers } from '../../utils/product/changeSelection';
import { groupsToChoose } from '../../utils/product/groupsToChoose';
import { unfilledSlots } from '../../utils/product/itemsInSlots';
import { getIntensityModifierByActionCode, hasModifierInBase, isExtra } from '../../utils/product/modifierItems';
import { isNeedlessRefusal, isRefusal } from '../../utils/product/selectionAvailability';
import { items } from './bagLines';

/** Nobody pays for an extra that has sold out. What belongs to the dish stays, so that the back end refuses the dish. */
const staysInRequests = (dishId: string, groupId: string, modifierId: string, menu: MenuProducts) =>
  isProductAvailable(modifierId, menu) || !isExtra(menu[dishId], groupId, modifierId);

function withoutUnavailableModifiers(line: TallyProduct, menu: MenuProducts): TallyProduct {
  if (line.childItems?.length) {
    return { ...line, childItems: line.childItems.map((child) => withoutUnavailableModifiers(child, menu)) };
  }
  const isPriced = ({ productId, quantity }: SelectedModifier, groupId: string) =>
    quantity > 0 ? staysInRequests(line.productId, groupId, productId, menu) : isProductAvailable(productId, menu);
  const groups = line.modifierGroups?.map(({ productId, modifiers = [] }) => ({
    productId,
    modifiers: modifiers.filter((chosen) => Number.isFinite(chosen.quantity) && isPriced(chosen, productId)),
  }));
  return groups ? { ...line, modifierGroups: groups.filter(({ modifiers }) => modifiers.length > 0) } : line;
}

/** The back end takes the discounts off by itself. */
function undiscounted(line: BagLine, menu: MenuProducts): TallyProduct {
  const { priceType: _, ...sent } = atPrice(line, menu[line.productId]?.defaultPrice ?? line.price ?? 0);
  return sent;
}

/** A dish that comes without onions may not know "No onions". One that was taken back says nothing at all. */
function withoutNeedlessRefusals<Line extends ChildLine>(line: Line, menu: MenuProducts): Line {
  const { productId, modifierGroups, childItems } = line;
  const isNeedless = ({ productId: id, quantity }: SelectedModifier) =>
    quantity === 0 ? isRefusal(id, menu) : isNeedlessRefusal(id, menu[productId], menu);
  const groups = modifierGroups?.flatMap((group) => {
    const modifiers = group.modifiers?.filter((modifier) => !isNeedless(modifier));
    if (modifiers?.length === group.modifiers?.length) return group;
    return modifiers?.length ? { ...group, modifiers } : [];
  });
  return {
    ...line,
    ...(groups && { modifierGroups: groups }),
    ...(childItems && { childItems: childItems.map((child) => withoutNeedlessRefusals(child, menu)) }),
  };
}

const sentLines = derive([items, coreSelect.menu.products], (lines, menu) =>
  lines.map((line) => withoutNeedlessRefusals(withRemovals(line, menu), menu)),
);

/** The bag as this brand's back end wants it for pricing. */
export const tallyProducts = derive([sentLines, coreSelect.menu.products], (lines, menu) => {
  const priced = isBrandIn(TALLY_PRODUCTS_INCLUDE_DISCOUNT_DATA)
    ? lines.map((line) => undiscounted(line, menu))
    : lines;
  const products = generateTallyProducts(priced).map((line) =>
    isBrandIn(BRANDS_WITH_IGNORE_UNAVAILABLE_MODIFIERS) ? withoutUnavailableModifiers(line, menu) : line,
  );
  return isBrandIn(SET_PRICE_OF_DEFAULT_MODIFIERS_TO_ZERO) ? setZeroPriceToDefaultModifiers(products, menu) : products;
});

/** A default that the customer took off stays named with quantity 0: it may be back in stock when the dish is made. */
function withoutSoldOutExtras(line: TallyProduct, menu: MenuProducts): TallyProduct {
  const { modifierGroups, childItems } = line;
  const isForKitchen = ({ productId, quantity }: SelectedModifier, groupId: string) =>
    quantity === 0 || staysInRequests(line.productId, groupId, productId, menu);
  return {
    ...line,
    ...(modifierGroups && { modifierGroups: keepingModifiers(modifierGroups, isForKitchen) }),
    ...(childItems && { childItems: childItems.map((child) => withoutSoldOutExtras(child, menu)) }),
  };
}

/** The bag as it is ordered. What pricing has left out as sold out is not for the kitchen either. */
export const orderedProducts = derive([sentLines, coreSelect.menu.products], (lines, menu) => {
  const products = generateTallyProducts(lines);
  return isBrandIn(BRANDS_WITH_IGNORE_UNAVAILABLE_MODIFIERS)
    ? products.map((line) => withoutSoldOutExtras(line, menu))
    : products;
});

const dishesIn = (lines: readonly TallyProduct[]) => lines.flatMap((line) => [line, ...(line.childItems ?? [])]);

function soldOutIn(lines: readonly TallyProduct[], menu: MenuProducts): string[] {
  const isSoldOut = (id: string) => menu[id]?.isAvailable === false;
  const dishes = dishesIn(lines).map(({ productId }) => menu[productId]);
  const offered = dishes.flatMap((dish) => createAllItemsCollection(dish?.modifiers));
  // There is no extra cheese without cheese, but the burger can still be had with none.
  const lostLevels = offered
    .flatMap((item) => (isSoldOut(item.modifierProductId) ? (item.modifierItems ?? []) : []))
    .filter(({ actionCodes }) => actionCodes?.[0] !== ActionCodes.NO);

  // A page may have left such a part out of the selection, as it had run out by then.
  const neededIds = dishes.flatMap(neededItemsOf).map((item) => item.modifierProductId);
  return [...new Set([...lines.flatMap(productIdsOf), ...neededIds])].filter(
    (id) => isSoldOut(id) || hasModifierInBase(lostLevels, id),
  );
}

/** Dishes that this restaurant lacks or that need a choice here, and choices that their dish doesn't take here. */
function soldOtherwise(lines: readonly TallyProduct[], menu: MenuProducts): string[] {
  const isUnfinished = ({ productId, modifierGroups }: TallyProduct) =>
    groupsToChoose(menu[productId]?.modifiers, modifierGroups).length > 0;
  return [
    ...dishesIn(lines).filter((dish) => !menu[dish.productId] || isUnfinished(dish)),
    ...lines.filter((line) => unfilledSlots(line, menu).length > 0),
    ...lines.flatMap((line) => choicesNotOffered(line, menu)),
  ].map(({ productId }) => productId);
}

/** What keeps the order from being had as it was chosen. Pricing would refuse it for these. */
export const refusedIds = derive([orderedProducts, coreSelect.menu.products], (lines, menu) =>
  // Until the restaurant's menu has loaded, there is nothing to go by.
  isEmptyRecord(menu) ? NO_ITEMS : [...new Set([...soldOutIn(lines, menu), ...soldOtherwise(lines, menu)])],
);

/** What comes with a dish in levels, such as easy or none: Nobix' lines name it only once the customer has changed it. */
const unnamedToppingsOf = (line: TallyProduct, menu: MenuProducts): string[] => [
  ...(menu[line.productId]?.modifiers ?? []).flatMap(({ modifierGroupType, modifierItems = [] }) =>
    modifierItems.flatMap(({ modifierItems: levels, modifierProductId }) => {
      const refusal = getIntensityModifierByActionCode(levels, ActionCodes.NO)?.modifierProductId;
      if (refusal) return productIdsOf(line).includes(refusal) ? [] : modifierProductId;
      return levels?.length && modifierGroupType === EModifierGroupType.RECIPE ? modifierProductId : [];
    }),
  ),
  ...(line.childItems ?? []).flatMap((child) => unnamedToppingsOf(child, menu)),
];

/** The names of what the customer would have got, and won't, as it has sold out. */
export const leftOutExtras = derive([items, refusedIds, coreSelect.menu.products], (lines, missedIds, menu) => {
  const toppings = lines.flatMap((line) => unnamedToppingsOf(line, menu));
  const soldOut = [...soldOutIn(lines, menu), ...toppings.filter((id) => menu[id]?.isAvailable === false)];
  return [...new Set(soldOut)].flatMap((id) => (missedIds.includes(id) ? [] : (menu[id]?.displayName ?? [])));
});

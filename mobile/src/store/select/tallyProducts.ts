import {
  ActionCodes,
  type BagLine,
  type ChildLine,
  coreSelect,
  derive,
  EModifierGroupType,
  isEmptyRecord,
  type MenuProducts,
  NO_ITEMS,
  type SelectedModifierGroup,
  type TallyProduct,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import {
  BRANDS_WITH_IGNORE_UNAVAILABLE_MODIFIERS,
  SET_PRICE_OF_DEFAULT_MODIFIERS_TO_ZERO,
  TALLY_PRODUCTS_INCLUDE_DISCOUNT_DATA,
} from '../../config/features/requests';
import { setZeroPriceToDefaultModifiers } from '../../utils/bag/changeModifiers';
import { generateTallyProducts } from '../../utils/bag/generateTallyProducts';
import { productIdsOf } from '../../utils/bag/lineContents';
import { problemsOf } from '../../utils/bag/lineProblems';
import { withPrice } from '../../utils/bag/refreshPrices';
import { withRecordedRemovals } from '../../utils/bag/withRecordedRemovals';
import { isProductAvailable } from '../../utils/product/availability';
import { getIntensityModifierByActionCode, isOptionalAddOn } from '../../utils/product/modifierItems';
import { isNeedlessRemoval, isRemovalModifier } from '../../utils/product/selectionAvailability';
import { items } from './bagLines';

/**
 * Applies `change` to the modifier groups of the line and of its combo items. If `change` returns an empty list,
 * removes the group.
 */
const withGroups = <Line extends ChildLine>(
  line: Line,
  change: (group: SelectedModifierGroup, dishId: string) => SelectedModifierGroup | [],
): Line => ({
  ...line,
  ...(line.modifierGroups && { modifierGroups: line.modifierGroups.flatMap((group) => change(group, line.productId)) }),
  ...(line.childItems && { childItems: line.childItems.map((child) => withGroups(child, change)) }),
});

/** Removes sold-out extras, so that the customer doesn't pay for them. */
const withoutSoldOutExtras = (line: TallyProduct, menu: MenuProducts, keepsRemoval: (id: string) => boolean) =>
  withGroups(line, (group, dishId) => ({
    ...group,
    // Keep sold-out modifiers that aren't optional, such as a burger's meat. Otherwise, the back end would accept a
    // burger without meat.
    modifiers: group.modifiers?.filter(({ productId: id, quantity }) =>
      // Quantity 0 is a removal, such as "no onions". `keepsRemoval` decides whether the request to the back end
      // includes the removal.
      quantity === 0
        ? keepsRemoval(id)
        : isProductAvailable(id, menu) || !isOptionalAddOn(menu[dishId], group.productId, id),
    ),
  }));

const withoutEmptyGroups = (line: TallyProduct) => withGroups(line, (group) => (group.modifiers?.length ? group : []));

/** Sets the line's price to its regular price, without discounts. The back end subtracts the discounts itself. */
function undiscounted(line: BagLine, menu: MenuProducts): TallyProduct {
  const { priceType: _, ...sent } = withPrice(line, menu[line.productId]?.defaultPrice ?? line.price ?? 0);
  return sent;
}

/**
 * Leaves out choices such as "No onions" if the dish contains no onions. The back end could reject a request with such
 * a choice.
 */
const withoutNeedlessRemovals = (line: BagLine, menu: MenuProducts) =>
  withGroups(line, (group, dishId) => {
    const modifiers = group.modifiers?.filter(({ productId: id, quantity }) =>
      // Keep "0 × onions", which removes the onions. Leave out "0 × No onions", which changes nothing.
      quantity === 0 ? !isRemovalModifier(id, menu) : !isNeedlessRemoval(id, menu[dishId], menu),
    );
    if (modifiers?.length === group.modifiers?.length) return group;
    return modifiers?.length ? { ...group, modifiers } : [];
  });

const sentLines = derive([items, coreSelect.menu.products], (lines, menu) =>
  lines.map((line) => withoutNeedlessRemovals(withRecordedRemovals(line, menu), menu)),
);

/** The bag's lines for a price request, in the format of the brand's back end. */
export const tallyProducts = derive([sentLines, coreSelect.menu.products], (lines, menu) => {
  const priced = isBrandIn(TALLY_PRODUCTS_INCLUDE_DISCOUNT_DATA)
    ? lines.map((line) => undiscounted(line, menu))
    : lines;
  const products = generateTallyProducts(priced).map((line) =>
    isBrandIn(BRANDS_WITH_IGNORE_UNAVAILABLE_MODIFIERS)
      ? withoutEmptyGroups(withoutSoldOutExtras(line, menu, (id) => isProductAvailable(id, menu)))
      : line,
  );
  return isBrandIn(SET_PRICE_OF_DEFAULT_MODIFIERS_TO_ZERO) ? setZeroPriceToDefaultModifiers(products, menu) : products;
});

/** The bag's lines for the order request. For some brands, sold-out extras are left out, as in the price request. */
export const orderedProducts = derive([sentLines, coreSelect.menu.products], (lines, menu) => {
  const products = generateTallyProducts(lines);
  if (!isBrandIn(BRANDS_WITH_IGNORE_UNAVAILABLE_MODIFIERS)) return products;
  // Keep removals such as "no onions", even if onions are sold out. The kitchen may have onions again when it cooks.
  const keepsEveryRemoval = () => true;
  return products.map((line) => withoutSoldOutExtras(line, menu, keepsEveryRemoval));
});

/**
 * Ids of products that prevent the order. If a burger's meat has sold out, the list contains the meat, not the burger.
 */
export const unorderableProductIds = derive([orderedProducts, coreSelect.menu.products], (lines, products) => {
  // Until the menu has loaded, assume that everything can be ordered.
  if (isEmptyRecord(products)) return NO_ITEMS;
  return [...new Set(lines.flatMap((line) => problemsOf(line, { products })).map(({ id }) => id))];
});

/**
 * Returns the ids of default toppings that the customer hasn't removed. Only finds toppings with amounts such as
 * "extra", because the line itself lists the others.
 */
const keptDefaultToppingsOf = (line: TallyProduct, menu: MenuProducts): string[] => [
  ...(menu[line.productId]?.modifiers ?? []).flatMap(({ modifierGroupType, modifierItems = [] }) =>
    modifierItems.flatMap(({ modifierItems: levels, modifierProductId }) => {
      // If the menu offers "No onions", the dish has onions unless the line contains this removal.
      const removalId = getIntensityModifierByActionCode(levels, ActionCodes.NO)?.modifierProductId;
      if (removalId) return productIdsOf(line).includes(removalId) ? [] : modifierProductId;
      return levels?.length && modifierGroupType === EModifierGroupType.RECIPE ? modifierProductId : [];
    }),
  ),
  ...(line.childItems ?? []).flatMap((child) => keptDefaultToppingsOf(child, menu)),
];

/** The names of the extras and toppings that have sold out. The order is placed without them. */
export const soldOutExtraNames = derive(
  [items, unorderableProductIds, coreSelect.menu.products],
  (lines, missedIds, products) => {
    const soldOut = lines.flatMap((line) => problemsOf(line, { products })).filter(({ why }) => why === 'soldOut');
    const toppings = lines.flatMap((line) => keptDefaultToppingsOf(line, products));
    const ids = [...soldOut.map(({ id }) => id), ...toppings.filter((id) => products[id]?.isAvailable === false)];
    return [...new Set(ids)].flatMap((id) => (missedIds.includes(id) ? [] : (products[id]?.displayName ?? [])));
  },
);

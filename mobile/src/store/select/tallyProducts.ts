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
 * Returns the line with `change` applied to each modifier group, also to those of its combo items. If `change` returns
 * an empty list, the group is left out.
 */
const withGroups = <Line extends ChildLine>(
  line: Line,
  change: (group: SelectedModifierGroup, dishId: string) => SelectedModifierGroup | [],
): Line => ({
  ...line,
  ...(line.modifierGroups && { modifierGroups: line.modifierGroups.flatMap((group) => change(group, line.productId)) }),
  ...(line.childItems && { childItems: line.childItems.map((child) => withGroups(child, change)) }),
});

/**
 * Removes extras that have sold out, so that the customer doesn't pay for them. Keeps sold-out parts of the dish
 * itself, because the back end must then reject the dish. Modifiers with the quantity 0 are those that the customer has
 * taken off the dish. They stay in the line if `namesRemoved` returns `true`.
 */
const withoutSoldOutExtras = (line: TallyProduct, menu: MenuProducts, namesRemoved: (id: string) => boolean) =>
  withGroups(line, (group, dishId) => ({
    ...group,
    modifiers: group.modifiers?.filter(({ productId: id, quantity }) =>
      quantity === 0
        ? namesRemoved(id)
        : isProductAvailable(id, menu) || !isOptionalAddOn(menu[dishId], group.productId, id),
    ),
  }));

const withoutEmptyGroups = (line: TallyProduct) => withGroups(line, (group) => (group.modifiers?.length ? group : []));

/** Sets the regular price, because the back end subtracts the discounts itself. */
function undiscounted(line: BagLine, menu: MenuProducts): TallyProduct {
  const { priceType: _, ...sent } = withPrice(line, menu[line.productId]?.defaultPrice ?? line.price ?? 0);
  return sent;
}

/**
 * Removes modifiers such as "No onions" if the dish comes without onions anyway, because the dish may not offer such a
 * modifier. Also removes them if their quantity is 0: the customer has chosen "No onions" and then changed their mind.
 */
const withoutNeedlessRefusals = (line: BagLine, menu: MenuProducts) =>
  withGroups(line, (group, dishId) => {
    const modifiers = group.modifiers?.filter(({ productId: id, quantity }) =>
      quantity === 0 ? !isRemovalModifier(id, menu) : !isNeedlessRemoval(id, menu[dishId], menu),
    );
    if (modifiers?.length === group.modifiers?.length) return group;
    return modifiers?.length ? { ...group, modifiers } : [];
  });

const sentLines = derive([items, coreSelect.menu.products], (lines, menu) =>
  lines.map((line) => withoutNeedlessRefusals(withRecordedRemovals(line, menu), menu)),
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

/** The bag's lines for the order request. Leaves out the same sold-out extras as the price request. */
export const orderedProducts = derive([sentLines, coreSelect.menu.products], (lines, menu) => {
  const products = generateTallyProducts(lines);
  if (!isBrandIn(BRANDS_WITH_IGNORE_UNAVAILABLE_MODIFIERS)) return products;
  // Keep the modifiers that the customer has taken off, even if they have sold out. They may be back in stock when the
  // dish is made.
  return products.map((line) => withoutSoldOutExtras(line, menu, () => true));
});

/**
 * The ids of the products that keep the order from being placed as it was chosen, such as a sold-out dish. Because of
 * them, the back end would reject the price request.
 */
export const unorderableProductIds = derive([orderedProducts, coreSelect.menu.products], (lines, products) => {
  // Until the menu has loaded, assume that everything can be ordered.
  if (isEmptyRecord(products)) return NO_ITEMS;
  return [...new Set(lines.flatMap((line) => problemsOf(line, { products })).map(({ id }) => id))];
});

/**
 * Returns the ids of toppings that the customer gets with the dish, although the line may not list them. At Nobix, a
 * topping with several levels, such as "easy" and "none", is only listed after the customer has changed its level.
 */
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

/** The names of the extras and toppings that have sold out. The order is placed without them. */
export const soldOutExtraNames = derive(
  [items, unorderableProductIds, coreSelect.menu.products],
  (lines, missedIds, products) => {
    const soldOut = lines.flatMap((line) => problemsOf(line, { products })).filter(({ why }) => why === 'soldOut');
    const toppings = lines.flatMap((line) => unnamedToppingsOf(line, products));
    const ids = [...soldOut.map(({ id }) => id), ...toppings.filter((id) => products[id]?.isAvailable === false)];
    return [...new Set(ids)].flatMap((id) => (missedIds.includes(id) ? [] : (products[id]?.displayName ?? [])));
  },
);

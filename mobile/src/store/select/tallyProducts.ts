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
import { getIntensityModifierByActionCode, isExtra } from '../../utils/product/modifierItems';
import { isNeedlessRemoval, isRemovalModifier } from '../../utils/product/selectionAvailability';
import { items } from './bagLines';

/** A line with each group changed or left out, those of its items included. */
const withGroups = <Line extends ChildLine>(
  line: Line,
  change: (group: SelectedModifierGroup, dishId: string) => SelectedModifierGroup | [],
): Line => ({
  ...line,
  ...(line.modifierGroups && { modifierGroups: line.modifierGroups.flatMap((group) => change(group, line.productId)) }),
  ...(line.childItems && { childItems: line.childItems.map((child) => withGroups(child, change)) }),
});

/**
 * Nobody gets or pays for an extra that has sold out. What belongs to the dish stays, so that the back end refuses the dish. `namesRemoved`
 * tells whether something that was taken off stays named.
 */
const withoutSoldOutExtras = (line: TallyProduct, menu: MenuProducts, namesRemoved: (id: string) => boolean) =>
  withGroups(line, (group, dishId) => ({
    ...group,
    modifiers: group.modifiers?.filter(({ productId: id, quantity }) =>
      quantity === 0 ? namesRemoved(id) : isProductAvailable(id, menu) || !isExtra(menu[dishId], group.productId, id),
    ),
  }));

const withoutEmptyGroups = (line: TallyProduct) => withGroups(line, (group) => (group.modifiers?.length ? group : []));

/** The back end takes the discounts off by itself. */
function undiscounted(line: BagLine, menu: MenuProducts): TallyProduct {
  const { priceType: _, ...sent } = withPrice(line, menu[line.productId]?.defaultPrice ?? line.price ?? 0);
  return sent;
}

/** A dish that comes without onions may not know "No onions". One that was taken back says nothing at all. */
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

/** The bag as this brand's back end wants it for pricing. */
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

/** The bag as it is ordered. What pricing has left out as sold out is not for the kitchen either. */
export const orderedProducts = derive([sentLines, coreSelect.menu.products], (lines, menu) => {
  const products = generateTallyProducts(lines);
  if (!isBrandIn(BRANDS_WITH_IGNORE_UNAVAILABLE_MODIFIERS)) return products;
  // What was taken off may be back in stock when the dish is made.
  return products.map((line) => withoutSoldOutExtras(line, menu, () => true));
});

/** What keeps the order from being had as it was chosen. Pricing would refuse it for these. */
export const unorderableProductIds = derive([orderedProducts, coreSelect.menu.products], (lines, products) => {
  // Until the restaurant's menu has loaded, there is nothing to go by.
  if (isEmptyRecord(products)) return NO_ITEMS;
  return [...new Set(lines.flatMap((line) => problemsOf(line, { products })).map(({ id }) => id))];
});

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
export const soldOutExtraNames = derive(
  [items, unorderableProductIds, coreSelect.menu.products],
  (lines, missedIds, products) => {
    const soldOut = lines.flatMap((line) => problemsOf(line, { products })).filter(({ why }) => why === 'soldOut');
    const toppings = lines.flatMap((line) => unnamedToppingsOf(line, products));
    const ids = [...soldOut.map(({ id }) => id), ...toppings.filter((id) => products[id]?.isAvailable === false)];
    return [...new Set(ids)].flatMap((id) => (missedIds.includes(id) ? [] : (products[id]?.displayName ?? [])));
  },
);

import {
  type BagLine,
  type ChildLine,
  coreSelect,
  derive,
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
import { problemsOf } from '../../utils/bag/lineProblems';
import { withPrice } from '../../utils/bag/refreshPrices';
import { soldOutToppingsOf } from '../../utils/bag/soldOutToppings';
import { withRecordedRemovals } from '../../utils/bag/withRecordedRemovals';
import { isProductAvailable } from '../../utils/product/availability';
import { isOptionalAddOn } from '../../utils/product/modifierItems';
import { isNeedlessRemoval, isRemovalModifier } from '../../utils/product/selectionAvailability';
import { items } from './bagLines';

/** Also changes the combo's items. If `change` returns an empty list, removes the group. */
const withGroups = <Line extends ChildLine>(
  line: Line,
  change: (group: SelectedModifierGroup, dishId: string) => SelectedModifierGroup | [],
): Line => ({
  ...line,
  ...(line.modifierGroups && { modifierGroups: line.modifierGroups.flatMap((group) => change(group, line.productId)) }),
  ...(line.childItems && { childItems: line.childItems.map((child) => withGroups(child, change)) }),
});

/** The customer shouldn't pay for sold-out extras. */
const withoutSoldOutExtras = (line: TallyProduct, menu: MenuProducts, keepsRemoval: (id: string) => boolean) =>
  withGroups(line, (group, dishId) => ({
    ...group,
    // Keep sold-out parts such as a burger's meat, or the back end would accept a burger without meat.
    modifiers: group.modifiers?.filter(({ productId: id, quantity }) =>
      // Quantity 0 is a removal, such as "no onions".
      quantity === 0
        ? keepsRemoval(id)
        : isProductAvailable(id, menu) || !isOptionalAddOn(menu[dishId], group.productId, id),
    ),
  }));

const withoutEmptyGroups = (line: TallyProduct) => withGroups(line, (group) => (group.modifiers?.length ? group : []));

/** With the regular price, because the back end subtracts the discounts itself. */
function undiscounted(line: BagLine, menu: MenuProducts): TallyProduct {
  const { priceType: _, ...sent } = withPrice(line, menu[line.productId]?.defaultPrice ?? line.price ?? 0);
  return sent;
}

/** The back end could reject "No onions" on a dish without onions. */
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

/** For price requests, in the format of the brand's back end. */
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

/** For order requests. Some brands leave out sold-out extras, as in price requests. */
export const orderedProducts = derive([sentLines, coreSelect.menu.products], (lines, menu) => {
  const products = generateTallyProducts(lines);
  if (!isBrandIn(BRANDS_WITH_IGNORE_UNAVAILABLE_MODIFIERS)) return products;
  // Keep "no onions" even if onions are sold out, because the kitchen may have onions again when it cooks.
  const keepsEveryRemoval = () => true;
  return products.map((line) => withoutSoldOutExtras(line, menu, keepsEveryRemoval));
});

/** If a burger's meat has sold out, the list contains the meat, not the burger. */
export const unorderableProductIds = derive([orderedProducts, coreSelect.menu.products], (lines, products) => {
  // Until the menu has loaded, assume that everything can be ordered.
  if (isEmptyRecord(products)) return NO_ITEMS;
  return [...new Set(lines.flatMap((line) => problemsOf(line, { products })).map(({ id }) => id))];
});

function namesLeftOut(lines: readonly BagLine[], missedIds: readonly string[], products: MenuProducts): string[] {
  const soldOut = lines.flatMap((line) => problemsOf(line, { products })).filter(({ why }) => why === 'soldOut');
  const toppings = lines.flatMap((line) => soldOutToppingsOf(line, products));
  return [...new Set([...soldOut.map(({ id }) => id), ...toppings])].flatMap((id) =>
    missedIds.includes(id) ? [] : (products[id]?.displayName ?? []),
  );
}

/** The order is placed without these extras and toppings. */
export const soldOutExtraNames = derive([items, unorderableProductIds, coreSelect.menu.products], namesLeftOut);

/** The same as `soldOutExtraNames`, for each line that lacks some. */
export const soldOutExtrasByLine = derive(
  [items, unorderableProductIds, coreSelect.menu.products],
  (lines, missedIds, products) =>
    lines.flatMap((line) => {
      const names = namesLeftOut([line], missedIds, products);
      return names.length > 0 ? { dish: products[line.productId]?.displayName ?? '', names } : [];
    }),
);

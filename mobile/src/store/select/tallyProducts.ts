import {
  type BagLine,
  coreSelect,
  derive,
  type MenuProducts,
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
import { generateTallyProducts } from '../../utils/bag/generateTallyProducts';
import { atPrice } from '../../utils/bag/refreshPrices';
import { isProductAvailable } from '../../utils/product/availability';
import { keepingModifiers } from '../../utils/product/selectionRules';
import { items } from './bagLines';

function withoutUnavailableModifiers(line: TallyProduct, menu: MenuProducts): TallyProduct {
  if (line.childItems?.length) {
    return { ...line, childItems: line.childItems.map((child) => withoutUnavailableModifiers(child, menu)) };
  }
  const groups = line.modifierGroups?.map(({ productId, modifiers = [] }) => ({
    productId,
    modifiers: modifiers.filter(
      (chosen) => isProductAvailable(chosen.productId, menu) && Number.isFinite(chosen.quantity),
    ),
  }));
  return groups ? { ...line, modifierGroups: groups.filter(({ modifiers }) => modifiers.length > 0) } : line;
}

/** The back end takes the discounts off by itself. */
function undiscounted(line: BagLine, menu: MenuProducts): TallyProduct {
  const { priceType: _, ...sent } = atPrice(line, menu[line.productId]?.defaultPrice ?? line.price ?? 0);
  return sent;
}

/** The bag as this brand's back end wants it for pricing. */
export const tallyProducts = derive([items, coreSelect.menu.products], (lines, menu) => {
  const priced = isBrandIn(TALLY_PRODUCTS_INCLUDE_DISCOUNT_DATA)
    ? lines.map((line) => undiscounted(line, menu))
    : lines;
  const products = generateTallyProducts(priced).map((line) =>
    isBrandIn(BRANDS_WITH_IGNORE_UNAVAILABLE_MODIFIERS) ? withoutUnavailableModifiers(line, menu) : line,
  );
  return isBrandIn(SET_PRICE_OF_DEFAULT_MODIFIERS_TO_ZERO) ? setZeroPriceToDefaultModifiers(products, menu) : products;
});

/** A default that the customer took off stays named with quantity 0: it may be back in stock when the dish is made. */
function withoutSoldOutToppings(line: TallyProduct, menu: MenuProducts): TallyProduct {
  const { modifierGroups, childItems } = line;
  const isForKitchen = ({ productId, quantity }: SelectedModifier) =>
    quantity === 0 || menu[productId]?.isAvailable !== false;
  return {
    ...line,
    ...(modifierGroups && { modifierGroups: keepingModifiers(modifierGroups, isForKitchen) }),
    ...(childItems && { childItems: childItems.map((child) => withoutSoldOutToppings(child, menu)) }),
  };
}

/** The bag as it is ordered. What pricing has left out as sold out is not for the kitchen either. */
export const orderedProducts = derive([items, coreSelect.menu.products], (lines, menu) => {
  const products = generateTallyProducts(lines);
  return isBrandIn(BRANDS_WITH_IGNORE_UNAVAILABLE_MODIFIERS)
    ? products.map((line) => withoutSoldOutToppings(line, menu))
    : products;
});

import {
  type AnyModifierGroup,
  type ChildLine,
  fillModifiers,
  getBaseModifiersCollection,
  type MenuProduct,
  type MenuProducts,
  type NewBagLine,
  type ProductGroups,
  type RemovalModifierTest,
  type SelectedModifier,
  type SelectedModifierGroup,
  upgradeModifiers,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { INCLUDE_EMPTY_MODIFIERS_ON_REORDER } from '../../config/features/orders';
import { groupByProductId } from '../product/grouping';
import { createRemovalTest } from '../product/selectionAvailability';
import { getFlatModifiers } from './lineContents';
import { listsAllIngredients } from './withDefaultToppings';

type OrderLine = Pick<
  NewBagLine,
  'productId' | 'price' | 'priceType' | 'quantity' | 'modifierGroups' | 'childItems' | 'displayName' | 'description'
>;

const plainGroups = (groups: readonly SelectedModifierGroup[] = []): SelectedModifierGroup[] =>
  groups
    .map((group) => ({
      productId: group.productId,
      modifiers: getFlatModifiers([group]).map(({ productId, price, quantity, sizeGroupId, modifierGroups }) => ({
        productId,
        price,
        quantity,
        ...(sizeGroupId && { sizeGroupId }),
        ...(!!modifierGroups?.length && { modifierGroups: plainGroups(modifierGroups) }),
      })),
    }))
    .filter(({ modifiers }) => modifiers.length > 0);

function childLineOf({ productId, price, quantity, modifierGroups }: ChildLine, combo?: Partial<MenuProduct>) {
  const slot = combo?.childProducts?.find(({ defaultProductId }) => defaultProductId === productId);
  const hasGroups = isBrandIn(INCLUDE_EMPTY_MODIFIERS_ON_REORDER) || !!modifierGroups;
  return {
    productId,
    price: slot?.products.find(({ id }) => id === productId)?.price || price,
    quantity,
    ...(hasGroups && { modifierGroups: plainGroups(modifierGroups) }),
  };
}

/** The price can be outdated, so update it afterwards, as `useReorder` does. */
export function transformOrderItemToBagItem(line: OrderLine, product?: Partial<MenuProduct>): NewBagLine {
  const { productId, price, priceType, quantity, modifierGroups, childItems } = line;
  const hasGroups = isBrandIn(INCLUDE_EMPTY_MODIFIERS_ON_REORDER) || !!modifierGroups?.length;
  return {
    productId,
    price: priceType ? price : (product?.defaultPrice ?? price),
    priceType,
    quantity,
    ...(hasGroups && { modifierGroups: plainGroups(modifierGroups) }),
    ...(!!childItems?.length && { childItems: childItems.map((child) => childLineOf(child, product)) }),
    displayName: line.displayName || line.description,
  };
}

/** Merges groups that the order lists several times. Of a repeated modifier, only the last entry stays. */
const withEachOnce = (ordered: readonly SelectedModifierGroup[]) =>
  groupByProductId(ordered).map((entries) => ({
    productId: entries[0].productId,
    modifiers: groupByProductId(getFlatModifiers(entries)).map(([first, ...later]) => {
      const last = later.at(-1) ?? first;
      return { ...last, price: last.price ?? 0 };
    }),
  }));

const hasAllOf = (ordered: readonly SelectedModifierGroup[], fitted: readonly SelectedModifierGroup[]) =>
  getFlatModifiers(ordered).every(({ productId, quantity }) =>
    getFlatModifiers(fitted).some((modifier) => modifier.productId === productId && modifier.quantity === quantity),
  );

/** If one modifier doesn't fit, returns all of them as ordered, so that the bag asks the customer. */
function fitModifiers(
  ordered: readonly SelectedModifierGroup[],
  groups: readonly AnyModifierGroup[],
  isRemovalModifier: RemovalModifierTest,
): SelectedModifierGroup[] {
  const selection = withEachOnce(ordered);
  const fixedParts = getBaseModifiersCollection(groups);
  const isOrdered = ({ productId, quantity }: SelectedModifier) =>
    quantity === 0 ||
    !!fixedParts[productId] ||
    getFlatModifiers(selection).some((each) => each.productId === productId);
  const filled = upgradeModifiers(selection, groups, isRemovalModifier);
  // If the order lists everything, leave out what is only a default here. It would look as if it had been ordered.
  const fitted = listsAllIngredients(selection, groups)
    ? filled.map((group) => ({ ...group, modifiers: group.modifiers?.filter(isOrdered) }))
    : filled;
  return hasAllOf(selection, fitted) ? fitted : selection;
}

/** Turns a past order's lines into new bag lines, with modifiers that fit the current menu if possible. */
export function getAddToBagItems(
  lines: readonly OrderLine[] = [],
  products?: MenuProducts,
  productGroups?: ProductGroups,
): NewBagLine[] {
  return lines.map((ordered) => {
    const product = products?.[ordered.productId];
    const groups = fillModifiers(product, products, productGroups);
    const modifierGroups = fitModifiers(ordered.modifierGroups ?? [], groups, createRemovalTest(products));
    const childItems = getAddToBagItems(ordered.childItems, products, productGroups);
    return transformOrderItemToBagItem({ ...ordered, priceType: undefined, modifierGroups, childItems }, product);
  });
}

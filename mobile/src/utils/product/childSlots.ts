import {
  type ChildSlot,
  type ChildSlotEntry,
  defaultEntryOf,
  EProductKinds,
  type FilledChildSlot,
  type FilledSlotEntry,
  fillModifiers,
  getFlatProducts,
  getProductsStartingWithSlot,
  type ItemGroups,
  type MenuProduct,
  type MenuProducts,
  type ProductGroups,
  roundToCents,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import {
  BRANDS_WITH_COMBO_CHILD_ITEMS_UPCHARGES,
  BRANDS_WITH_COMBO_DEFAULT_BUILD_CHILD_ITEMS,
} from '../../config/features/menu';

type Combo = Pick<MenuProduct, 'childProducts'>;

/** What the combo's price already includes for this slot. If this is $2 for the drink, a $3 drink adds only $1. */
export function getDefaultPrice(slots: readonly ChildSlot[] | undefined, position: number): number {
  if (!isBrandIn(BRANDS_WITH_COMBO_CHILD_ITEMS_UPCHARGES)) return 0;
  const slot = slots?.[position];
  if (!slot) return 0;
  const isEntree = position === 0;
  const entries = isEntree ? getFlatProducts([slot]) : slot.products.flatMap((group) => group.products ?? []);
  const isCovered = ({ metadata }: ChildSlotEntry) => !isEntree && metadata?.COMBO_DEFAULT_PRICE === 'true';
  // A restaurant that doesn't sell the usual side has no entry with this mark.
  const covered = entries.find(isCovered) ?? defaultEntryOf(entries, slot);
  return covered?.price ?? 0;
}

/** `undefined` if the price of the choice is unknown. */
function upchargeOf({ price, metadata }: Pick<ChildSlotEntry, 'price' | 'metadata'>, slotDefault: number) {
  const isCovered = isBrandIn(BRANDS_WITH_COMBO_DEFAULT_BUILD_CHILD_ITEMS) && metadata?.COMBO_DEFAULT_BUILD === 'true';
  if (isCovered) return 0;
  return price == null ? undefined : Math.max(0, roundToCents(price - slotDefault)) || 0;
}

/** What the product `childId` adds to the combo's price, in the slot at `position`. */
export function getChildUpcharge(
  combo: Combo | undefined,
  position: number,
  childId: string,
  products?: MenuProducts,
): number {
  const entry = getProductsStartingWithSlot(combo?.childProducts, position).find(({ id }) => id === childId);
  const choice = entry ?? { price: products?.[childId]?.defaultPrice };
  return upchargeOf(choice, getDefaultPrice(combo?.childProducts, position)) ?? 0;
}

const NO_DEFAULT_PRICE = 0;

function fillProduct(
  entry: ChildSlotEntry,
  slotDefault: number,
  products?: MenuProducts,
  productGroups?: ProductGroups,
): FilledSlotEntry {
  const product = products?.[entry.id];
  return {
    // If the menu lacks the product, leave the id empty, or the slot's `defaultProductId` could select the product.
    ...(product ?? { id: '' }),
    isSelectedByDefault: entry.isSelectedByDefault,
    defaultPrice: upchargeOf(entry, slotDefault),
    ...(entry.metadata && { metadata: entry.metadata }),
    kind: EProductKinds.PRODUCT,
    modifiers: fillModifiers(product, products, productGroups),
  };
}

/** Here, a product's `defaultPrice` is what the product adds to the combo's price. */
export const collectFilledChildGroups = (
  combo: Combo | undefined,
  products?: MenuProducts,
  productGroups?: ProductGroups,
  itemGroups?: ItemGroups,
): FilledChildSlot[] =>
  (combo?.childProducts ?? []).map((slot, position, slots) => {
    const slotDefault = getDefaultPrice(slots, position);
    const fill = (entry: ChildSlotEntry) => fillProduct(entry, slotDefault, products, productGroups);
    const fillGroup = ({ comboSection, products: members = [] }: ChildSlotEntry, groupId: string) => ({
      ...itemGroups?.[groupId],
      id: groupId,
      kind: EProductKinds.GROUP,
      products: members.map((member) => ({ comboSection, ...fill(member) })),
    });
    return {
      ...slot,
      products: slot.products.map((entry) => (entry.groupId ? fillGroup(entry, entry.groupId) : fill(entry))),
    };
  });

/** If a slot contains groups, such as all sizes of a cola, use `collectFilledChildGroups`. */
export const collectFilledChildProducts = (
  combo: Combo | undefined,
  products?: MenuProducts,
  productGroups?: ProductGroups,
): FilledChildSlot[] =>
  (combo?.childProducts ?? []).map((slot) => ({
    ...slot,
    products: slot.products.map((entry) => fillProduct(entry, NO_DEFAULT_PRICE, products, productGroups)),
  }));

export const getDefaultSelectedProduct = <Product extends { isSelectedByDefault?: boolean }>(
  products: readonly Product[] = [],
): Product | undefined => products.find(({ isSelectedByDefault }) => isSelectedByDefault) ?? products[0];

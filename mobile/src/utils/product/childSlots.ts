import {
  type ChildSlot,
  type ChildSlotEntry,
  EProductKinds,
  type FilledChildSlot,
  type FilledSlotEntry,
  fillModifiers,
  getFlatProducts,
  type ItemGroups,
  type MenuProduct,
  type MenuProducts,
  type ProductGroups,
  roundToCents,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import {
  BRANDS_WITH_COMBO_CHILD_ITEMS_UPCHARGES,
  BRANDS_WITH_COMBO_DEFAULT_BUILD_CHILD_ITEMS,
} from '../../config/features/menu';

type Combo = Pick<MenuProduct, 'childProducts'>;

/** The product of a group whose price the combo's own price already covers. */
export const findDefaultPricedProduct = (group: ChildSlotEntry): ChildSlotEntry | undefined =>
  group.products?.find(({ metadata }) => metadata?.COMBO_DEFAULT_PRICE === 'true');

/** How much of a choice's price in this slot the combo's own price covers. */
export function getDefaultPrice(slots: readonly ChildSlot[] | undefined, position: number): number {
  if (!isBrandIn(BRAND_IDS.Nobix)) return 0;
  const entries = slots?.[position]?.products ?? [];
  const covered = position === 0 ? entries[0] : entries.map(findDefaultPricedProduct).find(Boolean);
  return covered?.price ?? 0;
}

const isDefaultBuild = (entry?: ChildSlotEntry) =>
  isBrandIn(BRANDS_WITH_COMBO_DEFAULT_BUILD_CHILD_ITEMS) && entry?.metadata?.COMBO_DEFAULT_BUILD === 'true';

const amountAbove = (price: number, slotDefault: number) => Math.max(0, roundToCents(price - slotDefault)) || 0;

/** What the child at this position adds to the combo's price on the current menu. */
export function getChildUpcharge(
  combo: Combo | undefined,
  position: number,
  childId: string,
  products?: MenuProducts,
): number {
  const entry = getFlatProducts(combo?.childProducts).find(({ id }) => id === childId);
  const price = entry ? entry.price : products?.[childId]?.defaultPrice;
  if (price === undefined || isDefaultBuild(entry)) return 0;
  return amountAbove(price, getDefaultPrice(combo?.childProducts, position));
}

function priceInSlot(entry: ChildSlotEntry, slotDefault: number): number | undefined {
  if (isDefaultBuild(entry)) return 0;
  if (entry.price == null || !isBrandIn(BRANDS_WITH_COMBO_CHILD_ITEMS_UPCHARGES)) return entry.price;
  return amountAbove(entry.price, slotDefault);
}

function fillProduct(
  entry: ChildSlotEntry,
  slotDefault: number,
  products?: MenuProducts,
  productGroups?: ProductGroups,
): FilledSlotEntry {
  const product = products?.[entry.id];
  return {
    // A product that left the menu has no id, so that it is never taken for the slot's default.
    ...(product ?? { id: '' }),
    isSelectedByDefault: entry.isSelectedByDefault,
    defaultPrice: priceInSlot(entry, slotDefault),
    ...(entry.metadata && { metadata: entry.metadata }),
    kind: EProductKinds.PRODUCT,
    modifiers: fillModifiers(product, products, productGroups),
  };
}

/** A combo's slots with their products and groups, each product priced by what it adds to the combo. */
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

/** A combo's slots with every entry read as a product, at its full price. */
export const collectFilledChildProducts = (
  combo: Combo | undefined,
  products?: MenuProducts,
  productGroups?: ProductGroups,
): FilledChildSlot[] =>
  (combo?.childProducts ?? []).map((slot) => ({
    ...slot,
    products: slot.products.map((entry) => fillProduct(entry, 0, products, productGroups)),
  }));

import {
  type ChildLine,
  createModifiersCollection,
  type FilledChildSlot,
  type FilledSlotEntry,
  type ItemGroups,
  type MenuProduct,
  type MenuProducts,
  type ModifierRow,
  roundToCents,
  type SizeGroups,
} from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { NONE_STRING } from '../../config/constants/menu';
import { UNAVAILABLE_MARK } from './availability';
import { getDefaultPrice } from './childSlots';
import { groupsOfOrderedDish } from './groupsOfOrderedDish';
import { createSingleProductPriceAndCalories } from './itemSummary';
import { joinTitles } from './modifierTexts';

/** The item in one slot of a combo, such as a cola in the drink slot. */
export type ChosenChild = Pick<ChildLine, 'productId' | 'modifierGroups'> & { price?: number; description?: string };

export type ComboChildSummary = {
  name: string;
  sizeGroupName?: string;
  parentName?: string;
  productId: string;
  isAvailable?: boolean;
  /** What the item adds to the combo's price, without its modifiers. */
  defaultPrice: number;
  totalPrice: number;
  totalCalories?: number;
  modifiers: ModifierRow[];
};

export type ComboPriceSummary = {
  totalPrice: number;
  totalCalories?: number;
  childItemsString: string;
  modifiersString: string;
  childItems: ComboChildSummary[];
  somePricesAreUnavailable: boolean;
};

const UNKNOWN_CHILD: FilledSlotEntry = { id: '', displayName: '', parentName: '', isAvailable: false };

/** The products of a size group with this `sequence` have only one size, so the app doesn't show the size. */
const NO_SIZE_SEQUENCE = 999999;

function sizeNameOf({ size = '' }: FilledSlotEntry, sizeGroups?: SizeGroups): string | undefined {
  const { name, sequence } = sizeGroups?.[size] ?? {};
  return name && name.toLowerCase() !== NONE_STRING && sequence !== NO_SIZE_SEQUENCE ? name : undefined;
}

const addCalories = (first?: number, second?: number) =>
  first !== undefined && second !== undefined ? first + second : first || second;

function startingPrice(basePrice?: number, combo?: Pick<MenuProduct, 'childProducts'>): number {
  if (basePrice && Number.isFinite(basePrice)) return basePrice;
  const slots = combo?.childProducts ?? [];
  return roundToCents(slots.reduce((sum, _, position) => sum + getDefaultPrice(slots, position), 0));
}

type ChosenCombo = {
  children?: readonly (ChosenChild | null | undefined)[];
  offered?: readonly FilledSlotEntry[];
  sizeGroups?: SizeGroups;
  itemGroups?: ItemGroups;
  products?: MenuProducts;
  /** True in checkout and for placed orders. Modifiers that the dish no longer offers are then listed, too. */
  isOrdered?: boolean;
};

/** Only set for Nobix, because other brands' combos cost as much as their items. */
type PricedCombo = {
  combo?: Pick<MenuProduct, 'childProducts'>;
  basePrice?: number;
  slots?: readonly FilledChildSlot[];
};

/** Call `summarizeCombo` instead, which passes the price data that the brand needs. */
export function comboPriceAndCalories({
  children = [],
  offered = [],
  sizeGroups,
  products,
  isOrdered,
  combo,
  basePrice,
  slots,
  itemGroups,
}: ChosenCombo & PricedCombo): ComboPriceSummary {
  const parts = children.flatMap((child) => {
    if (!child) return [];
    const entry = offered.find(({ id }) => id === child.productId);
    const product = entry ?? { ...UNKNOWN_CHILD, displayName: products?.[child.productId]?.displayName };
    // An order can contain modifiers that the dish no longer offers.
    const groups = entry && !isOrdered ? entry.modifiers : groupsOfOrderedDish(child, products);
    const collection = createModifiersCollection(groups, itemGroups, products);
    const sizeGroupName = sizeNameOf(product, sizeGroups);
    return {
      child,
      product,
      sizeGroupName,
      title: `${product.displayName ?? ''}${sizeGroupName ? ` (${sizeGroupName})` : ''}`,
      price: child.price ?? 0,
      calories: Number(product.nutritionData?.calories) || 0,
      summary: createSingleProductPriceAndCalories(collection, child.modifierGroups),
    };
  });
  const lacksPrices =
    basePrice == null ||
    !slots ||
    parts.some(({ child, summary }) => child.price == null || summary.somePricesAreUnavailable);

  return {
    totalPrice: parts.reduce(
      (sum, { price, summary }) => roundToCents(sum + price + summary.totalPrice),
      startingPrice(basePrice, combo),
    ),
    // If the menu lacks the combo, `offered` is empty, and the calories are unknown, not 0.
    totalCalories:
      offered.length > 0
        ? parts.reduce<number | undefined>(
            (sum, { calories, summary }) => addCalories(addCalories(sum, calories), summary.totalCalories),
            0,
          )
        : undefined,
    childItemsString: joinTitles(
      parts.map(({ title, product }) => title + (product.isAvailable ? '' : UNAVAILABLE_MARK)),
    ),
    modifiersString: joinTitles(parts.map(({ summary }) => summary.modifiersString)),
    childItems: parts.map(({ child, product, sizeGroupName, title, price, calories, summary }) => ({
      name: product.displayName ? title : (child.description ?? ''),
      sizeGroupName,
      parentName: product.parentName,
      productId: product.id,
      isAvailable: product.isAvailable,
      defaultPrice: price,
      totalPrice: roundToCents(price + summary.totalPrice),
      totalCalories: addCalories(calories, summary.totalCalories) || undefined,
      modifiers: summary.items,
    })),
    somePricesAreUnavailable: isBrandIn(BRAND_IDS.Nobix) && lacksPrices,
  };
}

/*
 * Holds independent helpers for bag lines, discounts, menu categories, product sizes and pickup
 * times. They share no state and build new arrays and objects instead of changing their arguments.
 */
import {
  type BagLine,
  ETallyDiscountProvidedType,
  type FilledModifierItem,
  getProductCategories,
  type MenuCategory,
  type MenuProducts,
  type Offer,
  type OrderRecord,
  type TimeSlot,
} from '@corvane/core';
import { isBrandIn } from '../config/brand';
import { DATE_FORMAT } from '../config/constants/dateFormats';
import { BRANDS_WITH_CHILD_PRODUCT_CATEGORIES } from '../config/features/menu';
import { inTimeZone, toUtcIso } from './hours/zonedTime';
import type { OrderItem } from './menu/productCategories';
import { BUY_X_AND_Y } from './offers/offerKinds';
import { isProductAvailable } from './product/availability';
import { groupByKey } from './product/grouping';

// Nothing in the app uses these names. They are kept as public exports of `utils/index.ts`.

export const EXCLUDE_ELIGIBLE_SPEND_Y = [...BUY_X_AND_Y];

export enum ERequestLocationAccuracyPurposeKeys {
  CHECK_IN = 'CHECK-IN',
}

/**
 * `idsToRemove` holds line item ids, but the result holds product ids. Two unavailable lines with
 * the same product give its id twice.
 */
export const getUnavailableItemIds = (
  products: MenuProducts | undefined,
  lines: readonly BagLine[] = [],
  idsToRemove: readonly number[] = [],
): string[] =>
  lines
    .filter((line) => !idsToRemove.includes(line.lineItemId) && !isProductAvailable(line.productId, products))
    .map(({ productId }) => productId);

export const rewardType = { OFFER_REWARD: ETallyDiscountProvidedType.OFFER_REWARD } as const;

export function getAppliedAutoDiscounts(
  lines: readonly { productId: string }[],
  autoDiscountOf: (productId: string) => Pick<Offer, 'id' | 'code'> | null | undefined,
): Pick<Offer, 'id' | 'code'>[] {
  // `flatMap` drops the empty array that stands for a product without a discount.
  const discounts = lines.flatMap(({ productId }) => autoDiscountOf(productId) ?? []);
  // The key is the JSON of both values, because joining them directly could mix up pairs: "1" and
  // "23" would look like "12" and "3".
  return groupByKey(discounts, ({ id, code }) => JSON.stringify([id, code])).map(([{ id, code }]) => ({ id, code }));
}

/**
 * An order without discounts gets an empty list.
 */
export const getOrdersWithOfferTypes = (orders: readonly OrderRecord[] = []): OrderRecord[] =>
  orders.map((order) => ({
    ...order,
    discounts: (order.discounts ?? []).map((discount) => ({ ...discount, offerType: discount.type })),
  }));

export function getOrderItemsCategories(
  categories: readonly MenuCategory[] = [],
  allCategories: readonly MenuCategory[] = [],
  products?: MenuProducts,
  items: readonly OrderItem[] = [],
): MenuCategory[] {
  // Calls itself for child items, but only for the brands in the list. If an item's own product
  // isn't in `products`, its children are skipped too.
  const categoriesOf = ({ productId, id = '', childItems = [] }: OrderItem): MenuCategory[] => {
    const product = products?.[productId ?? id];
    if (!product) return [];
    const children = isBrandIn(BRANDS_WITH_CHILD_PRODUCT_CATEGORIES) ? childItems : [];
    return [...getProductCategories(categories, allCategories, products, product), ...children.flatMap(categoriesOf)];
  };
  // The same category can come from several items, so only the first one with each `categoryId` is
  // kept.
  return groupByKey(items.flatMap(categoriesOf), ({ categoryId }) => categoryId).map(([first]) => first);
}

/**
 * An empty string becomes 0, and text that isn't a number becomes NaN.
 */
export const toNumberIfString = <Value>(value: Value | string): Value | number =>
  typeof value === 'string' ? Number(value) : value;

export const showProductSizeUnavailableMessage = (sizes?: readonly unknown[], areAllUnavailable?: boolean): boolean =>
  !!sizes?.length && !areAllUnavailable;

/**
 * An item whose `isAvailable` is undefined doesn't count as unavailable.
 */
export const hasUnavailableModifierInBase = (
  items: readonly FilledModifierItem[] | undefined,
  productId: string,
): boolean => !!items?.some((item) => item.modifierProductId === productId && item.isAvailable === false);

/**
 * Pairs each time with the one after it, so the last time starts no pair. Equal neighbors are
 * skipped: 10, 11, 11, 12 gives [10, 11] and [11, 12].
 */
export const pairAndFormatTimes = (times: readonly string[]) =>
  times.flatMap((time, index): [string, string][] => {
    const next = times[index + 1];
    return next && next !== time ? [[time, next]] : [];
  });

export function groupDatesByDay(slots?: TimeSlot): Record<string, string[]> | undefined {
  if (!slots?.times) return undefined;
  const days: Record<string, string[]> = {};
  // Times that can't be parsed are left out, so a day with no valid time gets no key.
  for (const time of slots.times.map((text) => inTimeZone(text, slots.timezone)).filter(({ isValid }) => isValid)) {
    // The key is the day in the slots' time zone, while the list holds UTC strings, so the two
    // dates can differ for a late slot.
    const date = time.toFormat(DATE_FORMAT);
    days[date] ??= [];
    days[date].push(toUtcIso(time));
  }
  return days;
}

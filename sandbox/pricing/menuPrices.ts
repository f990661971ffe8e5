import {
  ActionCodes,
  type ChildSlot,
  EServiceType,
  type MenuProduct,
  type MenuProducts,
  type ModifierGroup,
  type PricedLine,
  PriceType,
  type SelectedModifier,
  type SelectedModifierGroup,
  type StoreInfo,
  TALLY_EXCEPTION_CODE,
  type TallyErrorEntry,
} from '@corvane/core/domain';
import { type Cents, sum, toCents, toDollars } from '../money';
import { isWithinHours, serviceOf } from '../orders/storeTimes';
import type { SentLine } from './bagSchemas';

const { ITEMS_OR_MODIFIERS_ARE_FAILED, PRICE_CHANGE_ERROR_CODE, PRODUCT_AVAILABILITY_EXCEPTION_CODE } =
  TALLY_EXCEPTION_CODE;

/** A bag line with its menu prices, such as a happy hour price. Offers and promo codes aren't subtracted yet. */
export type MenuPricedLine = {
  productId: string;
  quantity: number;
  /** The price without modifiers. For a combo without its own price, this is the sum of its items. */
  basePrice: Cents;
  /** The items of a combo, with their prices in this combo. */
  parts: { productId: string; price: Cents }[];
  /** The price of one unit, including all modifiers. For a combo, this is the price of the whole meal. */
  unitTotal: Cents;
  /** The discount of a promotion or happy hour, which is already subtracted from `basePrice`. */
  markdown: Cents;
  /** This line in the back end's format, with prices in dollars, for the response to the app. */
  shown: PricedLine;
};

const choicesOf = ({ products }: ChildSlot) => products.flatMap((entry) => entry.products ?? [entry]);

/** Without promotions. A combo without a price of its own costs as much as its default items. */
export function regularPriceOf({ defaultPrice, childProducts = [] }: MenuProduct): Cents {
  const defaults = childProducts.map((slot) => choicesOf(slot).find(({ id }) => id === slot.defaultProductId));
  return toCents(defaultPrice) || sum(defaults, (choice) => toCents(choice?.price));
}

/** Without `chosen`, returns how many units the dish contains by default. */
function unitsIn({ modifierItems = [] }: ModifierGroup, chosen?: SelectedModifier[]): number {
  if (!chosen) return sum(modifierItems, ({ defaultQuantity = 0 }) => defaultQuantity);
  // Like the app, don't count "extra onions" if the dish contains onions by default, so that the choice is accepted.
  const uncounted = modifierItems.flatMap((item) => (item.defaultQuantity ? (item.modifierItems ?? []) : []));
  return sum(chosen, ({ productId, quantity }) =>
    uncounted.some(({ modifierProductId }) => modifierProductId === productId) ? 0 : quantity,
  );
}

/** Returns how many units of each added modifier are free. */
function freeUnitsOf({ freeQuantity = 0, modifierItems = [] }: ModifierGroup, chosen: SelectedModifier[]) {
  const items = modifierItems.flatMap((item) => [item, ...(item.modifierItems ?? [])]);
  const choices = chosen.map(({ productId, quantity }) => {
    const {
      defaultQuantity = 0,
      price = 0,
      actionCodes,
    } = items.find(({ modifierProductId }) => modifierProductId === productId) ?? {};
    const included = Math.min(quantity, defaultQuantity);
    // A removal, such as "no onions", doesn't use up the group's free units (`freeQuantity`).
    const added = actionCodes?.includes(ActionCodes.NO) ? 0 : quantity - included;
    return { productId, price, included, added };
  });
  // Default units that the customer keeps also use up the group's free units. `left` is what remains for added units.
  let left = Math.max(0, freeQuantity - sum(choices, ({ included }) => included));
  const units = new Map<string, number>();
  for (const { productId, added } of choices.sort((one, other) => one.price - other.price)) {
    const free = Math.min(added, left);
    left -= free;
    units.set(productId, free);
  }
  return units;
}

function isServedAt({ validityIntervals = [] }: MenuProduct, store: StoreInfo, time: number): boolean {
  const ranges = validityIntervals
    .flatMap(({ Time = [] }) => Time)
    .flatMap(({ dayOfTheWeek, value }) => {
      const [openTime, closeTime] = value.split('/');
      const isTwentyFourHourService = value === '00:00/00:00';
      return dayOfTheWeek.map((dayOfWeek) => ({ dayOfWeek, openTime, closeTime, isTwentyFourHourService }));
    });
  // Check each range alone, because `isWithinHours` only reads the first one of a weekday.
  return ranges.length === 0 || ranges.some((range) => isWithinHours([range], store, time));
}

/** `time` decides, for example, whether happy hour prices apply. `problems` are the reasons to reject the order. */
export function priceFromMenu(
  sent: SentLine[],
  menu: MenuProducts,
  store: StoreInfo,
  time: number,
  /** After `answers.setOther(true)`, the app's menu lacks most maximums, so the app can't check them. */
  ignoresModifierLimits = false,
) {
  const problems = new Map<string, TallyErrorEntry>();
  const fail = (productId: string, why: string, reasonCode = ITEMS_OR_MODIFIERS_ARE_FAILED) =>
    problems.set(productId, { reasonCode, productId, message: `${why} [${productId}]` });

  function priceModifiers(owner: MenuProduct | undefined, chosen: SelectedModifierGroup[] = []) {
    for (const group of owner?.modifiers ?? []) {
      const { productGroupId, minQuantity = 0, modifierItems = [] } = group;
      const chosenHere = chosen.find(({ productId }) => productId === productGroupId)?.modifiers;
      // Ignore the minimum of groups without choices, such as "Today’s Relish", so that customers can order the dish.
      if (modifierItems.length > 0 && unitsIn(group, chosenHere) < minQuantity) {
        fail(owner?.id ?? '', `Choose from ${productGroupId}`);
      }
    }

    let cents = 0;
    const modifierGroups = chosen.map(({ productId: groupId, modifiers = [] }): SelectedModifierGroup => {
      const group = owner?.modifiers?.find(({ productGroupId }) => productGroupId === groupId);
      const items = group?.modifierItems?.flatMap((item) => [item, ...(item.modifierItems ?? [])]);
      if (group && unitsIn(group, modifiers) > (group.maxQuantity ?? Number.POSITIVE_INFINITY)) {
        fail(owner?.id ?? '', `Too many of ${groupId}`);
      }
      const freeUnits = group && freeUnitsOf(group, modifiers);

      const priced = modifiers.map(({ productId, quantity, sizeGroupId, modifierGroups }) => {
        const item = items?.find(({ modifierProductId }) => modifierProductId === productId);
        const limit = ignoresModifierLimits ? undefined : item?.maxQuantity;
        const { isAvailable, withoutAnything } = menu[productId] ?? {};
        const isRefusal = withoutAnything || item?.actionCodes?.includes(ActionCodes.NO);
        if (quantity > 0 && !isAvailable && !isRefusal) fail(productId, 'Not available');
        else if (quantity > (item ? (limit ?? quantity) : 0)) fail(productId, `Not offered so in ${groupId}`);

        const added = Math.max(0, quantity - (item?.defaultQuantity ?? 0));
        const free = freeUnits?.get(productId) ?? 0;
        const nested = priceModifiers(quantity > 0 ? menu[productId] : undefined, modifierGroups);
        cents += (added - free) * toCents(item?.price) + nested.cents;
        const price = added > free ? (item?.price ?? 0) : 0;
        return { productId, quantity, price, sizeGroupId, modifierGroups: modifierGroups && nested.modifierGroups };
      });
      return { productId: groupId, modifiers: priced };
    });
    return { cents, modifierGroups };
  }

  function priceChildren(combo: MenuProduct | undefined, { productId, lineItemId, childItems = [] }: SentLine) {
    const slots = combo?.childProducts ?? [];
    if (combo && childItems.length !== slots.length) fail(productId, `Fill ${slots.length} slots`);

    return childItems.map((child, index) => {
      const slot = slots[index];
      const entryOf = (wanted?: string) => slot && choicesOf(slot).find(({ id }) => id === wanted);
      const product = menu[child.productId];
      if (!entryOf(child.productId) || !product?.isAvailable) fail(child.productId, `Not available in ${productId}`);

      // The combo's own price includes the default items, so add only the difference for more expensive ones.
      const included = combo?.defaultPrice ? toCents(entryOf(slot?.defaultProductId)?.price) : 0;
      const price = Math.max(0, toCents(entryOf(child.productId)?.price) - included);
      const { cents, modifierGroups } = priceModifiers(product, child.modifierGroups);
      const shown: PricedLine = {
        lineItemId: child.lineItemId ?? lineItemId + index + 1,
        productId: child.productId,
        description: product?.displayName,
        price: toDollars(price),
        quantity: child.quantity,
        modifierGroups,
      };
      const part = { productId: child.productId, price: toCents(entryOf(child.productId)?.price) };
      return { cents: (price + cents) * child.quantity, part, shown };
    });
  }

  /** Returns the product's valid prices, the lowest first. */
  function currentPrices({ defaultPrice, promoPrice, happyHourPrice }: MenuProduct) {
    const prices: { cents: Cents; priceType?: PriceType }[] = [{ cents: toCents(defaultPrice) }];
    if (promoPrice) prices.push({ cents: toCents(promoPrice), priceType: PriceType.PROMO });
    if (happyHourPrice && isWithinHours(serviceOf(store, EServiceType.HAPPY_HOUR)?.hours ?? [], store, time)) {
      prices.push({ cents: toCents(happyHourPrice), priceType: PriceType.HAPPY_HOUR });
    }
    return prices.sort((one, other) => one.cents - other.cents);
  }

  const lines = sent.map((line): MenuPricedLine => {
    const { lineItemId, productId, quantity } = line;
    const product = Object.hasOwn(menu, productId) ? menu[productId] : undefined;
    const prices = product ? currentPrices(product) : [];
    const { cents: ownPrice, priceType } = prices[0] ?? { cents: toCents(line.price) };

    // Accept the regular price, too, because Nobix's app sends it during promotions.
    const hasValidPrice = prices.some(({ cents }) => cents === toCents(line.price));
    if (!product?.isAvailable || product.isSaleable === false || !isServedAt(product, store, time)) {
      fail(productId, 'Not available', PRODUCT_AVAILABILITY_EXCEPTION_CODE);
    } else if (!hasValidPrice) {
      const products = [{ productId, actualPrice: toDollars(ownPrice), requestedPrice: line.price }];
      problems.set(productId, {
        reasonCode: PRICE_CHANGE_ERROR_CODE,
        message: `The price has changed [${productId}]`,
        products,
      });
    }

    const { cents, modifierGroups } = priceModifiers(product, line.modifierGroups);
    const children = priceChildren(product, line);
    return {
      productId,
      quantity,
      basePrice: ownPrice || sum(children, ({ part }) => part.price),
      parts: children.map(({ part }) => part),
      unitTotal: ownPrice + cents + sum(children, (child) => child.cents),
      markdown: (prices.at(-1)?.cents ?? ownPrice) - ownPrice,
      shown: {
        lineItemId,
        productId,
        description: product?.displayName,
        price: toDollars(ownPrice),
        priceType,
        quantity,
        modifierGroups,
        childItems: children.map(({ shown }) => shown),
      },
    };
  });

  return { lines, problems: [...problems.values()] };
}

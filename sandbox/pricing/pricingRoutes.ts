/*
 * Answers two kinds of price request: a tally of a complete bag, and a preview of what chosen
 * offers would save. The tally prices the bag through `priceBag`, then stores a quote whose id
 * goes back as `idempotentId`, so that a later order can be matched to it. The preview prices the
 * lines from the menu, gathers usable offers and automatic discounts, and shapes the resulting
 * portions differently for each brand. It stores no quote.
 */
import { type BagDiscount, EMenuTypes, type TallyResponse } from '@corvane/core/domain';
import { z } from 'zod';
import { isoOf } from '../durations';
import type { AddEndpoint } from '../http/backEnd';
import { Refusal } from '../http/Refusal';
import { sum, toDollars, toPriceText } from '../money';
import type { Shopper } from '../offers/promoCodes';
import { runningAutoDiscounts, usableOffer } from '../offers/redemption';
import type { World } from '../world';
import { bagFields, deviceInfoSchema, linesSchema } from './bagSchemas';
import { calculateDiscounts, subTotalOf } from './bill';
import type { Portion } from './discounts';
import { type MenuPricedLine, priceFromMenu } from './menuPrices';
import { priceBag } from './priceBag';

const tallyRules = {
  query: { location: z.string(), menuType: z.enum(EMenuTypes), channel: z.string() },
  body: z.strictObject({
    ...bagFields,
    udpCorrelationId: z.string().optional(),
    deviceInfo: deviceInfoSchema.optional(),
  }),
};

/**
 * The pickup time must carry `Z` or an offset, so `Date.parse` gives the same instant whatever the
 * server's time zone.
 */
const discountBody = z.strictObject({
  offers: z.array(z.strictObject({ id: z.string() })),
  order: z.strictObject({
    deviceInfo: deviceInfoSchema.optional(),
    subTotal: z.string(),
    items: linesSchema,
    fulfillment: z.strictObject({ locationId: z.string(), pickupDateAndTime: z.iso.datetime({ offset: true }) }),
  }),
});

function discountLine({ line, quantity, offer, saving, partIds }: Portion<MenuPricedLine>) {
  const offers = offer && [{ id: offer.id, code: offer.userOfferId, userOfferId: offer.userOfferId, name: offer.name }];
  const covered = { discountableQuantity: offer ? quantity : 0, offers };
  return {
    ...line.shown,
    ...covered,
    menuId: line.productId,
    quantity,
    discountedPrice: toDollars(line.basePrice - saving),
    childItems: line.shown.childItems?.map((child) =>
      partIds.includes(child.productId) ? { ...child, ...covered } : child,
    ),
  };
}

/** Doesn't check whether products are sold out, because `priceBag` does so before the customer can order. */
function bagDiscount(world: World, shopper: Shopper, { offers, order }: z.infer<typeof discountBody>): BagDiscount {
  const { brand } = shopper;
  const store = world.catalog.storeOf(brand, order.fulfillment.locationId);
  const { products } = world.catalog.menuOf(brand, store.storeId);
  const { lines } = priceFromMenu(order.items, products, store, world.clock.now());
  // Offers are checked against the pickup time, whereas menu prices are those of the sandbox's
  // current time.
  const time = Date.parse(order.fulfillment.pickupDateAndTime);
  // The `Set` keeps an offer that was sent twice from counting twice. Offers that can't be used
  // are dropped without an error.
  const usable = [...new Set(offers.map(({ id }) => id))].flatMap(
    (id) => usableOffer(world, shopper, store, id, time) ?? [],
  );
  const all = [...usable, ...runningAutoDiscounts(world, brand, store)];
  const { portions, amounts } = calculateDiscounts(brand, store, lines, all, products);
  // The subtotal is a parameter because the brands count it differently. With amounts of 200 and
  // 50, a subtotal of 1000 gives a discounted price of 750.
  const totals = (subTotal: number) => ({
    subTotal: toPriceText(subTotal),
    discountedPrice: toPriceText(subTotal - sum([...amounts.values()], Number)),
  });

  // Like Nobix's servers, split lines that are partly discounted. All parts have the same `lineItemId`.
  if (brand === 'NOBIX') return { ...totals(subTotalOf(lines)), items: portions.map(discountLine) };

  // One item per line here, never split. If 1 of 3 units is discounted, `discountableQuantity` is
  // 1, but `quantity` is set back to 3. Portions are matched by object identity, so `lines` must
  // be the very array given to `calculateDiscounts`.
  const items = lines.map((line) => {
    const portion = portions.find((candidate) => candidate.line === line && candidate.offer);
    return { ...discountLine(portion ?? { line, quantity: 0, saving: 0, partIds: [] }), quantity: line.quantity };
  });
  // Mervos' app expects a subtotal without happy-hour discounts. Otherwise, it requests the discount again.
  const subTotalAtRegularPrices = subTotalOf(lines) + sum(lines, ({ markdown, quantity }) => markdown * quantity);
  return { ...totals(subTotalAtRegularPrices), items };
}

export function addPricingRoutes(endpoint: AddEndpoint, world: World): void {
  endpoint('POST /bag/tally', tallyRules, (call): TallyResponse => {
    const { account, brand, query, body } = call;
    const { customerId, locationId, fulfillmentType } = body;
    if (query.location !== locationId)
      throw new Refusal(400, 'INVALID_REQUEST', 'Query and body name different stores');
    // Guests may leave out `customerId`. If they send one, it is refused, because there is no
    // account to match it.
    if (customerId && customerId !== account?.id)
      throw new Refusal(400, 'INVALID_REQUEST', 'The body names another customer');

    // Pricing comes first, so a bag that `priceBag` refuses by throwing leaves no quote behind.
    const { bill, time, appliedOffers } = priceBag(world, call, body);
    return {
      ...bill,
      idempotentId: world.quotes.add(call, body, appliedOffers).id,
      brandId: brand,
      sellingChannel: query.channel,
      currencyCode: 'USD',
      fulfillment: { fulfillmentType, pickupTime: isoOf(time), locationId, storeLocation: { locationId } },
    };
  });

  for (const route of ['POST /customer/account/discount', 'POST /guest/discount'] as const) {
    endpoint(route, { body: discountBody }, (call) => bagDiscount(world, call, call.body));
  }
}

import type { TallyResponse } from '@corvane/core/domain';
import { BRANDS, type Brand } from '../brand';
import type { SentLine } from '../pricing/bagSchemas';
import { standardLine } from '../pricing/standardLine';
import type { Sandbox } from '../startSandbox';

/** Noon in Chicago, on a Wednesday. */
export const NOON = '2031-03-05T18:00:00.000Z';

const CONTACT = { email: 'alex@example.com', firstName: 'Alex', lastName: 'Rivera', phoneNumber: '3125550142' };

/** A product id, or `[productId, change]`. `change` overrides fields of the bag line, such as `quantity`. */
export type ProductWish = string | [productId: string, change: Partial<SentLine>];

/** Sends requests to the sandbox by functions such as `price` and `submit`. For a guest, `email` is `null`. */
export function customerOf(sandbox: Sandbox, brand: Brand, email: string | null = CONTACT.email) {
  const storeId = `${BRANDS.indexOf(brand) + 1}001`;

  async function call(route: string, body?: unknown) {
    const [method, path] = route.split(' ');
    const answer = await sandboxFetch(`${sandbox.url}/api${path}`, {
      method,
      body: body === undefined ? undefined : JSON.stringify(body),
      headers: {
        brandId: brand,
        'channel-id': 'MOBILE',
        'CORV-API-KEY': 'sandbox',
        'Session-Id': 'phone',
        ...(body === undefined ? {} : { 'content-type': 'application/json' }),
        ...(email ? { authorization: `Bearer ${await sandbox.accounts.tokenFor(brand, email)}` } : {}),
      },
    });
    return answer.json();
  }

  const linesOf = (wishes: ProductWish[]): SentLine[] =>
    wishes.map((wish, index) => {
      const [productId, change] = typeof wish === 'string' ? [wish] : wish;
      return { ...standardLine(sandbox.catalog.menuOf(brand).products, productId, index * 100 + 101), ...change };
    });

  const bagOf = (wishes: ProductWish[], more: object = {}) => ({
    ...CONTACT,
    locationId: storeId,
    fulfillmentType: 'PICKUP',
    isAsap: true,
    products: linesOf(wishes),
    ...more,
  });

  function price(wishes: ProductWish[], more?: object): Promise<TallyResponse> {
    const bag = bagOf(wishes, more);
    return call(`POST /bag/tally?location=${bag.locationId}&menuType=ALLDAY&channel=MOBILE`, bag);
  }

  return {
    call,
    linesOf,
    price,
    submit: (wishes: ProductWish[], payments: object[], more?: object) =>
      call('POST /order/submit', { orderData: bagOf(wishes, more), payments, deviceId: '' }),
    promo: (action: 'apply' | 'remove', promocode: string, id = storeId) =>
      call(`POST /customer/rewards/${action}`, {
        customerTimezone: 'America/Chicago',
        deviceInfo: { deviceId: '' },
        location: { id },
        promocode,
      }),
  };
}

/** `code` is the offer's `userOfferId`, not a promo code. */
export const withOffer = (code: string) => ({
  discounts: { discountType: 'PROVIDED', discountDetails: [{ type: 'OFFER_CODE', code }] },
});

/** `quantities` contains the id and the quantity of each selected modifier. */
export const selectedModifierGroup = (groupId: string, quantities: Record<string, number>) => ({
  productId: groupId,
  modifiers: Object.entries(quantities).map(([productId, quantity]) => ({ productId, quantity })),
});

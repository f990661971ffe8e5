import { fieldAt, sumOf } from '@corvane/core';
import { callsTo } from '@corvane/platform/testing';
import { BURGER, eventsNamed, placeOrder } from '../../../../testing/checkout';
import { startApp } from '../../../../testing/startApp';

type Item = { price: number; quantity: number };

const COMBO = { Mervos: 'hearth-classic-meal-medium', ZAQ: 'kickoff-bundle', Nobix: 'cruiser-combo-medium' };

it.each(['Mervos', 'ZAQ', 'Nobix'] as const)(
  'the items in %s’s events add up to what was paid for the food',
  async (brand) => {
    const app = await startApp({ brand, signedIn: true, restaurant: true });
    app.add(BURGER[brand], { quantity: 3 });
    app.add(COMBO[brand], { quantity: 2 });
    app.redeem('set-price');
    const { subTotal = 0, discounts } = await placeOrder(app);
    const paid = subTotal - sumOf(discounts, ({ amount }) => amount);

    const itemLists = [...eventsNamed('begin_checkout'), ...eventsNamed('purchase')].map((event) =>
      fieldAt(event, 'items'),
    );
    const productLists = callsTo('customerData', 'logCommerceEvent').map(([event]) => fieldAt(event, 'products'));
    const lists = [...itemLists, ...productLists] as Item[][];
    expect(lists.map((items) => sumOf(items, ({ price, quantity }) => price * quantity))).toEqual(
      Array(4).fill(expect.closeTo(paid)),
    );
  },
);

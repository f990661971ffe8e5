import { callsTo } from '@corvane/platform/testing';
import { TALLY_EXCEPTION_CODE } from '../../domain/enums/errors';
import { EProductKind } from '../../domain/enums/menu';
import type { BagLine } from '../../domain/records/bagLine';
import { aBagLine, aProduct, aStore, productsOf } from '../../testing/builders';
import { createTestStore } from '../../testing/createTestStore';
import { sandboxPerTest } from '../../testing/sandboxPerTest';
import { addOfferToBagAction, addReorderBagItems, addToBag, setBagItems, setCondimentsCount } from '../actions/bag';
import { setMenuProducts } from '../actions/menu';
import { pickStoreAction } from '../actions/userData';

const server = sandboxPerTest();
const brandSwitches = { updateModifierPriceIfUndefined: true, childProductModifierItemsSupport: false };

function withBag(...lines: BagLine[]) {
  const app = createTestStore();
  const menu = productsOf(
    aProduct({ id: 'burger', defaultPrice: 6 }),
    aProduct({ id: 'fries', defaultPrice: 2 }),
    aProduct({ id: 'ketchup', defaultPrice: 0, productKind: EProductKind.CONDIMENTS }),
  );
  app.dispatch(pickStoreAction(aStore()));
  app.dispatch(setMenuProducts(menu));
  app.dispatch(setBagItems(lines));
  return { ...app, additions: () => app.actions.filter(addToBag.match), lines: () => app.getState().bag.items };
}

test("a reorder adds the lines that still have a price, in the same order and at today's prices", () => {
  const { dispatch, additions } = withBag();
  const past = ['fries', 'gone', 'ketchup', 'burger'].map((productId) => aBagLine({ productId, price: 1 }));

  dispatch(addReorderBagItems(past, brandSwitches));

  const meta = { ...brandSwitches, shouldHideToast: true };
  expect(additions()).toEqual([
    addToBag(aBagLine({ productId: 'fries', price: 2 }), meta),
    addToBag(aBagLine({ productId: 'burger', price: 6 }), meta),
  ]);
});

test('the feedback service is told of each added line and offer', async () => {
  const { dispatch, settled } = withBag();
  dispatch(addToBag(aBagLine()));
  dispatch(addOfferToBagAction({ id: 'offer' }));
  await settled();
  expect(callsTo('feedback', 'engage')).toEqual([['addToBag'], ['addReward']]);
});

test('missing condiments are added one by one, for free and without checking their availability', () => {
  const { dispatch, additions } = withBag(aBagLine({ productId: 'ketchup' }));

  dispatch(setCondimentsCount({ ketchup: 3, unknown: 2 }, brandSwitches));

  const unit = addToBag(
    { productId: 'ketchup', price: 0, quantity: 1, listName: EProductKind.CONDIMENTS },
    { ...brandSwitches, shouldHideToast: true, skipAvailabilityCheck: true },
  );
  expect(additions()).toEqual([unit, unit]);
});

test.each([
  [[4], 1, [1]],
  [[2, 3], 4, [2, 2]],
  [[1, 1], 1, [1]],
  [[3, 2], 2, [1, 1]],
  [[2, 1, 2], 2, [1, 1]],
  [[2], 2, [2]],
])('condiment lines of %j units brought to %i become %j', (quantities, wanted, expected) => {
  const held = quantities.map((quantity) => aBagLine({ productId: 'ketchup', quantity }));
  const { dispatch, lines } = withBag(...held);
  dispatch(setCondimentsCount({ ketchup: wanted }, brandSwitches));
  expect(lines().map((line) => line.quantity)).toEqual(expected);
});

test('if a pricing call is rejected because of a changed price, every line of the product gets the new price', async () => {
  const { dispatch, endpoints, lines } = withBag(
    aBagLine({ lineItemId: 201 }),
    aBagLine({ lineItemId: 301, productId: 'fries', price: 2 }),
    aBagLine({ lineItemId: 501 }),
  );
  const products = [{ productId: 'burger', actualPrice: '6.50' }];
  const errors = [{ reasonCode: TALLY_EXCEPTION_CODE.PRICE_CHANGE_ERROR_CODE, products }];
  server.refuse('POST /bag/tally', 400, { data: { errors } });

  await dispatch(endpoints.postTally.initiate({}));

  expect(lines()).toMatchObject([
    { lineItemId: 201, price: 6.5 },
    { lineItemId: 301, price: 2 },
    { lineItemId: 501, price: 6.5 },
  ]);
});

/*
 * Tests the bag slice inside a whole test store, so that actions take the same path as in the app.
 * `aBagOf` fills a bag with available and unavailable lines and returns what a test needs to
 * change and read it. Many tests are about line ids, because both kinds of line share one range of
 * ids and marks for removal refer to them.
 */
import type { BagLine } from '../../domain/records/bagLine';
import { aBagLine, anOffer } from '../../testing/builders';
import { createTestStore } from '../../testing/createTestStore';
import { logoutSuccess } from '../actions/auth';
import { addOfferToBagAction, clearBag, setBagItems } from '../actions/bag';

const linesWithIds = (...ids: number[]) =>
  ids.map((lineItemId) => aBagLine({ lineItemId, productId: `p${lineItemId}` }));
const idsOf = (lines: { lineItemId?: number }[] = []) => lines.map((line) => line.lineItemId);

function aBagOf(items: BagLine[], unavailableItems: BagLine[] = []) {
  const { dispatch, getState, slices } = createTestStore();
  // `forceSet` stores the lines with exactly the given ids, without the check for repeated ones.
  dispatch(setBagItems(items, { forceSet: true }));
  dispatch(slices.bag.actions.setUnavailableItems({ unavailableItems }));
  // `bag` is a function, because each change creates a new state and a value read earlier would be
  // out of date.
  return { dispatch, actions: slices.bag.actions, bag: () => getState().bag };
}

test('a new line gets an id after the unavailable ones, and its items get the next ones', () => {
  // The highest id, 301, belongs to the unavailable line. So the new line gets 401, and its two
  // items get 402 and 403.
  const { dispatch, actions, bag } = aBagOf(linesWithIds(101, 201), linesWithIds(301));
  const child = { productId: 'fries', price: 0, quantity: 1 };

  dispatch(actions.addNewItemToBag({ productId: 'combo', price: 9, quantity: 1, childItems: [child, child] }));

  expect(bag().items[2]).toMatchObject({ lineItemId: 401, categoryValidity: [] });
  expect(idsOf(bag().items[2]?.childItems)).toEqual([402, 403]);
});

// In the second case, the repeated 101 can't become 201, which the last line has, so it becomes
// 301. In the last case, the lines with id 0 get 201 and 301, the first ids after 101.
test.each([
  ['keep their ids', [201, 401], [], [201, 401]],
  ['with a repeated id take the next free one, not that of a later line', [101, 101, 201], [], [101, 301, 201]],
  ['give way to an unavailable line', [101, 301], [301], [101, 401]],
  ['without an id get one', [0, 101, 0], [], [201, 101, 301]],
])("lines that replace the bag's lines %s", (_title, given, unavailable, expected) => {
  const { dispatch, bag } = aBagOf([], linesWithIds(...unavailable));
  dispatch(setBagItems(linesWithIds(...given)));
  expect(idsOf(bag().items)).toEqual(expected);
});

test('only lines that are still marked are removed, also after all lines were replaced', () => {
  const { dispatch, actions, bag } = aBagOf(linesWithIds(201, 301, 401), linesWithIds(501));
  dispatch(actions.markItemsToRemove([301, 401]));
  dispatch(actions.markItemsToRemove([501, 301]));
  dispatch(actions.undoItemToRemove(401));
  expect(bag().itemsIdsToRemove).toEqual([301, 501]);

  // The lines are replaced by themselves and keep their ids, so their marks must still hold. The
  // removal then takes 301 from the lines and 501 from the unavailable ones.
  dispatch(setBagItems(bag().items));
  dispatch(actions.removeMarkedItems());

  expect(bag().items.map((line) => line.productId)).toEqual(['p201', 'p401']);
  expect(bag()).toMatchObject({ unavailableItems: [], itemsIdsToRemove: [] });
});

test.each([
  ['the bag was cleared', clearBag()],
  ['its line was dropped', setBagItems([])],
])('a new line is not marked for removal after %s', (_title, action) => {
  const { dispatch, actions, bag } = aBagOf(linesWithIds(101));
  dispatch(actions.markItemsToRemove([101]));
  dispatch(action);
  // The bag is empty by now, so the new line gets 101 again. A mark left over from the old line
  // would point to the new one.
  dispatch(actions.addNewItemToBag(aBagLine()));
  expect(bag()).toMatchObject({ items: [{ lineItemId: 101 }], itemsIdsToRemove: [] });
});

test('quantities rise by the given amount, else by one, and never fall below one', () => {
  const { dispatch, actions, bag } = aBagOf(linesWithIds(101, 201));
  dispatch(actions.incrementBagItem({ lineItemId: 201, quantity: 3 }));
  dispatch(actions.incrementBagItem({ lineItemId: 201, quantity: 0 }));
  dispatch(actions.incrementBagItem(201));
  dispatch(actions.decrementBagItem(201));
  dispatch(actions.decrementBagItem(101));
  expect(bag().items.map((line) => line.quantity)).toEqual([1, 5]);
});

test('an unavailable line that an edit makes equal to another line is merged with it', () => {
  const { dispatch, actions, bag } = aBagOf(
    [aBagLine()],
    [aBagLine({ lineItemId: 201, productId: 'sold-out', quantity: 2 })],
  );
  dispatch(actions.modifyBag({ lineItemId: 201, productId: 'burger', price: 5 }, { isUnavailableItem: true }));
  expect(bag()).toMatchObject({ items: [{ lineItemId: 101, quantity: 3 }], unavailableItems: [] });
});

test.each([
  ['clearing the bag keeps the promo code alone', clearBag(), { lineCount: 0, offers: ['promo'], promoCode: 'promo' }],
  ['signing out keeps the lines alone', logoutSuccess(), { lineCount: 1, offers: [], promoCode: undefined }],
])('%s', (_title, action, { lineCount, offers, promoCode }) => {
  const { dispatch, actions, bag } = aBagOf([aBagLine()], [aBagLine({ lineItemId: 201, productId: 'sold-out' })]);
  // The second `a` must not be added. The offer `promo` is also the promo code's offer, so it is
  // in both places when the action runs.
  for (const id of ['a', 'promo', 'a']) dispatch(addOfferToBagAction({ id }));
  dispatch(actions.addPromoCodeToBag(anOffer({ id: 'promo' })));
  dispatch(actions.setCalculatedBagDiscount({ discountedPrice: '4.00' }));
  expect(bag().appliedDiscounts).toEqual([{ id: 'a' }, { id: 'promo' }]);

  dispatch(action);

  expect([bag().items.length, bag().unavailableItems.length]).toEqual([lineCount, lineCount]);
  expect(bag().appliedDiscounts.map(({ id }) => id)).toEqual(offers);
  expect(bag().appliedPromoCode?.id).toBe(promoCode);
  expect(bag().discount).toEqual({});
});

import { phone } from '@corvane/platform/testing';
import { openScreen } from '../../../../testing/openScreen';
import { typeSearch } from '../../../../testing/openStoreList';

const NEW_PRICE = 6.05;

/** The ways to choose a restaurant. Each is tested with one brand, and with a dish from the customer's latest order. */
const WAYS = [
  {
    way: 'in the list',
    brand: 'ZAQ',
    dish: 'pretzel-bats',
    openers: { emptyBag: 'Bag - Pickup', dish: 'Product Details Screen - Pickup' },
    controls: ['Pickup Order - 2001'],
  },
  {
    way: 'on its page',
    brand: 'Mervos',
    dish: 'corkscrew-fries-large',
    openers: { emptyBag: 'startAnOrderButton', dish: 'PDP Select Different Location' },
    controls: ['storeInfo - 1002', 'Order Pickup'],
  },
  {
    way: 'by an address',
    brand: 'Nobix',
    dish: 'cruiser-burger',
    openers: { emptyBag: 'startOrder', dish: 'PDP Select Different Location' },
    // "Continue" closes the notice about delivery fees, which opens when the customer chooses delivery.
    controls: ['storeInfo - 3002', 'Order Delivery', 'Continue'],
    address: '77 W Madison',
  },
] as const;

test.each(WAYS)('a restaurant chosen $way leads to what $brand’s list was opened for', async (row) => {
  phone.permissions.location = 'granted';
  const app = await openScreen('HOME', undefined, { brand: row.brand, signedIn: true });
  const { core, dispatch, open, press, read, select, slices } = app;
  const id = app.sandbox.answers.idInApp(row.dish);
  app.sandbox.catalog.setPrice(row.dish, NEW_PRICE);

  /** Returns the page that opens after the choice, and the dish's quantity and price in the bag. */
  async function choose(opener: string | RegExp) {
    await press(opener);
    for (const control of row.controls) await press(control);
    if ('address' in row) {
      typeSearch(row.address);
      await press('store-77 West Madison Street');
      await press("Let's Go!");
    }
    const line = read(select.bag.items).find(({ productId }) => productId === id);
    const ending = [app.currentRoute()?.name, line?.quantity, line?.price];

    // Forget the restaurant, the address and the bag, so that the next call starts like the first one.
    for (const forget of [core.resetSelectedStore, core.resetDeliveryAddress, core.clearBag]) dispatch(forget());
    dispatch(slices.app.actions.setShowHeadsUpModal(true));
    return ending;
  }

  expect(await choose(/^recentOrdersButton/)).toEqual(['BAG_SCREEN', 1, NEW_PRICE]);
  expect(await choose(row.openers.emptyBag)).toEqual(['MENU', undefined, undefined]);
  await open('SINGLE_PRODUCT_DETAILS', { id });
  expect(await choose(row.openers.dish)).toEqual(['SINGLE_PRODUCT_DETAILS', undefined, undefined]);
  await open('ORDERS_SUMMARY', undefined);
  expect(await choose(/^Button - Select/)).toEqual(['ORDERS_SUMMARY', undefined, undefined]);
});

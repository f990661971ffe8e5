import { screen } from '@testing-library/react-native';
import { FIRST_ORDER_ID, lastToast, openOrders } from '../../../../testing/orders';

const SCHEDULED = { displayStatus: 'Paid', pickupTimeType: 'FUTURE' };
const CANCEL = 'POST /order/cancel';

test('an order is only cancelled after "Yes", and can then be reordered from its details', async () => {
  const app = await openOrders([{ ...SCHEDULED, multiplePayments: [{ paymentType: 'PAY_AT_LOCATION' }] }], {
    brand: 'Nobix',
  });
  await app.press('Cancel Order');
  await app.press('No');
  expect(app.sandbox.requests(CANCEL)).toEqual([]);

  await app.press('Cancel Order');
  await app.press('Yes');
  expect(screen.queryByText(/issue a refund/)).toBeNull();
  await app.press('Got it');

  expect(app.sandbox.requests(CANCEL)).toHaveLength(1);
  expect(app.rootRoutes()).toEqual(['APP_TABS']);
  expect(screen.getByText('Canceled Order')).toBeOnTheScreen();

  await app.press('ReorderButton');
  expect(app.lines()).toEqual(['101: 1 cruiser-combo-medium', '201: 1 soft-serve-cone']);
});

test('a customer who has paid is told about the refund, even if the order history has no payment', async () => {
  const app = await openOrders([{ ...SCHEDULED, multiplePayments: [] }], { brand: 'Nobix' });
  await app.press('Cancel Order');
  await app.press('Yes');
  expect(screen.getByText(/issue a refund/)).toBeOnTheScreen();
});

test('if the back end rejects the cancellation, a toast says why, and the button disappears', async () => {
  const app = await openOrders([SCHEDULED], { brand: 'Nobix' });
  await app.press('Cancel Order');
  app.sandbox.orders.setStatus(FIRST_ORDER_ID, app.core.EOrderStatuses.PREPARING_FOOD);
  await app.press('Yes');

  expect(lastToast()).toMatch(/currently being prepared/);
  expect(app.currentRoute()?.name).toBe('ORDERS_SUMMARY');
  expect(screen.queryByText('Cancel Order')).toBeNull();
});

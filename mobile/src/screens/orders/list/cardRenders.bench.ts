/*
 * Measures how many order cards render again when a reload brings one changed status, which shows
 * whether unchanged orders keep their cards from rendering.
 */
import { act } from '@testing-library/react-native';
import { printMeasurement } from '../../../../../bench/bench';
import { countRenders } from '../../../../testing/countRenders';
import { FIRST_ORDER_ID, openOrders } from '../../../../testing/orders';

printMeasurement('order cards rendered when a reload of 150 orders changes one status', async () => {
  const past = Array.from({ length: 142 }, () => ({ orderStatus: 'FULFILLED' }));
  const current = Array.from({ length: 8 }, () => ({ orderStatus: 'PAID' }));
  const app = await openOrders([...past, ...current], { brand: 'Nobix' });
  // The 142 past orders take offsets 0 to 141 from the first id and the 8 current ones 142 to 149,
  // so this is the last current order.
  app.sandbox.orders.setStatus(String(Number(FIRST_ORDER_ID) + 149), app.core.EOrderStatuses.READY_FOR_PICKUP);

  return countRenders('OrderHistoryCard', async () => {
    await act(async () => void (await app.dispatch(app.endpoints.getOrders.initiate(undefined))));
    await app.idle();
  });
});

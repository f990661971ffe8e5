import { EOrderOption } from '../../domain/enums/orders';
import { isLongPastDue } from './tooLate';

const NOON = '2026-06-10T12:00:00.000Z';
const SIX = '2026-06-10T18:00:00.000Z';

test.each([
  { what: 'for as soon as possible', requested: '2026-06-10T12:20:00.000Z', promised: undefined, overAt: '15:20' },
  { what: 'without any time', requested: undefined, promised: undefined, overAt: '15:00' },
  { what: 'for the evening', requested: '2026-06-10T13:00:00-05:00', promised: SIX, overAt: '21:00' },
  { what: 'that the restaurant can make only in the evening', requested: NOON, promised: SIX, overAt: '21:00' },
  { what: 'whose promise is no time', requested: NOON, promised: 'soon', overAt: '15:00' },
])('an order $what is long past due after $overAt', ({ requested, promised, overAt }) => {
  const orderData = {
    locationId: '1001',
    fulfillmentType: EOrderOption.DELIVERY,
    isAsap: !requested,
    products: [],
    requestedDateTime: requested,
  };
  const order = { orderData, tally: { fulfillment: { pickupTime: promised } }, known: { submittedAt: NOON } };
  const end = Date.parse(`2026-06-10T${overAt}:00.000Z`);
  expect([isLongPastDue(order, end), isLongPastDue(order, end + 1)]).toEqual([false, true]);
});

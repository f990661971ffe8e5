import type { ZodType } from 'zod';
import { inEachBrand } from '../../../testing/inEachBrand';
import { aStoreOpen, freezeClockAt, fromChicagoTime, THU, WED } from '../../../testing/storeHours';

const brands = inEachBrand<typeof import('./createFulfillmentValidationSchema')>(() =>
  require('./createFulfillmentValidationSchema'),
);

const firstMessage = (schema: ZodType, values: object) => schema.safeParse(values).error?.issues[0]?.message;

afterEach(() => jest.useRealTimers());

const INVALID = 'Scheduled Pickup time is invalid. Please review your selection.';

it.each([
  ['Nobix', 'ASAP', undefined],
  ['Nobix', fromChicagoTime(`${THU} 20:10`), undefined],
  ['Nobix', fromChicagoTime(`${THU} 20:05`), INVALID],
  ['Nobix', fromChicagoTime(`${THU} 22:30`), INVALID],
  ['Nobix', fromChicagoTime(`${WED} 21:00`), INVALID],
  ['Mervos', fromChicagoTime(`${THU} 00:30`), undefined],
  ['Mervos', fromChicagoTime(`${WED} 23:30`), 'Invalid input'],
  ['Mervos', '', 'Invalid input'],
] as const)('at 8 in the evening, %s says of the time "%s": %s', (brand, fulfillment, message) => {
  freezeClockAt(`${THU} 20:00`);
  const schema = brands[brand].createFulfillmentValidationSchema(aStoreOpen('10:00-22:00'));
  expect(firstMessage(schema, { fulfillment })).toBe(message);
});

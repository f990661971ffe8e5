import { callsTo } from '@corvane/platform/testing';
import { loadAs } from '../../../testing/loadAs';
import { getPageNameForQM } from './sessionReplay';

test('two launches share the device id and differ in the session id', () => {
  const launch = () => loadAs<typeof import('./monitoring')>('Mervos', () => require('./monitoring'));
  launch().initMonitoringService('0.0.1');
  launch().initMonitoringService('0.0.1');

  const valuesOf = (name: string) =>
    new Set(callsTo('monitoring').flatMap(([key, value]) => (key === name ? [value] : [])));
  expect(valuesOf('deviceId').size).toBe(1);
  expect(valuesOf('launchSessionId').size).toBe(2);
  expect(valuesOf('version')).toEqual(new Set(['0.0.1']));
});

test.each([
  ['CHECKOUT_ERROR_MODAL', 'POS_FAILED', 'CHECKOUT_ERROR_POS_FAILED'],
  ['CHECKOUT_ERROR_MODAL', 'PAYMENT_FAILED', 'PAYMENT_ERROR_MODAL'],
  ['CHECKOUT_ERROR_MODAL', 'ORDER_FAILED', 'CHECKOUT_ERROR_MODAL'],
  ['CHECKOUT_ERROR_MODAL', undefined, 'CHECKOUT_ERROR_MODAL'],
  ['BAG_SCREEN', 'POS_FAILED', 'BAG_SCREEN'],
])('a replay calls %s after the order error %s %s', (route, code, page) => {
  expect(getPageNameForQM(route, { responseError: code && { data: { code } } })).toBe(page);
});

import { EOfferStatuses } from '@corvane/core';
import { act, renderHook } from '@testing-library/react-native';
import { fetchTimeDiffInSeconds, formatTime, useCountdownTimer } from '../time/useCountdownTimer';
import { filteredDeal } from './filteredDeal';

const NOW = Date.parse('2026-06-10T17:00:00Z');
const inSeconds = (seconds: number) => new Date(NOW + seconds * 1000).toISOString();
const aCode = (offerCode: string, seconds: number) => ({
  offerCode,
  offerCustomCode: '12345678',
  expirationDateTime: inSeconds(seconds),
});

afterEach(() => jest.useRealTimers());

test.each([
  ['locked by its own running code', aCode('mine', 1), true, true],
  ['locked by a code that ends within the second', aCode('mine', 0.9), true, false],
  ['locked while another deal’s code runs', aCode('other', 60), true, false],
  ['locked without a code', undefined, true, false],
  ['free while another deal’s code runs', aCode('other', 60), false, true],
])('with in-store codes, a deal %s', (_, code, isLocked, isShown) => {
  const deal = { isLocked, status: EOfferStatuses.ACTIVE, userOfferId: 'mine', isRedeemableInstoreLocation: true };
  expect(filteredDeal(deal, { code, isInstoreOn: true, now: NOW })).toBe(isShown);
});

test.each([
  ['for the counter only', EOfferStatuses.ACTIVE, false, false],
  ['for the counter and the app', EOfferStatuses.ACTIVE, true, true],
  ['that is not active', EOfferStatuses.INACTIVE, true, false],
])('without in-store codes, a deal %s', (_, status, isRedeemableOnline, isShown) => {
  const deal = { isLocked: true, status, isRedeemableInstoreLocation: true, isRedeemableOnline };
  expect(filteredDeal(deal, { isInstoreOn: false })).toBe(isShown);
});

test('the format of times', () => {
  expect([65, 3600, 0, Number.NaN].map(formatTime)).toEqual(['01:05', '60:00', undefined, undefined]);
  expect([inSeconds(1.9), inSeconds(-5), 'soon'].map((end) => fetchTimeDiffInSeconds(end, NOW))).toEqual([1, 0, NaN]);
});

test('the countdown follows the clock, keeps its value when the end is removed, and stops at 0', () => {
  jest.useFakeTimers({ now: NOW });
  const { result, rerender } = renderHook(useCountdownTimer, { initialProps: inSeconds(60) });
  const pass = (seconds: number) => act(() => void jest.advanceTimersByTime(seconds * 1000));

  jest.setSystemTime(NOW + 30_000);
  pass(1);
  expect(result.current).toBe(29);

  rerender(undefined);
  pass(5);
  expect(result.current).toBe(29);

  rerender(inSeconds(38));
  pass(5);
  expect([result.current, jest.getTimerCount()]).toEqual([0, 0]);
});

import { getEventTime } from './getEventTime';
import { acceptPress, forgetPressIfMoved, recordTouchStart } from './touches';
import { ignoreTouchesOnNewContent } from './unexpectedContent';

const FINGER = { changedTouches: [{}] };

beforeAll(() => jest.useFakeTimers());

/** How late the app receives a touch. Touch times are also an hour behind, as after the phone has slept. */
let lag = 0;
const fingerTime = () => performance.now() - 3_600_000 - lag;

/** Presses the control after a pause. Returns false if the press is ignored. */
function touch(control: string, { x = 100, after = 1000, held = 0 } = {}) {
  jest.advanceTimersByTime(after);
  recordTouchStart(x, 100, fingerTime());
  jest.advanceTimersByTime(held);
  return acceptPress(control, { ...FINGER, timestamp: fingerTime() });
}

test.each([
  ['the same control, as often as a thumb can', { after: 100 }, 'plus', true],
  ['what has come into its place', { after: 390 }, 'remove', false],
  ['what has come into its place, after a look', { after: 410 }, 'remove', true],
  ['what lies elsewhere, at once', { after: 100, x: 140 }, 'remove', true],
])('a second touch counts for %s', (_, how, control, isCounted) => {
  touch('plus');
  expect(touch(control, how)).toBe(isCounted);
});

test('a slow finger that bounces when it lifts presses nothing else', () => {
  touch('open', { held: 400 });
  expect(touch('confirm', { after: 100 })).toBe(false);
  expect(touch('confirm', { after: 100 })).toBe(true);
});

test('a trembling hand presses no other control, however often it taps', () => {
  touch('checkout');
  expect([1, 2, 3].map(() => touch('pay', { after: 125 }))).toEqual([false, false, false]);

  // The same holds if the hand kept tapping while the `checkout` button was busy.
  touch('checkout');
  for (const _ of [1, 2, 3, 4]) {
    jest.advanceTimersByTime(125);
    recordTouchStart(100, 100, fingerTime());
  }
  expect([1, 2, 3].map(() => touch('pay', { after: 125 }))).toEqual([false, false, false]);
});

test('a touch that a busy phone reports late counts by its own time', () => {
  touch('open');
  lag = 600;
  expect(touch('confirm', { after: 800 })).toBe(false);
  lag = 0;
  expect(touch('confirm', { after: 0 })).toBe(true);
});

test('an ignored touch does not extend the time in which touches are ignored', () => {
  touch('open');
  expect(touch('confirm', { after: 250 })).toBe(false);
  expect(touch('confirm', { after: 250 })).toBe(true);
});

test('repeated taps on a busy button do not press the question that opens then', () => {
  touch('checkout');
  for (let tap = 0; tap < 3; tap++) {
    jest.advanceTimersByTime(300);
    recordTouchStart(100, 100, fingerTime());
  }
  expect(touch('checkout anyway', { after: 300 })).toBe(false);
  expect(touch('checkout anyway', { after: 300 })).toBe(true);
});

test('after a touch elsewhere, even beside all controls, the next press is no double press', () => {
  touch('add');
  recordTouchStart(300, 100, fingerTime());
  expect(touch('checkout', { after: 100 })).toBe(true);
});

test('after a drag, the next press is no double press', () => {
  touch('add');
  jest.advanceTimersByTime(200);
  recordTouchStart(100, 100, fingerTime());
  forgetPressIfMoved(100, 20);
  expect(touch('add the next', { after: 100 })).toBe(true);
});

test('a second finger can press every control while the first one rests on a phone’s page', () => {
  jest.advanceTimersByTime(1000);
  recordTouchStart(300, 300, fingerTime());
  for (const control of ['plus', 'remove']) expect(acceptPress(control, FINGER)).toBe(true);
});

test('keys, scripts and screen readers always press what they have chosen', () => {
  touch('open');
  for (const press of [undefined, {}, { detail: 0 }, { changedTouches: [] }])
    expect(acceptPress('confirm', press)).toBe(true);
  expect(touch('close', { after: 100 })).toBe(false);
});

describe('presses are never ignored forever', () => {
  test('if the times of touches jump back, the third press counts', () => {
    touch('open');
    lag += 100_000;
    expect([1, 2, 3].map(() => touch('confirm'))).toEqual([false, false, true]);
    expect(touch('pay', { after: 100 })).toBe(false);
  });

  test('if no frame is ever reported after something has opened by itself', () => {
    ignoreTouchesOnNewContent();
    expect([1, 2, 3].map(() => touch('not now'))).toEqual([false, true, true]);
  });
});

test('a browser that is busy for seconds does not take a second tap for a later press', () => {
  const now = jest.spyOn(performance, 'now').mockReturnValue(50_000);
  const times = [47_000, 0, 20_000].map((timeStamp) => getEventTime({ timeStamp }));
  now.mockRestore();
  expect(times).toEqual([47_000, 50_000, 50_000]);
});

import { isTouchTooSoon } from './unexpectedContent';

/** If two presses at the same place follow each other within this time, the second one may be accidental. */
export const DOUBLE_PRESS_MS = 400;
const NEAR_POINTS = 30;

/**
 * A longer press counts as if it had lasted only this long. Otherwise, an accidental second press could come too late
 * to be ignored.
 */
const LONGEST_PRESS_MS = 250;

/**
 * After ignoring this many presses in a row, `acceptPress` stops trusting event timestamps alone. Wrong timestamps
 * could block presses forever.
 */
const MOST_IGNORED = 2;

/**
 * Where and when a finger came down. Don't compare `at`, the event's timestamp, with `performance.now()`: the two
 * clocks differ after an iPhone has slept.
 */
type Touch = { x: number; y: number; at: number };

/**
 * Identifies a control, for example by its id or its element. Presses with the same value count as presses on the same
 * control.
 */
type Control = unknown;

let touch: (Touch & { heardAt: number; isPress?: boolean }) | undefined;
/**
 * The press with which `acceptPress` compares the next one. `countedAt` also tells its time, by `performance.now()`,
 * because event timestamps can be wrong.
 */
let lastPress: (Touch & { control: Control; countedAt: number; ignored: number }) | undefined;

const isNear = (place: Touch, x: number, y: number) => Math.hypot(x - place.x, y - place.y) <= NEAR_POINTS;

/**
 * Records where and when a finger came down, even if it hit no control. `at` is the event's timestamp, and `heardAt` is
 * the time by `performance.now()`, because the two clocks can differ.
 */
export function recordTouchStart(x: number, y: number, at: number, heardAt = performance.now()): void {
  const previous = touch;
  // After a quick tap that pressed nothing, count `DOUBLE_PRESS_MS` from that tap. Otherwise, repeated taps could press
  // a button that has just appeared.
  if (lastPress && previous && !previous.isPress && previous.at - lastPress.at < DOUBLE_PRESS_MS) {
    lastPress.at = previous.at;
    lastPress.countedAt = previous.heardAt;
  }
  touch = { x, y, at, heardAt };
  if (lastPress && !isNear(lastPress, x, y)) lastPress = undefined;
}

/**
 * Forgets the last press if the finger has moved away, for example by scrolling. So the next press doesn't count as a
 * double press.
 */
export function forgetPressIfMoved(x = Number.POSITIVE_INFINITY, y = Number.POSITIVE_INFINITY): void {
  // Without `x` and `y`, the distance is infinite, so the last press is always forgotten.
  if (lastPress && !isNear(lastPress, x, y)) lastPress = undefined;
}

/** Ignores a quick second press at the same place, even on the same control. Call this right after the first press. */
export function ignoreDoublePress(): void {
  // Forget the pressed control, because `acceptPress` accepts quick presses on the same control, such as "+". Here, the
  // second press may be accidental.
  if (lastPress) lastPress.control = undefined;
}

/** A press event of React Native (`timestamp`) or of a browser (`timeStamp`). */
type PressEvent = { detail?: number; changedTouches?: readonly unknown[]; timestamp?: number; timeStamp?: number };

/**
 * False for presses by keys, scripts and some screen readers. On phones, they have no `changedTouches`. In browsers,
 * their `detail` is 0.
 */
const isByFinger = ({ detail, changedTouches }: PressEvent) => !!detail || !!changedTouches?.length;

/**
 * Returns false for an accidental press. Call this once per press: a second call returns true, even if the press was
 * accidental.
 */
export function acceptPress(control: Control, event?: PressEvent, changedAt?: number): boolean {
  if (!touch || !event || !isByFinger(event)) return true;
  // The recorded touch has already caused a press, so this press is probably by another finger. Accept it, because
  // other fingers' touches aren't recorded and can't be checked.
  if (touch.isPress) return true;
  touch.isPress = true;
  // Ignore a press right after unexpected content has appeared or the control has changed. Don't pass `touch.at`,
  // because its clock can differ from that of `changedAt`.
  if (isTouchTooSoon(touch.heardAt, changedAt)) return false;
  // A quick press at the same place, but on another control, may be accidental. After a touch elsewhere, `lastPress` is
  // already `undefined`.
  const isDoublePress = lastPress && lastPress.control !== control && touch.at - lastPress.at < DOUBLE_PRESS_MS;
  // After `MOST_IGNORED` ignored presses, also measure the time between presses with `performance.now()`. Wrong event
  // timestamps could block presses forever.
  const now = performance.now();
  if (lastPress && isDoublePress && (lastPress.ignored < MOST_IGNORED || now - lastPress.countedAt < DOUBLE_PRESS_MS)) {
    lastPress.ignored += 1;
    return false;
  }
  const liftedAt = event.timestamp ?? event.timeStamp ?? touch.at;
  // An accidental second press is ignored within `DOUBLE_PRESS_MS` after `at`. So for a long press, set `at` close to
  // its end.
  lastPress = { ...touch, at: Math.max(touch.at, liftedAt - LONGEST_PRESS_MS), control, countedAt: now, ignored: 0 };
  return true;
}

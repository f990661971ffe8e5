import { isTouchTooSoon } from './unexpectedContent';

/** Within this time, a second press at the same place may be accidental. */
export const DOUBLE_PRESS_MS = 400;
/** Counted from the end of the first press, which can last longer than `DOUBLE_PRESS_MS`. */
const DOUBLE_PRESS_AFTER_LIFT_MS = 150;
const NEAR_POINTS = 30;
const MOST_IGNORED = 2;

/** Don't compare `at`, the event's timestamp, with `performance.now()`: the clocks differ after an iPhone has slept. */
type Touch = { x: number; y: number; at: number };

/** Identifies the pressed control, for example by its id or its element. */
type Control = unknown;

let touch: (Touch & { performanceTime: number; isPress?: boolean }) | undefined;

type AcceptedPress = Touch & {
  control: Control;
  /** An event timestamp, until which another press at the same place may be accidental. */
  doublePressUntil: number;
  performanceTime: number;
  ignoredDoublePresses: number;
};
let lastPress: AcceptedPress | undefined;

const isNear = (place: Touch, x: number, y: number) => Math.hypot(x - place.x, y - place.y) <= NEAR_POINTS;

/** Also for touches that hit no control. */
export function recordTouchStart(x: number, y: number, at: number, performanceTime = performance.now()): void {
  const previous = touch;
  const press = lastPress;
  const isStillTapping = press && previous && !previous.isPress && previous.at < press.doublePressUntil;
  if (isStillTapping) {
    press.doublePressUntil = previous.at + DOUBLE_PRESS_MS;
    press.performanceTime = previous.performanceTime;
  }
  touch = { x, y, at, performanceTime };
  if (lastPress && !isNear(lastPress, x, y)) lastPress = undefined;
}

/** After scrolling, for example, the next press isn't a double press. */
export function forgetPressIfMoved(x = Number.POSITIVE_INFINITY, y = Number.POSITIVE_INFINITY): void {
  // Without `x` and `y`, the last press is always forgotten.
  if (lastPress && !isNear(lastPress, x, y)) lastPress = undefined;
}

/** Also ignores a quick second press on the same control. Call this right after the first press. */
export function ignoreDoublePress(): void {
  if (lastPress) lastPress.control = undefined;
}

/** Of React Native (`timestamp`) or of a browser (`timeStamp`). */
type PressEvent = { detail?: number; changedTouches?: readonly unknown[]; timestamp?: number; timeStamp?: number };

/** False for presses by keys, scripts and some screen readers. */
const isByFinger = ({ detail, changedTouches }: PressEvent) => !!detail || !!changedTouches?.length;

let isEveryPressAccepted = false;

/** With `true`, `acceptPress` accepts every press. For phones on which it wrongly ignores presses. */
export function acceptEveryPress(isAccepted: boolean): void {
  isEveryPressAccepted = isAccepted;
}

/**
 * Returns false if a press seems accidental. Call this only once per press. Touches that begin before or shortly after
 * `changedAt`, a time of `performance.now()`, are ignored.
 */
export function acceptPress(control: Control, event?: PressEvent, changedAt?: number): boolean {
  if (isEveryPressAccepted || !touch || !event || !isByFinger(event)) return true;
  // The recorded touch has already made a press.
  const mayBeByAnotherFinger = touch.isPress;
  // The place and time of another finger's touch are unknown, because `PressGuard` only records the first finger.
  if (mayBeByAnotherFinger) return true;
  touch.isPress = true;
  // Not `touch.at`, because its clock can differ from that of `changedAt`.
  if (isTouchTooSoon(touch.performanceTime, changedAt)) return false;
  // A double press can hit two controls. If the second one is elsewhere, `recordTouchStart` has cleared `lastPress`.
  const isDoublePress = lastPress && lastPress.control !== control && touch.at < lastPress.doublePressUntil;
  // Wrong event timestamps could otherwise block presses forever.
  const now = performance.now();
  const isConfirmedQuick = lastPress && now - lastPress.performanceTime < DOUBLE_PRESS_MS;
  if (lastPress && isDoublePress && (lastPress.ignoredDoublePresses < MOST_IGNORED || isConfirmedQuick)) {
    lastPress.ignoredDoublePresses += 1;
    return false;
  }
  const liftedAt = event.timestamp ?? event.timeStamp ?? touch.at;
  const doublePressUntil = Math.max(touch.at + DOUBLE_PRESS_MS, liftedAt + DOUBLE_PRESS_AFTER_LIFT_MS);
  lastPress = { ...touch, control, doublePressUntil, performanceTime: now, ignoredDoublePresses: 0 };
  return true;
}

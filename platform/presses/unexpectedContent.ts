import { useEffect, useReducer } from 'react';

/** A page slides in for as long. Whoever touches what is new any sooner has not seen it yet. */
const TIME_TO_SEE_MS = 250;

/**
 * The longest time that a phone may take to draw a surprise. If no frame has been reported by then, touches count all the
 * same, or else nobody could order.
 */
const LONGEST_PAINT_MS = 1500;

let isPainted = true;
/** When the latest surprise was drawn, or must be drawn at the latest. */
let paintedAt = Number.NEGATIVE_INFINITY;
let draw = () => {};

/** Call it before something opens without a press, or long after it. A finger that comes down meanwhile means the page beneath. */
export function noteUnexpectedContent(): void {
  isPainted = false;
  paintedAt = performance.now() + LONGEST_PAINT_MS;
  draw();
}

/**
 * Notes when a surprise has come into sight, which takes a cheap phone a second. React draws this together with the page
 * that opens, or right after it, and also when no page comes.
 */
export function useTrackUnexpectedContent(): void {
  const [, drawNext] = useReducer((count: number) => count + 1, 0);

  useEffect(() => {
    draw = drawNext;
    if (isPainted) return;
    // A busy browser shows nothing before its next frame.
    requestAnimationFrame(() => {
      isPainted = true;
      paintedAt = performance.now();
    });
  });
}

/** Whether a finger has come down before anybody can have seen the latest surprise, or what has changed at `changedAt`. */
export const isTouchTooSoon = (heardAt: number, changedAt = paintedAt) =>
  heardAt - Math.max(paintedAt, changedAt) < TIME_TO_SEE_MS;

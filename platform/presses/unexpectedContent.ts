// Ignores presses on unexpected content: content that opens without a press, or long after the press. The customer
// wanted to press what was there before.
import { useEffect, useReducer } from 'react';

/** The time that a page takes to slide in. A customer who touches new content sooner can't have seen it yet. */
const TIME_TO_SEE_MS = 250;

/**
 * The longest time that the app waits until new content is painted. After this time, touches count again even if the
 * browser or phone has reported no frame. Otherwise, nobody could press anything.
 */
const LONGEST_PAINT_MS = 1500;

let isPainted = true;
/**
 * The time at which the latest unexpected content was painted. While it isn't painted yet, the time at which the app
 * stops waiting for it.
 */
let paintedAt = Number.NEGATIVE_INFINITY;
let draw = () => {};

/**
 * Ignores touches until the customer has had time to see new content. Call this before you open content that the
 * customer doesn't expect, because they didn't press anything, or pressed long ago.
 */
export function noteUnexpectedContent(): void {
  isPainted = false;
  paintedAt = performance.now() + LONGEST_PAINT_MS;
  draw();
}

/**
 * Records when unexpected content was painted, which takes up to a second on a slow phone. Use this once, in a
 * component that is always mounted. `noteUnexpectedContent` renders that component again, so that this effect runs
 * after the new content has rendered.
 */
export function useTrackUnexpectedContent(): void {
  const [, drawNext] = useReducer((count: number) => count + 1, 0);

  useEffect(() => {
    draw = drawNext;
    if (isPainted) return;
    // Wait for the next frame, because a busy browser shows the content only then.
    requestAnimationFrame(() => {
      isPainted = true;
      paintedAt = performance.now();
    });
  });
}

/**
 * True if the touch came before the customer can have seen the latest unexpected content, or a control that changed at
 * `changedAt`.
 */
export const isTouchTooSoon = (heardAt: number, changedAt = paintedAt) =>
  heardAt - Math.max(paintedAt, changedAt) < TIME_TO_SEE_MS;

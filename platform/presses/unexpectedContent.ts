// Unexpected content, such as an alert after a slow response, ignores presses for a moment. They were meant for what
// was there before.
import { useEffect, useReducer } from 'react';

/** The customer can't have seen the content earlier. */
const TIME_TO_SEE_MS = 250;

/** After this time, content counts as visible even without `requestAnimationFrame`, or touches could stay ignored. */
const LONGEST_PAINT_MS = 1500;

let isPainted = true;
/** When the latest unexpected content became visible. */
let paintedAt = Number.NEGATIVE_INFINITY;
/** Makes `useTrackUnexpectedContent` run again. The hook replaces this function. */
let draw = () => {};

/** Call this before you open content that the customer doesn't expect. */
export function ignoreTouchesOnNewContent(): void {
  isPainted = false;
  // In the future, because touches before `paintedAt` are ignored. The real time replaces it.
  paintedAt = performance.now() + LONGEST_PAINT_MS;
  draw();
}

/** Only for `PressGuard`, because `draw` can rerender only one component. */
export function useTrackUnexpectedContent(): void {
  const [, drawNext] = useReducer((count: number) => count + 1, 0);

  useEffect(() => {
    draw = drawNext;
    if (isPainted) return;
    // The content is rendered, but not visible before the next frame.
    requestAnimationFrame(() => {
      isPainted = true;
      paintedAt = performance.now();
    });
  });
}

/** True if the customer can't have seen the unexpected content yet, or what changed at `changedAt`. */
export const isTouchTooSoon = (touchedAt: number, changedAt = paintedAt) =>
  touchedAt - Math.max(paintedAt, changedAt) < TIME_TO_SEE_MS;

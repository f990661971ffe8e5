// Ignores presses for a moment after unexpected content has appeared, such as an alert after a slow response. The
// customer wanted to press what was there before.
import { useEffect, useReducer } from 'react';

/**
 * After unexpected content has appeared, touches are ignored for this time. The customer can't have seen the content
 * yet.
 */
const TIME_TO_SEE_MS = 250;

/**
 * After this time, new content counts as visible, even if `requestAnimationFrame` hasn't reported it. Otherwise,
 * touches could be ignored forever.
 */
const LONGEST_PAINT_MS = 1500;

let isPainted = true;
/** When the latest unexpected content became visible. */
let paintedAt = Number.NEGATIVE_INFINITY;
/**
 * Makes the hook `useTrackUnexpectedContent` run again, to record when new content becomes visible. Does nothing until
 * the hook replaces this function.
 */
let draw = () => {};

/**
 * Ignores touches until the customer has had time to see new content. Call this before you open content that the
 * customer doesn't expect.
 */
export function ignoreTouchesOnNewContent(): void {
  isPainted = false;
  // Set a time in the future, because touches before `paintedAt` are ignored. The real time replaces it when the
  // content becomes visible.
  paintedAt = performance.now() + LONGEST_PAINT_MS;
  draw();
}

/**
 * Records when unexpected content becomes visible. Only call this in `PressGuard`, because `draw` can rerender only one
 * component.
 */
export function useTrackUnexpectedContent(): void {
  const [, drawNext] = useReducer((count: number) => count + 1, 0);

  useEffect(() => {
    // Calling `draw` renders this component again, which runs this effect again.
    draw = drawNext;
    if (isPainted) return;
    // The content is rendered, but not visible yet. Wait for the next frame, which shows it.
    requestAnimationFrame(() => {
      isPainted = true;
      paintedAt = performance.now();
    });
  });
}

/**
 * True if the touch came too soon after unexpected content appeared or the control changed. The customer can't have
 * seen the change yet.
 */
export const isTouchTooSoon = (touchedAt: number, changedAt = paintedAt) =>
  touchedAt - Math.max(paintedAt, changedAt) < TIME_TO_SEE_MS;

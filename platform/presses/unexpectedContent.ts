// Ignores presses on unexpected content, such as an alert that opens after a slow response. The customer wanted to
// press what was there before.
import { useEffect, useReducer } from 'react';

/** The time that a page takes to slide in. A customer who touches new content sooner can't have seen it yet. */
const TIME_TO_SEE_MS = 250;

/**
 * If the browser or phone reports no frame within this time, new content counts as painted. Otherwise, all touches
 * would be ignored forever.
 */
const LONGEST_PAINT_MS = 1500;

let isPainted = true;
/**
 * When the latest unexpected content was painted. Until then, this is a time in the future (see `LONGEST_PAINT_MS`), so
 * that touches are ignored.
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
 * Records when unexpected content was painted, because touches before that are ignored. Use this once, in a component
 * that is always mounted. `noteUnexpectedContent` renders that component again, so that the effect below runs after the
 * new content has rendered.
 */
export function useTrackUnexpectedContent(): void {
  const [, drawNext] = useReducer((count: number) => count + 1, 0);

  useEffect(() => {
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
 * True if the touch came before the customer can have seen the latest unexpected content, or a control that changed at
 * `changedAt`.
 */
export const isTouchTooSoon = (heardAt: number, changedAt = paintedAt) =>
  heardAt - Math.max(paintedAt, changedAt) < TIME_TO_SEE_MS;

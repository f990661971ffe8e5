import { useEffect, useReducer } from 'react';

/** The time that a page takes to slide in. A customer who touches new content sooner can't have seen it yet. */
const TIME_TO_SEE_MS = 250;

/**
 * The longest time that the app waits for the frame that shows new content. After this time touches count even if no
 * frame was reported, or else nobody could order.
 */
const LONGEST_PAINT_MS = 1500;

let isPainted = true;
/**
 * When the latest unexpected content was painted. Until then, the time at which the app stops waiting for its frame.
 */
let paintedAt = Number.NEGATIVE_INFINITY;
let draw = () => {};

/**
 * Ignores touches until the customer can have seen new content. Call this before you open something without a press, or
 * long after the press. A touch that comes sooner was meant for the page behind the new content.
 */
export function noteUnexpectedContent(): void {
  isPainted = false;
  paintedAt = performance.now() + LONGEST_PAINT_MS;
  draw();
}

/**
 * Records when unexpected content was painted, which takes up to a second on a slow phone. `noteUnexpectedContent`
 * renders the component again that uses this hook, so that its effect runs after the new content has rendered.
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

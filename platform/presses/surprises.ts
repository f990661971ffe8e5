import { useEffect, useReducer } from 'react';

/** A page slides in for as long. Whoever touches what is new any sooner has not seen it yet. */
const UNSEEN_MS = 250;

/**
 * The longest time that a phone may take to draw a surprise. If no frame has been reported by then, touches count all the
 * same, or else nobody could order.
 */
const LONGEST_DRAW_MS = 1500;

let isDrawn = true;
/** When the latest surprise was drawn, or must be drawn at the latest. */
let drawnAt = Number.NEGATIVE_INFINITY;
let draw = () => {};

/** Call it before something opens without a press, or long after it. A finger that comes down meanwhile means the page beneath. */
export function noteSurprise(): void {
  isDrawn = false;
  drawnAt = performance.now() + LONGEST_DRAW_MS;
  draw();
}

/**
 * Notes when a surprise has come into sight, which takes a cheap phone a second. React draws this together with the page
 * that opens, or right after it, and also when no page comes.
 */
export function useSurprises(): void {
  const [, drawNext] = useReducer((count: number) => count + 1, 0);

  useEffect(() => {
    draw = drawNext;
    if (isDrawn) return;
    // A busy browser shows nothing before its next frame.
    requestAnimationFrame(() => {
      isDrawn = true;
      drawnAt = performance.now();
    });
  });
}

/** Whether a finger has come down before anybody can have seen the latest surprise, or what has changed at `changedAt`. */
export const isTooSoon = (heardAt: number, changedAt = drawnAt) => heardAt - Math.max(drawnAt, changedAt) < UNSEEN_MS;

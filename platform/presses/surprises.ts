import { useEffect, useReducer } from 'react';

/** A page slides in for as long. Whoever touches what is new any sooner has not seen it yet. */
const UNSEEN_MS = 250;

let drawnAt = Number.NEGATIVE_INFINITY;
let draw = () => {};

/** Call it before something opens without a press, or long after it. A finger that comes down meanwhile means the page beneath. */
export function noteSurprise(): void {
  drawnAt = Number.POSITIVE_INFINITY;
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
    if (drawnAt !== Number.POSITIVE_INFINITY) return;
    // A busy browser shows nothing before its next frame.
    requestAnimationFrame(() => {
      drawnAt = performance.now();
    });
  });
}

/** Whether a finger has come down before anybody can have seen the latest surprise, or what has changed at `changedAt`. */
export const isTooSoon = (heardAt: number, changedAt = drawnAt) => heardAt - Math.max(drawnAt, changedAt) < UNSEEN_MS;

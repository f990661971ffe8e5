import { isReachable } from './isReachable';

/** The uppermost overlay of the page in front. */
export const topDialog = () =>
  [...document.querySelectorAll<HTMLElement>('[aria-modal="true"]')].filter(isReachable).at(-1);

import { isBrowser } from '@corvane/platform';

/**
 * A style that lets browsers skip the layout of elements outside the visible part of the page, such as the lower rows
 * of a list. The browser remembers an element's last height. If an element hasn't been visible yet, the browser assumes
 * that its content is 72px high, like the picture in a `RewardTile`.
 */
export const skipsHiddenLayout: object | undefined = isBrowser
  ? { contentVisibility: 'auto', containIntrinsicHeight: 'auto 72px' }
  : undefined;

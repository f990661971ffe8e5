import { isBrowser } from '@corvane/platform';

/**
 * A style that lets browsers skip the layout of list items that aren't visible. An item keeps its last height. If it
 * hasn't been visible yet, the browser assumes the height of a reward.
 */
export const skipsHiddenLayout: object | undefined = isBrowser
  ? { contentVisibility: 'auto', containIntrinsicHeight: 'auto 72px' }
  : undefined;

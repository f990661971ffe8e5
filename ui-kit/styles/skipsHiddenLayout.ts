import { isBrowser } from '@corvane/platform';

/**
 * A style that lets browsers skip the layout of elements that aren't visible, such as the lower rows of a list. An
 * element keeps its last height. If it hasn't been visible yet, the browser assumes the height of a reward's picture.
 */
export const skipsHiddenLayout: object | undefined = isBrowser
  ? { contentVisibility: 'auto', containIntrinsicHeight: 'auto 72px' }
  : undefined;

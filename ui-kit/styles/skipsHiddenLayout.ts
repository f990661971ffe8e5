import { isBrowser } from '@corvane/platform';

/**
 * Lets browsers skip the layout of list items that aren't visible. An item keeps its last height. Before it was
 * visible, it has about the height of a reward.
 */
export const skipsHiddenLayout: object | undefined = isBrowser
  ? { contentVisibility: 'auto', containIntrinsicHeight: 'auto 72px' }
  : undefined;

import { isBrowser } from '@corvane/platform';

/**
 * A style that lets browsers skip the layout of offscreen elements. Until an element has been visible, its content
 * counts as 72px high.
 */
export const offscreenLayoutStyle: object | undefined = isBrowser
  ? { contentVisibility: 'auto', containIntrinsicHeight: 'auto 72px' }
  : undefined;

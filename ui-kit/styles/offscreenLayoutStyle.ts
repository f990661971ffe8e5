import { isBrowser } from '@corvane/platform';

/** Browsers skip the layout of offscreen elements. An element that was never visible counts as 72px high. */
export const offscreenLayoutStyle: object | undefined = isBrowser
  ? { contentVisibility: 'auto', containIntrinsicHeight: 'auto 72px' }
  : undefined;

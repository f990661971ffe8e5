import { isBrowser } from '@corvane/platform';

/**
 * A browser would otherwise style, lay out and move whatever a long list holds, in sight or not. What has no height of its
 * own keeps the one that it last had; before it was ever in sight, that is about a reward's.
 */
export const restsOutOfSight: object | undefined = isBrowser
  ? { contentVisibility: 'auto', containIntrinsicHeight: 'auto 72px' }
  : undefined;

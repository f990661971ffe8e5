/** For what stands in for content that loads. A screen reader hears this in place of what is inside. */
export const LOADING_PROPS = {
  accessible: true,
  role: 'progressbar',
  accessibilityLabel: 'Loading',
  'aria-busy': true,
} as const;

/** A screen reader says "Loading" instead of reading the placeholder's parts. */
export const LOADING_PROPS = {
  accessible: true,
  role: 'progressbar',
  accessibilityLabel: 'Loading',
  'aria-busy': true,
} as const;

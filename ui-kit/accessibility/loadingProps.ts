/** Props for a loading animation or a placeholder. A screen reader says "Loading" instead of reading its parts. */
export const LOADING_PROPS = {
  accessible: true,
  role: 'progressbar',
  accessibilityLabel: 'Loading',
  'aria-busy': true,
} as const;

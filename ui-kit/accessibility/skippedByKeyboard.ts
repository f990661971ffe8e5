/** For a `Touchable` whose action another control also offers. Its content stays reachable. */
export const SKIPPED_BY_KEYBOARD = { accessible: false, accessibilityRole: 'none', tabIndex: -1 } as const;

/**
 * Makes keyboards and screen readers skip a `Touchable`, but not its content. Only use these props if another control
 * has the same action.
 */
export const SKIPPED_BY_KEYBOARD = { accessible: false, accessibilityRole: 'none', tabIndex: -1 } as const;

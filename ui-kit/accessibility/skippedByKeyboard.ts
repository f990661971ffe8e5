/**
 * Makes keyboards and screen readers skip a `Touchable`, but not its content. Don't use these props for an action that
 * no other control has.
 */
export const SKIPPED_BY_KEYBOARD = { accessible: false, accessibilityRole: 'none', tabIndex: -1 } as const;

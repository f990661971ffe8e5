/**
 * Props that make keyboards and screen readers skip a `Touchable`, but not its content. Another control must offer the
 * same action.
 */
export const SKIPPED_BY_KEYBOARD = { accessible: false, accessibilityRole: 'none', tabIndex: -1 } as const;

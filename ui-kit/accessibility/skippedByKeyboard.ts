/**
 * Props for a `Touchable` around or behind other controls, such as a card with links. Keyboards and screen readers skip
 * the `Touchable`, because one of the controls inside does the same.
 */
export const SKIPPED_BY_KEYBOARD = { accessible: false, accessibilityRole: 'none', tabIndex: -1 } as const;

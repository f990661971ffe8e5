/**
 * For a `Touchable` around or behind other controls, such as a card with links in it. Keyboards and screen readers pass it
 * by, and find one of those controls for the same purpose.
 */
export const NO_CONTROL = { accessible: false, accessibilityRole: 'none', tabIndex: -1 } as const;

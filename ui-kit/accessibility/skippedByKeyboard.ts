/**
 * Props for a `Touchable` that keyboards and screen readers skip, because another control does the same. An example is
 * the space beside a sheet: a press there closes the sheet, like its close button.
 */
export const SKIPPED_BY_KEYBOARD = { accessible: false, accessibilityRole: 'none', tabIndex: -1 } as const;

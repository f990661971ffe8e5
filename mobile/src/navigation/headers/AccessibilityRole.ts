/**
 * The accessibility roles for headers. React Native's `AccessibilityRole` is only a type, so it has no values such as
 * `AccessibilityRole.button`.
 */
export enum AccessibilityRole {
  none = 'none',
  button = 'button',
}

/** React Native's `AccessibilityRole` is only a type, without values such as `AccessibilityRole.button`. */
export enum AccessibilityRole {
  none = 'none',
  button = 'button',
}

export enum AccessibilityRole {
  none = 'none',
  button = 'button',
}

/** The accessibility roles for headers. React Native's type of the same name is a different type, with more roles. */
export enum AccessibilityRole {
  none = 'none',
  button = 'button',
}

/** True if the keyboard can reach the element: it is rendered, and its screen isn't covered. */
export const isReachable = (element: Element) =>
  !element.closest('[aria-hidden="true"], [inert]') && element.getClientRects().length > 0;

/** True if the control can get the focus. Disabled controls can't. */
export const isUsable = (control: Element) =>
  isReachable(control) && !control.matches(':disabled, [aria-disabled="true"]');

/** Returns the topmost open dialog of the current page. */
export const findTopDialog = () =>
  [...document.querySelectorAll<HTMLElement>('[aria-modal="true"]')].filter(isReachable).at(-1);

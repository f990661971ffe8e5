/** True if rendered and not in an `inert` or `aria-hidden` part of the page. Also true for disabled controls. */
export const isReachable = (element: Element) =>
  !element.closest('[aria-hidden="true"], [inert]') && element.getClientRects().length > 0;

export const isReachableAndEnabled = (control: Element) =>
  isReachable(control) && !control.matches(':disabled, [aria-disabled="true"]');

export const findTopDialog = () =>
  [...document.querySelectorAll<HTMLElement>('[aria-modal="true"]')].filter(isReachable).at(-1);

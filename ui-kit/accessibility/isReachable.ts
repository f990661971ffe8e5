/** Whether the keyboard may go to an element of the browser's page: it is drawn, and on the screen in front. */
export const isReachable = (element: Element) =>
  !element.closest('[aria-hidden="true"], [inert]') && element.getClientRects().length > 0;

/** Whether a control would take the focus. One that is disabled ignores it in silence. */
export const isUsable = (control: Element) =>
  isReachable(control) && !control.matches(':disabled, [aria-disabled="true"]');

/** The uppermost overlay of the page in front. */
export const topDialog = () =>
  [...document.querySelectorAll<HTMLElement>('[aria-modal="true"]')].filter(isReachable).at(-1);

/** Whether the keyboard may go to an element of the browser's page: it is drawn, and on the screen in front. */
export const isReachable = (element: Element) =>
  element.getClientRects().length > 0 && !element.closest('[aria-hidden="true"], [inert]');

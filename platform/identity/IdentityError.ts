/** What the provider's own libraries call a phone that cannot show its page. */
export const NO_BROWSER = 'a0.browser_not_available';

/** The browser lets a page open a window only while the customer presses something. */
export const WINDOW_BLOCKED = 'WINDOW_BLOCKED';

/** `code` is "USER_CANCELLED" when the customer closed the page, else the provider's or the device's reason. */
export class IdentityError extends Error {
  readonly code: string;

  constructor(code: string, message = code) {
    super(message);
    this.name = 'IdentityError';
    this.code = code;
  }
}

/** The error code if the phone has no browser for the sign-in page. */
export const NO_BROWSER = 'a0.browser_not_available';

/**
 * The error code if the browser blocked the sign-in window. Browsers may block a window that doesn't open directly
 * after a press.
 */
export const WINDOW_BLOCKED = 'WINDOW_BLOCKED';

/**
 * An error of the sign-in, the sign-out or the stored credentials. `code` tells the reason, such as "USER_CANCELLED".
 */
export class IdentityError extends Error {
  readonly code: string;

  constructor(code: string, message = code) {
    super(message);
    this.name = 'IdentityError';
    this.code = code;
  }
}

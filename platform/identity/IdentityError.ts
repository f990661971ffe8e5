/** The phone has no browser for the sign-in page. */
export const NO_BROWSER = 'a0.browser_not_available';

/** Browsers may block a window that doesn't open directly after a press. */
export const WINDOW_BLOCKED = 'WINDOW_BLOCKED';

/** `code` tells the reason, such as "USER_CANCELLED". */
export class IdentityError extends Error {
  readonly code: string;

  constructor(code: string, message = code) {
    super(message);
    this.name = 'IdentityError';
    this.code = code;
  }
}

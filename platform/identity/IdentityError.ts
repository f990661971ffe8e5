/** `code` is "USER_CANCELLED" when the customer closed the page, else the provider's or the device's reason. */
export class IdentityError extends Error {
  readonly code: string;

  constructor(code: string, message = code) {
    super(message);
    this.name = 'IdentityError';
    this.code = code;
  }
}

/** Throw this in a route to send an error in the back end's format. */
export class Refusal extends Error {
  readonly status: number;
  readonly body: { code: string; message: string; type?: string; data?: unknown };

  constructor(status: number, code: string, message: string, more: Record<string, unknown> = {}) {
    super(message);
    this.status = status;
    this.body = { code, message, ...more };
  }
}

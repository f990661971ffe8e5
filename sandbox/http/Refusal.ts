/** Thrown by a route to answer with the back end's error envelope. */
export class Refusal extends Error {
  readonly status: number;
  readonly body: { code: string; message: string; type?: string; data?: unknown };

  constructor(status: number, code: string, message: string, more: Record<string, unknown> = {}) {
    super(message);
    this.status = status;
    this.body = { code, message, ...more };
  }
}

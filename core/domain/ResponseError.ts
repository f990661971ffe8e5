/** The error of a failed request, with the HTTP status and the reason (`problem`). Created by `formatError`. */
export class ResponseError extends Error {
  override readonly name = 'ResponseError';
  readonly status: number | undefined;
  readonly problem: string | undefined;
  /** The response body. Without a response, `data` may contain the error that caused the failure. */
  readonly data: unknown;

  constructor(message: string, status?: number, problem?: string, data?: unknown) {
    super(message);
    this.status = status;
    this.problem = problem;
    this.data = data;
  }
}

/** The error of a failed request, even if no response came. `problem` contains the reason. */
export class ResponseError extends Error {
  override readonly name = 'ResponseError';
  readonly status: number | undefined;
  readonly problem: string | undefined;
  /** The response body. Without a response, it may contain the error that caused the failure. */
  readonly data: unknown;

  constructor(message: string, status?: number, problem?: string, data?: unknown) {
    super(message);
    this.status = status;
    this.problem = problem;
    this.data = data;
  }
}

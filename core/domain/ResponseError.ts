/** A failed request, whatever shape the failure first had. */
export class ResponseError extends Error {
  override readonly name = 'ResponseError';
  readonly status: number | undefined;
  readonly problem: string | undefined;
  /** The response body or the nested error. */
  readonly data: unknown;

  constructor(message: string, status?: number, problem?: string, data?: unknown) {
    super(message);
    this.status = status;
    this.problem = problem;
    this.data = data;
  }
}

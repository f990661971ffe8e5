/**
 * Starts a new sandbox (the simulated back end) before each test of the file. Returns functions that control its
 * responses.
 */
export function sandboxPerTest() {
  let sandbox: Awaited<ReturnType<typeof startSandbox>>;
  beforeEach(async () => {
    sandbox = await startSandbox();
  });
  return {
    /** Sets the response to the next request whose route starts with `route`. */
    answer: (route: string, body: unknown) => sandbox.faults.add(route, { status: 200, body }),
    /** Rejects the next request to this route, and its retries. */
    refuse: (route: string, status: number, body?: unknown) => sandbox.faults.add(route, { status, body, times: 9 }),
    /** Breaks the connection of the next request to this route, and of its retries. */
    breakOff: (route: string) => sandbox.faults.add(route, { breakOff: 'before', times: 9 }),
    requests: (route: string) => sandbox.requests(route),
  };
}

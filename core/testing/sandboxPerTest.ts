/** Starts a new sandbox (the simulated back end) before each test of the file. */
export function sandboxPerTest() {
  let sandbox: Awaited<ReturnType<typeof startSandbox>>;
  beforeEach(async () => {
    sandbox = await startSandbox();
  });
  return {
    /** Sets the response to the next request whose route starts with `route`. */
    answer: (route: string, body: unknown) => sandbox.faults.add(route, { status: 200, body }),
    /** Rejects the next nine requests, so that the retries of a call fail, too. */
    refuse: (route: string, status: number, body?: unknown) => sandbox.faults.add(route, { status, body, times: 9 }),
    /** Breaks the connection of the next nine requests, so that the retries of a call fail, too. */
    breakOff: (route: string) => sandbox.faults.add(route, { breakOff: 'before', times: 9 }),
    requests: (route: string) => sandbox.requests(route),
  };
}

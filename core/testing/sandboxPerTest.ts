/** Starts a fresh sandbox before each test of the file. */
export function sandboxPerTest() {
  let sandbox: Awaited<ReturnType<typeof startSandbox>>;
  beforeEach(async () => {
    sandbox = await startSandbox();
  });
  return {
    /** The next request whose route starts so gets this answer instead of the sandbox's own. */
    answer: (route: string, body: unknown) => sandbox.faults.add(route, { status: 200, body }),
    /** Refuses that request and its retries. */
    refuse: (route: string, status: number, body?: unknown) => sandbox.faults.add(route, { status, body, times: 9 }),
    breakOff: (route: string) => sandbox.faults.add(route, { breakOff: 'before', times: 9 }),
    requests: (route: string) => sandbox.requests(route),
  };
}

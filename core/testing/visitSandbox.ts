import { createTestStore } from './createTestStore';

export type Visit = Awaited<ReturnType<typeof visitSandbox>>;

/** A fresh sandbox and a store that talks to it. */
export async function visitSandbox(options?: Parameters<typeof createTestStore>[0]) {
  const sandbox = await startSandbox();
  const core = createTestStore(options);
  const { dispatch, endpoints } = core;

  return {
    ...core,
    sandbox,

    /** Picks the restaurant and loads its menu. */
    async enter(locationId: string) {
      const afresh = { forceRefetch: true };
      await dispatch(endpoints.getStoreDetailsById.initiate({ locationId }, afresh)).unwrap();
      return dispatch(endpoints.getMenuData.initiate({ locationId }, afresh)).unwrap();
    },

    /** The statuses with which the server answered this route, oldest first. */
    statusesOf: (route: string) => sandbox.requests(route).map(({ status }) => status),

    /** Waits for what no call waits for. */
    async until(isTrue: () => unknown): Promise<void> {
      for (let turns = 0; !isTrue(); turns++) {
        if (turns === 1000) throw new Error(`Waited in vain for ${isTrue}`);
        await new Promise((resolve) => setTimeout(resolve, 5));
      }
    },
  };
}

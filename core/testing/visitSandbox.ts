import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import type { OrderData, OrderPayment, OrderSubmitRequest } from '../domain/records/order';
import type { RootState } from '../store/RootState';
import type { StoreState } from '../store/StoreState';
import { aCoreConfig } from './aCoreConfig';
import { createTestStore } from './createTestStore';

export type Visit = Awaited<ReturnType<typeof visitSandbox>>;

/** Starts a simulated back end (sandbox), and creates a Redux store that sends its requests there. */
export async function visitSandbox(options?: Parameters<typeof createTestStore>[0]) {
  const sandbox = await startSandbox();
  const core = createTestStore(options);
  const { dispatch, endpoints } = core;

  return {
    ...core,
    sandbox,

    /** Starts an API call. Resolves with its data, or rejects with its error. */
    run: <Data>(call: ThunkAction<{ unwrap(): Promise<Data> }, StoreState, unknown, UnknownAction>) =>
      dispatch(call).unwrap(),

    /** At the menu's price and without modifiers. */
    addLine(productId: string, quantity = 1) {
      const price = core.getState().menu.products[productId]?.defaultPrice ?? 0;
      dispatch(core.slices.bag.actions.addNewItemToBag({ productId, price, quantity }));
    },

    /** Loading the restaurant's details also selects the restaurant. */
    async enter(locationId: string) {
      const afresh = { forceRefetch: true };
      await dispatch(endpoints.getStoreDetailsById.initiate({ locationId }, afresh)).unwrap();
      return dispatch(endpoints.getMenuData.initiate({ locationId }, afresh)).unwrap();
    },

    /** Oldest first. */
    statusesOf: (route: string) => sandbox.requests(route).map(({ status }) => status),

    /** For events that the test can't await, such as the arrival of a request. */
    async until(isTrue: () => unknown): Promise<void> {
      for (let turns = 0; !isTrue(); turns++) {
        if (turns === 1000) throw new Error(`Waited in vain for ${isTrue}`);
        await wait(5);
      }
    },
  };
}

/** For the bag's current content. */
export const anOrderBody = (
  state: RootState,
  payments: OrderPayment[],
  fields?: Partial<OrderData>,
): OrderSubmitRequest => ({
  orderData: {
    ...aCoreConfig().extraSelectors.tallyPostBody(state),
    email: 'alex@example.com',
    firstName: 'Alex',
    lastName: 'Rivera',
    phoneNumber: '3125550142',
    ...fields,
  },
  payments,
});

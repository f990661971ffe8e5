import type { ThunkAction, UnknownAction } from '@reduxjs/toolkit';
import type { OrderData, OrderPayment, OrderSubmitRequest } from '../domain/records/order';
import type { RootState } from '../store/RootState';
import type { StoreState } from '../store/StoreState';
import { aCoreConfig } from './aCoreConfig';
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

    /** Starts a call and gives its result; rejects when it fails. */
    run: <Data>(call: ThunkAction<{ unwrap(): Promise<Data> }, StoreState, unknown, UnknownAction>) =>
      dispatch(call).unwrap(),

    /** Adds the product at its menu price, with nothing chosen for it. */
    addLine(productId: string, quantity = 1) {
      const price = core.getState().menu.products[productId]?.defaultPrice ?? 0;
      dispatch(core.slices.bag.actions.addNewItemToBag({ productId, price, quantity }));
    },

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
        await wait(5);
      }
    },
  };
}

/** An order of the bag as it stands, for pickup as soon as possible. */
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

import { changeLocation, type StoreState } from '@corvane/core';
import { ignoreTouchesOnNewContent } from '@corvane/platform';
import { navigationRef } from '../../../config/navigation/navigationRef';
import type { LocationsParams } from '../../../config/navigation/params/locations';
import { select } from '../../../store/select/select';
import { isInCheckout, waitForRoutes } from '../../../utils/navigation/openTab';
import { openStoreList } from '../../../utils/stores/openLocations';
import type { findCloserStore } from './findCloserStore';

type CloserStore = NonNullable<Awaited<ReturnType<typeof findCloserStore>>>;

/** False if the customer has changed to another restaurant or to delivery since the search. */
export const isAboutOrder = ({ store }: CloserStore, state: StoreState): boolean =>
  select.user.storeId(state) === store.storeId && !select.user.isDelivery(state);

/** `listParams` decide where the choice of another restaurant leads. */
export function askAboutCloserStore(
  { store, position, closerStoreId }: CloserStore,
  listParams: LocationsParams,
  handleCheckout: () => void,
): void {
  ignoreTouchesOnNewContent();
  navigationRef.current?.navigate('FAR_AWAY_MODAL', {
    store,
    userLatestCoordinates: position,
    handleCheckout,
    goToLocationScreen: () =>
      openStoreList({ ...listParams, persistLatLong: position, proposedStoreId: closerStoreId }),
  });
}

/** For a search that has ended after checkout has opened. */
export async function askInCheckout(late: CloserStore, getState: () => StoreState): Promise<void> {
  const isInFront = () => navigationRef.current?.getCurrentRoute()?.name === 'CHECKOUT';
  await waitForRoutes(() => isInFront() || !isInCheckout());
  const state = getState();
  if (!isInFront() || !isAboutOrder(late, state) || select.order.isBeingPaid(state)) return;
  askAboutCloserStore(late, { changeLocation }, () => undefined);
}

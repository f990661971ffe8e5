import type { BagState, OrderState, UserDataState } from '@corvane/core';
import { fileStorage, secureStorage } from '@corvane/platform';
import { createSliceStorage, type StoredSlices } from './sliceStorage';

type State = StoredSlices & { userData: UserDataState; bag: BagState; order: OrderState };

const siteStorage = createSliceStorage(fileStorage);
const tabStorage = createSliceStorage(secureStorage);

/**
 * Returns the part of a signed-in customer's state that stays in the browser when the tab is closed. The customer's id
 * is included, so that the next start finds it and signs the customer out.
 */
function withoutCustomer({ userData, bag, order, checkout: _, payment: __, ...others }: State): StoredSlices {
  const { store, authorizedUsers, userDetails, userRewards } = userData;
  const { items, unavailableItems, unavailableBagProducts, itemsIdsToRemove } = bag;
  return {
    ...others,
    userData: {
      store,
      authorizedUsers,
      userDetails: { customerId: userDetails.customerId },
      userRewards: { userTierStatuses: userRewards.userTierStatuses },
    },
    // After the tab is closed, the app can't find out whether a pending order was placed. So don't keep its dishes, or
    // the customer might order them twice.
    ...(!order.pending && { bag: { items, unavailableItems, unavailableBagProducts, itemsIdsToRemove } }),
  };
}

/**
 * Writes the state that all tabs of the site share. If this fails, for example because the storage is full, deletes the
 * old state and tries again. Otherwise, a stale bag could remain, with dishes that were already ordered.
 */
async function writeToSite(key: string, slices: StoredSlices): Promise<void> {
  try {
    await siteStorage.setItem(key, slices);
  } catch {
    await siteStorage.removeItem(key);
    await siteStorage.setItem(key, slices);
  }
}

/**
 * Keeps a signed-in customer's state only until the tab is closed, because the browser then forgets their tokens, too.
 * A guest's state is kept for the whole site, because there is no account that could bring back the bag and the orders.
 */
export const stateStorage: typeof siteStorage = {
  async getItem(key) {
    const [tabState, siteState] = [await tabStorage.getItem(key), await siteStorage.getItem(key)];
    return tabState ? { ...siteState, ...tabState } : siteState;
  },
  async setItem(key, slices) {
    const state = slices as State;
    if (state.userData.isLoggedIn || state.userData.userDetails.customerId) {
      // Store these slices only for the site. They are the same for every customer, and too large to be written twice.
      const { menu: _, storeData: __, ...tabSlices } = state;
      await tabStorage.setItem(key, tabSlices);
      await writeToSite(key, withoutCustomer(state));
    } else {
      await writeToSite(key, state);
      await tabStorage.removeItem(key);
    }
  },
  async removeItem(key) {
    await Promise.all([siteStorage.removeItem(key), tabStorage.removeItem(key)]);
  },
};

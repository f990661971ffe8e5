import type { BagState, OrderState, UserDataState } from '@corvane/core';
import { fileStorage, secureStorage } from '@corvane/platform';
import { createSliceStorage, type StoredSlices } from './sliceStorage';

type State = StoredSlices & { userData: UserDataState; bag: BagState; order: OrderState };

const siteStorage = createSliceStorage(fileStorage);
const tabStorage = createSliceStorage(secureStorage);

/** What a sign-out leaves, and the id, by which the next start learns that it has to sign somebody out. */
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
    // Without the customer nobody can ask whether an unanswered order was placed, so its dishes must not stay.
    ...(!order.pending && { bag: { items, unavailableItems, unavailableBagProducts, itemsIdsToRemove } }),
  };
}

/** In a storage that is full the last record would stay: a bag without its order. All of it makes way instead. */
async function writeToSite(key: string, slices: StoredSlices): Promise<void> {
  try {
    await siteStorage.setItem(key, slices);
  } catch {
    await siteStorage.removeItem(key);
    await siteStorage.setItem(key, slices);
  }
}

/**
 * A browser forgets the tokens with the tabStorage, so the state of a signed-in customer lies beside them. A guest has no
 * account that would bring bag and orders back, so theirs stay with the siteStorage.
 */
export const stateStorage: typeof siteStorage = {
  async getItem(key) {
    const [tabState, siteState] = [await tabStorage.getItem(key), await siteStorage.getItem(key)];
    return tabState ? { ...siteState, ...tabState } : siteState;
  },
  async setItem(key, slices) {
    const state = slices as State;
    if (state.userData.isLoggedIn || state.userData.userDetails.customerId) {
      // These are the same for every customer, and too large to be written twice.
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

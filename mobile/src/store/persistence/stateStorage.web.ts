import { type BagState, fieldAt, type OrderState, type UserDataState } from '@corvane/core';
import { fileStorage, secureStorage } from '@corvane/platform';
import { createSliceStorage, type StoredSlices } from './sliceStorage';

type State = StoredSlices & { userData: UserDataState; bag: BagState; order: OrderState };

const siteStorage = createSliceStorage(fileStorage);
const tabStorage = createSliceStorage(secureStorage);

/** The part of a signed-in customer's state that stays in the browser after the tab is closed. */
function withoutCustomer({ userData, bag, order, checkout: _, payment: __, ...others }: State): StoredSlices {
  const { store, authorizedUsers, userDetails, userRewards } = userData;
  const { items, unavailableItems, unavailableBagProducts, itemsIdsToRemove } = bag;
  return {
    ...others,
    userData: {
      store,
      authorizedUsers,
      // Closing the tab deletes the customer's tokens. With this id, `checkAuth` runs the other sign-out steps later.
      userDetails: { customerId: userDetails.customerId },
      userRewards: { userTierStatuses: userRewards.userTierStatuses },
    },
    // A new tab doesn't know the unconfirmed order, so the customer might order the bag's dishes twice.
    ...(!order.pending && { bag: { items, unavailableItems, unavailableBagProducts, itemsIdsToRemove } }),
  };
}

/** All browser tabs in which the app is open share this state. */
async function writeToSite(key: string, slices: StoredSlices): Promise<void> {
  try {
    await siteStorage.setItem(key, slices);
  } catch {
    // If the retry fails, too, the customer could otherwise order the old bag again.
    await siteStorage.removeItem(key);
    await siteStorage.setItem(key, slices);
  }
}

/** A signed-in customer's profile and orders only stay until the tab is closed, like their tokens. */
export const stateStorage: typeof siteStorage = {
  async getItem(key) {
    const [tabState, siteState] = [await tabStorage.getItem(key), await siteStorage.getItem(key)];
    if (!tabState) return siteState;
    // The customer may have chosen another restaurant in another tab, and the tabs share one menu.
    const storeId = fieldAt(tabState, 'userData', 'store', 'storeId') ?? '';
    const isOwnMenu = fieldAt(siteState, 'menu', 'storeId') === storeId;
    return { ...siteState, ...tabState, ...(!isOwnMenu && { menu: undefined }) };
  },
  async setItem(key, slices) {
    const state = slices as State;
    if (state.userData.isLoggedIn || state.userData.userDetails.customerId) {
      // `menu` and `storeData` are large, and `writeToSite` stores them for all tabs.
      const { menu: _, storeData: __, ...tabSlices } = state;
      await tabStorage.setItem(key, tabSlices);
      await writeToSite(key, withoutCustomer(state));
    } else {
      // Without an account, the app couldn't load a guest's orders again, so keep them after the tab is closed.
      await writeToSite(key, state);
      await tabStorage.removeItem(key);
    }
  },
  async removeItem(key) {
    await Promise.all([siteStorage.removeItem(key), tabStorage.removeItem(key)]);
  },
};

import {
  type CoreApi,
  type CoreDispatch,
  getUnavailableMenuItemsAction,
  isDeepEqual,
  type ListenerApi,
  type ListenerRegistrar,
  type MenuProducts,
  type RootState,
  type Slices,
  type StartListening,
  setFulfillmentTimeAction,
  setMenuProducts,
  setNewMenuUnavailableProducts,
  withAutoDiscounts,
  withEndlessRefusals,
} from '@corvane/core';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { BRANDS_WITH_AUTO_DISCOUNTS, BRANDS_WITH_BOGO_ITEMS } from '../../../config/features/offers';
import { withAmounts } from '../../../utils/product/selectionAvailability';
import { select } from '../../select/select';
import { clampInterval } from './clampInterval';
import { logAvailabilityFailure } from './failures';
import { pollWhileStoreIsChosen } from './pollWhileStoreIsChosen';

const LEAST_POLLING_MS = 30_000;

function pollUnavailableItems(startListening: StartListening, { endpoints }: CoreApi) {
  startListening({
    actionCreator: getUnavailableMenuItemsAction,
    async effect({ payload: { storeId } }, api) {
      api.cancelActiveListeners();
      const { unavailableMenuServiceFrequency } = select.applicationConfig.configSelector(api.getState());
      const pollingInterval = clampInterval(unavailableMenuServiceFrequency, LEAST_POLLING_MS);
      const load = api.dispatch(
        endpoints.getUnavailableMenuItems.initiate({ locationId: storeId }, { forceRefetch: true }),
      );
      await pollWhileStoreIsChosen(storeId, pollingInterval, load, api);
    },
  });
}

function setAvailability(isAvailable: (id: string) => boolean, { menu }: Slices, { dispatch, getState }: ListenerApi) {
  const state = getState();
  const current = select.menu.products(state);
  const flagged: MenuProducts = Object.fromEntries(
    Object.entries(current).map(([id, product]) => {
      // A choice such as "No Ice" never runs out.
      const flag = !!product.withoutAnything || isAvailable(id);
      return [id, product.isAvailable === flag ? product : { ...product, isAvailable: flag }];
    }),
  );
  const orderable = withEndlessRefusals(flagged);
  const products = isBrandIn(BRANDS_WITH_AUTO_DISCOUNTS) ? withAutoDiscounts(orderable, state) : orderable;
  const forBag = isBrandIn(BRAND_IDS.Nobix)
    ? { products: current, unavailableProductsOverride: products }
    : { products };
  // Dispatch this first, or `addRequestDiscountListener` wouldn't notice the change, and the discount could be stale.
  dispatch(setNewMenuUnavailableProducts(forBag));
  dispatch(menu.actions.setProducts(products));
}

/** Checkout has rejected these products. The next menu update can make them available again. */
export const markSoldOut = (refusedIds: readonly string[]) => (dispatch: CoreDispatch, getState: () => RootState) => {
  const products = select.menu.products(getState());
  const otherTimeIds = select.bag.productIdsNotServedAtOrderTime(getState());
  // The back end also rejects products that aren't served at the order's time, but these haven't sold out.
  const soldOut = refusedIds.flatMap((id) =>
    products[id] && !otherTimeIds.includes(id) ? [[id, { ...products[id], isAvailable: false }]] : [],
  );
  dispatch(setMenuProducts({ ...products, ...Object.fromEntries(soldOut) }));
};

function followUnavailableItems(startListening: StartListening, slices: Slices, { endpoints }: CoreApi) {
  // Keyed by store id.
  const listsByStore = new Map<string | undefined, string[]>();
  const soldOutIdsIn = (state: RootState, locationId?: string) =>
    withAmounts(listsByStore.get(locationId) ?? [], select.menu.products(state));

  startListening({
    matcher: endpoints.getUnavailableMenuItems.matchFulfilled,
    effect({ payload: { data }, meta }, api) {
      const { locationId } = meta.arg.originalArgs;
      const ids = data?.itemUnavailabilityList?.map(({ itemId }) => itemId);
      if (!ids || isDeepEqual(ids, listsByStore.get(locationId))) return;
      listsByStore.set(locationId, ids);
      const state = api.getState();
      if (locationId !== select.user.storeId(state)) return;
      const soldOutIds = soldOutIdsIn(state, locationId);
      setAvailability((id) => !soldOutIds.includes(id), slices, api);
    },
  });

  startListening({
    matcher: endpoints.getMenuData.matchFulfilled,
    effect({ meta }, api) {
      const state = api.getState();
      const ids = soldOutIdsIn(state, meta.arg.originalArgs.locationId);
      const products = select.menu.products(state);
      const isOnOffer = (id: string) => !!products[id]?.isAvailable;
      // The new menu can list sold-out products as available.
      if (ids.some(isOnOffer)) setAvailability((id) => isOnOffer(id) && !ids.includes(id), slices, api);
    },
  });

  if (!isBrandIn(BRANDS_WITH_BOGO_ITEMS)) return;
  // Some buy-one-get-one dishes are unavailable today, but served on the day that the customer chooses.
  startListening({
    actionCreator: setFulfillmentTimeAction,
    effect(_action, { dispatch, getState }) {
      const state = getState();
      const soldOutIds = listsByStore.get(select.user.storeId(state)) ?? [];
      const products = select.menu.products(state);
      const returning = Object.entries(products).filter(
        ([id, product]) =>
          product.bogoType &&
          product.isAvailable === false &&
          !soldOutIds.includes(id) &&
          select.menu.isServedAtOrderTime(state, { productId: id }),
      );
      if (returning.length === 0) return;
      const onSale = returning.map(([id, product]) => [id, { ...product, isAvailable: true }]);
      dispatch(slices.menu.actions.setProducts({ ...products, ...Object.fromEntries(onSale) }));
    },
  });
}

export const addUnavailableMenuItemListener: ListenerRegistrar = (startListening, _config, slices, queryApi) => {
  pollUnavailableItems(startListening, queryApi);
  followUnavailableItems(startListening, slices, queryApi);
  startListening({
    matcher: queryApi.endpoints.getUnavailableMenuItems.matchRejected,
    effect({ payload: failure, meta }) {
      if (failure) logAvailabilityFailure(failure, meta.arg.originalArgs.locationId);
    },
  });
};

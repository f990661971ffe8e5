import type { CoreConfig } from '../../CoreConfig';
import { LOCATION_FIRST_PAGE, LOCATION_NOT_FOUND } from '../../domain/constants/requests';
import type { SodiumWarningAreaEnum } from '../../domain/enums/menu';
import type { LocationPromoCard, SodiumWarningData, SodiumWarningItem } from '../../domain/records/content';
import type { LocalTapList, StoreInfo, StoreSearchResponse, StoresByIdRequest } from '../../domain/records/store';
import { getSodiumWarningForArea } from '../../rules/menu/nutrition';
import { isDeepEqual } from '../../rules/values/isDeepEqual';
import { textAt } from '../../rules/values/isRecord';
import { pickStoreAction, storeUnlisted } from '../../store/actions/userData';
import { changeOrderPlace } from '../../store/changeOrderPlace';
import { addEndpoints } from '../client/addEndpoints';
import { type Call, createQueryFn, customError, type StoreAccess, stateOf } from '../client/call';
import type { RootApi } from '../client/createRootApi';
import { afterSuccess } from '../client/followUps';
import { findStores } from './findStores';
import { type StoreSearchArgs, storeDetailsRequest, storesByIdRequest, tapListRequest } from './storeRequests';

async function searchStores(search: StoreSearchArgs, call: Call, config: CoreConfig): Promise<StoreSearchResponse> {
  const found = await findStores(search, call, config);
  const isAtCenter = ({ contactDetails }: StoreInfo) =>
    contactDetails?.latitude === search.lat && contactDetails?.longitude === search.long;
  // Distances from a restaurant don't help the customer. So keep them only if the search began at another place.
  if (![...found.locations, ...call.state().storeData.storeList].some(isAtCenter)) return found;
  return { ...found, locations: found.locations.map(withoutDistance) };
}

const withoutDistance = (store: StoreInfo): StoreInfo => ({
  ...store,
  contactDetails: { ...store.contactDetails, distance: undefined },
});

const comparableFieldsOf = (store: StoreInfo): StoreInfo => ({ ...withoutDistance(store), localTapList: undefined });

type SearchResult = Pick<StoreSearchResponse, 'locations'>;

function updateSelectedStore({ locations }: SearchResult, _args: StoreSearchArgs, store: StoreAccess) {
  const selected = stateOf(store).userData.store;
  const fresh = selected && locations?.find(({ storeId }) => storeId === selected.storeId);
  if (fresh && !isDeepEqual(comparableFieldsOf(fresh), comparableFieldsOf(selected)))
    store.dispatch(pickStoreAction(fresh));
}

/** If a search around the selected restaurant doesn't find it, this restaurant may no longer exist. */
async function checkMissingStore({ locations }: SearchResult, search: StoreSearchArgs, call: Call, config: CoreConfig) {
  const { storeId, contactDetails } = call.state().userData.store ?? {};
  const isCenter = contactDetails?.latitude === search.lat && contactDetails?.longitude === search.long;
  if (!storeId || !isCenter || locations.some((store) => store.storeId === storeId)) return;
  const { data, error } = await call.send<StoreInfo>(storeDetailsRequest(storeId, config));
  if (data) updateSelectedStore({ locations: [data] }, search, call);
  else if (textAt(error?.data, 'code') === LOCATION_NOT_FOUND) call.dispatch(storeUnlisted({ storeId }));
}

export function createStoreApi(api: RootApi, config: CoreConfig) {
  const withoutRetries = { canUseV3: config.use_V3, maxRetries: 0 };
  const firstPage = {
    queryFn: createQueryFn(async (args: StoreSearchArgs, call) => {
      const found = await searchStores({ ...args, page: args.page ?? LOCATION_FIRST_PAGE }, call, config);
      await checkMissingStore(found, args, call, config);
      return found;
    }, customError),
    onQueryStarted: afterSuccess(updateSelectedStore),
    extraOptions: withoutRetries,
  };

  return addEndpoints(api, (build) => ({
    getStoreList: build.query<StoreSearchResponse, StoreSearchArgs>(firstPage),

    /** Like `getStoreList`, but no reducer copies the result into the stored list of restaurants. */
    getStoresNearby: build.query<StoreSearchResponse, StoreSearchArgs>(firstPage),

    getViewMoreStoreList: build.query<StoreSearchResponse, StoreSearchArgs>({
      queryFn: createQueryFn((args, call) => searchStores(args, call, config), customError),
      extraOptions: withoutRetries,
    }),

    getStoreDetailsById: build.query<
      { store: StoreInfo; deeplink?: boolean },
      { locationId: string; deeplink?: boolean }
    >({
      query: ({ locationId }) => storeDetailsRequest(locationId, config),
      transformResponse: (store: StoreInfo, _meta, { deeplink }) => ({ store, deeplink }),
      onQueryStarted: afterSuccess(({ store, deeplink }, _args, { dispatch }) => {
        if (store && !deeplink) dispatch(changeOrderPlace({ store }));
      }),
      extraOptions: withoutRetries,
    }),

    getLocationPromoInfo: build.query<LocationPromoCard[], void>({
      query: () => ({ url: '/contentful/location-promo-info' }),
    }),

    getLocalTapList: build.query<{ localTapList: LocalTapList; locationId: string }, { locationId: string }>({
      query: tapListRequest,
      transformResponse: (localTapList: LocalTapList, _meta, { locationId }) => ({ localTapList, locationId }),
      extraOptions: withoutRetries,
    }),

    getSodiumWarning: build.query<SodiumWarningItem | undefined, { area?: SodiumWarningAreaEnum }>({
      query: () => ({ url: '/contentful/get-sodium-warning' }),
      transformResponse: (warnings: SodiumWarningData, _meta, { area }) =>
        getSodiumWarningForArea({ ...warnings, area }),
    }),
  }));
}

/** Despite its name, `getSearchLocation` doesn't search, but loads the restaurants with the given ids. */
export function createSearchLocationApi(api: RootApi, { brandId, use_V3 }: CoreConfig) {
  return addEndpoints(api, (build) => ({
    /** Resolves with the restaurants in the order of the ids. */
    getSearchLocation: build.mutation<StoreInfo[] | undefined, { body: StoresByIdRequest }>({
      queryFn: createQueryFn(async ({ body }, call) => {
        const stores = await call.sendOrThrow<StoreInfo[] | null>(storesByIdRequest(body, brandId));
        return body.query?.locationId?.flatMap((id) => stores?.find(({ storeId }) => storeId === id) ?? []);
      }),
      extraOptions: { canUseV3: use_V3, maxRetries: 0 },
    }),
  }));
}

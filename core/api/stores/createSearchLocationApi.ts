import type { CoreConfig } from '../../CoreConfig';
import type { StoreInfo, StoresByIdRequest } from '../../domain/records/store';
import type { RootApi } from '../client/createRootApi';
import { injectFamily } from '../client/injectFamily';

export function createSearchLocationApi(api: RootApi, { brandId, use_V3 }: CoreConfig) {
  return injectFamily(api, (build) => ({
    /** The stores with the given ids, in the order of the ids. */
    getSearchLocation: build.mutation<StoreInfo[] | undefined, { body: StoresByIdRequest }>({
      query: ({ body }) => ({ url: '/stores/location/search', method: 'POST', params: { brandId }, body }),
      transformResponse: (stores: StoreInfo[] | null, _meta, { body }) =>
        body.query?.locationId?.flatMap((id) => stores?.find(({ storeId }) => storeId === id) ?? []),
      extraOptions: { canUseV3: use_V3, maxRetries: 0 },
    }),
  }));
}

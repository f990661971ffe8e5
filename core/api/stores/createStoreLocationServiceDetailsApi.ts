import type { StoreServiceDetails } from '../../domain/records/content';
import { asFamily } from '../client/asFamily';
import type { RootApi } from '../client/createRootApi';

export function createStoreLocationServiceDetailsApi(api: RootApi) {
  const injected = api.injectEndpoints({
    endpoints: (build) => ({
      getStoreLocationServiceDetail: build.query<StoreServiceDetails, void>({
        query: () => ({ url: '/contentful/location-service-details' }),
      }),
    }),
  });
  return asFamily(injected);
}

import type { StoreServiceDetails } from '../../domain/records/content';
import type { RootApi } from '../client/createRootApi';
import { injectFamily } from '../client/injectFamily';

export function createStoreLocationServiceDetailsApi(api: RootApi) {
  return injectFamily(api, (build) => ({
    getStoreLocationServiceDetail: build.query<StoreServiceDetails, void>({
      query: () => ({ url: '/contentful/location-service-details' }),
    }),
  }));
}

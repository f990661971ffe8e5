import type { AlertBanner } from '../../domain/records/content';
import { asFamily } from '../client/asFamily';
import type { RootApi } from '../client/createRootApi';

export function createGlobalAlertBannerApi(api: RootApi) {
  const injected = api.injectEndpoints({
    endpoints: (build) => ({
      getAlertBanner: build.query<AlertBanner, void>({ query: () => ({ url: '/contentful/alert-banner-data' }) }),
    }),
  });
  return asFamily(injected);
}

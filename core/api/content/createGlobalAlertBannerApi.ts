import type { AlertBanner } from '../../domain/records/content';
import type { RootApi } from '../client/createRootApi';
import { injectFamily } from '../client/injectFamily';

export function createGlobalAlertBannerApi(api: RootApi) {
  return injectFamily(api, (build) => ({
    getAlertBanner: build.query<AlertBanner, void>({ query: () => ({ url: '/contentful/alert-banner-data' }) }),
  }));
}

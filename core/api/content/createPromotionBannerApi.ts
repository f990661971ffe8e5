import type { PromotionBanner } from '../../domain/records/content';
import type { RootApi } from '../client/createRootApi';
import { injectFamily } from '../client/injectFamily';

export function createPromotionBannerApi(api: RootApi) {
  return injectFamily(api, (build) => ({
    getPromotionBanner: build.query<PromotionBanner, void>({
      query: () => ({ url: '/contentful/get-promotion-banner' }),
    }),
  }));
}

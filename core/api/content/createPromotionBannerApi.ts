import type { PromotionBanner } from '../../domain/records/content';
import { asFamily } from '../client/asFamily';
import type { RootApi } from '../client/createRootApi';

export function createPromotionBannerApi(api: RootApi) {
  const injected = api.injectEndpoints({
    endpoints: (build) => ({
      getPromotionBanner: build.query<PromotionBanner, void>({
        query: () => ({ url: '/contentful/get-promotion-banner' }),
      }),
    }),
  });
  return asFamily(injected);
}

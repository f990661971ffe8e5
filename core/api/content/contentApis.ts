import type { CoreConfig } from '../../CoreConfig';
import type { AppVersionResponse } from '../../domain/records/applicationConfig';
import type {
  AlertBanner,
  AssembledContent,
  PromotionBanner,
  RestaurantKindsContent,
} from '../../domain/records/content';
import { addEndpoints } from '../client/addEndpoints';
import { createQueryFn, customError } from '../client/call';
import type { RootApi } from '../client/createRootApi';

/** The response also says whether the app must be updated. */
export function createApplicationConfigApi(api: RootApi, config: CoreConfig) {
  return addEndpoints(api, (build) => ({
    getAppVersion: build.query<AppVersionResponse, { version: string; platform: 'android' | 'ios' }>({
      query: ({ version, platform }) => ({ url: '/appVersion', params: { version, platform } }),
      extraOptions: { canUseV3: config.use_V3 },
    }),
  }));
}

/** Adds `getAssembledData`, which loads the editors' texts, images and links for many pages in one response. */
export function createAssembledData(api: RootApi, { brandId }: CoreConfig) {
  return addEndpoints(api, (build) => ({
    getAssembledData: build.query<AssembledContent, { locationId?: string; isLoggedIn: boolean }>({
      queryFn: createQueryFn(async ({ locationId, isLoggedIn }, call) => {
        const content = await call.sendOrThrow<AssembledContent>({
          url: '/contentful/get-mobile-content-data',
          // An empty id would request the content of a restaurant that doesn't exist.
          params: { locationId: locationId || undefined, isLoggedIn, brandId },
        });
        const area = call.state().userData.store?.legalSodiumWarning?.area;
        return { ...content, sodiumWarningData: { ...content.sodiumWarningData, area } };
      }, customError),
      extraOptions: { needAuthToken: false },
    }),
  }));
}

export function createGlobalAlertBannerApi(api: RootApi) {
  return addEndpoints(api, (build) => ({
    getAlertBanner: build.query<AlertBanner, void>({ query: () => ({ url: '/contentful/alert-banner-data' }) }),
  }));
}

export function createPromotionBannerApi(api: RootApi) {
  return addEndpoints(api, (build) => ({
    getPromotionBanner: build.query<PromotionBanner, void>({
      query: () => ({ url: '/contentful/get-promotion-banner' }),
    }),
  }));
}

/** Texts about restaurants with and without table service. */
export function createStoreLocationServiceDetailsApi(api: RootApi) {
  return addEndpoints(api, (build) => ({
    getStoreLocationServiceDetail: build.query<RestaurantKindsContent, void>({
      query: () => ({ url: '/contentful/location-service-details' }),
    }),
  }));
}

import { createIdentityClient } from '@corvane/platform';
import type { CoreConfig } from '../CoreConfig';
import { createAuthApi } from './auth/createAuthApi';
import { createBagApi } from './bag/createBagApi';
import { createSuggestedSellApi } from './bag/createSuggestedSellApi';
import { createCheckoutApi } from './checkout/createCheckoutApi';
import { createTallyApi } from './checkout/createTallyApi';
import { createRootApi } from './client/createRootApi';
import {
  createApplicationConfigApi,
  createAssembledData,
  createGlobalAlertBannerApi,
  createPromotionBannerApi,
  createStoreLocationServiceDetailsApi,
} from './content/contentApis';
import { createUserApi } from './customer/createUserApi';
import { createFavoriteItemApi } from './favorites/createFavoriteItemApi';
import { createFavoriteLocationApi } from './favorites/createFavoriteLocationApi';
import { createGuestRewardsApi } from './loyalty/createGuestRewardsApi';
import { createRewardsCatalogApi } from './loyalty/createRewardsCatalogApi';
import { createMenuApi } from './menu/createMenuApi';
import { createOrderApi } from './order/createOrderApi';
import { createPaymentApi } from './payment/createPaymentApi';
import { createGeocodingApi, createLocationApi } from './places/createGeocodingApi';
import { createSearchLocationApi, createStoreApi } from './stores/createStoreApi';

export type CoreApi = ReturnType<typeof createCoreApi>;
export type EndpointName = keyof CoreApi['endpoints'];

/** Converts a union of record types to one type that has the fields of all of them. */
type AllOf<Records> = (Records extends unknown ? (record: Records) => void : never) extends (all: infer All) => void
  ? All
  : never;

const merged = <Part extends object>(parts: Part[]): AllOf<Part> => Object.assign({}, ...parts);

export function createCoreApi(config: CoreConfig) {
  const identity = createIdentityClient({ domain: config.auth0Domain, clientId: config.auth0ClientId });
  const api = createRootApi(config, identity);
  const bag = createBagApi(api, config);
  const checkout = createCheckoutApi(api, config);

  const apis = [
    createLocationApi(api, config),
    createGeocodingApi(api, config),
    createStoreApi(api, config),
    createApplicationConfigApi(api, config),
    bag,
    createSuggestedSellApi(api, config),
    createPromotionBannerApi(api),
    createUserApi(api, config),
    createAuthApi(api, config, identity),
    createMenuApi(api, config),
    createAssembledData(api, config),
    createPaymentApi(api, config),
    createGuestRewardsApi(api),
    createRewardsCatalogApi(api, config),
    createGlobalAlertBannerApi(api),
    checkout,
    createTallyApi(api, config, { bag, checkout }),
    createOrderApi(api, config),
    createFavoriteLocationApi(api, config),
    createFavoriteItemApi(api, config),
    createSearchLocationApi(api, config),
    createStoreLocationServiceDetailsApi(api),
  ];
  return {
    api,
    endpoints: merged(apis.map(({ endpoints }) => endpoints)),
    hooks: merged(apis.map(({ hooks }) => hooks)),
  };
}

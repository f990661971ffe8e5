/*
 * Adds one mutation that posts a recommendation request for a single restaurant. The menu type is
 * fixed to the all-day menu, while the brand and the selling channel come from the configuration.
 */
import type { CoreConfig } from '../../CoreConfig';
import { EMenuTypes } from '../../domain/enums/menu';
import type { Recommendation, RecommendationRequest } from '../../domain/records/recommendation';
import { addEndpoints } from '../client/addEndpoints';
import type { RootApi } from '../client/createRootApi';

/** Recommends products to add to the bag. */
export function createSuggestedSellApi(api: RootApi, { brandId, sellingChannel, use_V3 }: CoreConfig) {
  return addEndpoints(api, (build) => ({
    getRecommendation: build.mutation<Recommendation, { body: RecommendationRequest; locationId: string }>({
      // `locationId` becomes a query parameter, so the body contains only the caller's request.
      query: ({ body, locationId }) => ({
        url: '/recommendation',
        method: 'POST',
        params: { brandId, locationId, channelId: sellingChannel, menuTypeId: EMenuTypes.ALLDAY },
        body,
      }),
      extraOptions: { canUseV3: use_V3 },
    }),
  }));
}

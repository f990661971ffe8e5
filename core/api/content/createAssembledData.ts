import type { CoreConfig } from '../../CoreConfig';
import type { AssembledContent } from '../../domain/records/content';
import type { RootApi } from '../client/createRootApi';
import { injectFamily } from '../client/injectFamily';
import { customError, inSteps } from '../client/inSteps';

export function createAssembledData(api: RootApi, { brandId }: CoreConfig) {
  return injectFamily(api, (build) => ({
    getAssembledData: build.query<AssembledContent, { locationId?: string; isLoggedIn: boolean }>({
      queryFn: inSteps(async ({ locationId, isLoggedIn }, call) => {
        const content = await call.request<AssembledContent>({
          url: '/contentful/get-mobile-content-data',
          params: { locationId, isLoggedIn, brandId },
        });
        const area = call.state().userData.store?.legalSodiumWarning?.area;
        return { ...content, sodiumWarningData: { ...content.sodiumWarningData, area } };
      }, customError),
      extraOptions: { needAuthToken: false },
    }),
  }));
}

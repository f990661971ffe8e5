import type { CoreConfig } from '../../CoreConfig';
import { ECertificateStatuses, type ERewardsScreen } from '../../domain/enums/loyalty';
import type {
  CertificatePurchase,
  RewardCertificate,
  RewardsCatalogResponse,
  RewardsCategory,
} from '../../domain/records/loyalty';
import * as selectRewardsCatalog from '../../select/rewardsCatalog';
import { asFamily } from '../client/asFamily';
import type { RootApi } from '../client/createRootApi';
import { afterFailure } from '../client/followUps';
import { type Call, customError, inSteps } from '../client/inSteps';
import { rewardRequest } from './rewardsEndpoints';

/** `rewardCode` is the certificate's code for a purchase and its number for a return. `meta` is the screen that asks. */
export type CertificateArgs = { payload: { rewardCode: string; rewardName?: string }; meta?: ERewardsScreen };

const rewriteCatalog = (
  call: Call,
  rewrite: (certificate: RewardCertificate) => RewardCertificate,
): RewardsCategory[] =>
  selectRewardsCatalog
    .rewardsCategories(call.state())
    .map((category) => ({ ...category, certificates: category.certificates.map(rewrite) }));

export function createRewardsCatalogApi(api: RootApi, config: CoreConfig) {
  const canUseV3 = config.use_V3;

  const injected = api.injectEndpoints({
    endpoints: (build) => ({
      getRewardsCatalog: build.query<RewardsCategory[], { onError?: () => void } | undefined>({
        query: () => rewardRequest('GET', 'catalog', config),
        transformResponse: (catalog: RewardsCatalogResponse | null) =>
          Object.values(catalog?.certificatesByCategory ?? {}),
        serializeQueryArgs: ({ endpointName }) => endpointName,
        onQueryStarted: afterFailure((_error, args) => args?.onError?.()),
        extraOptions: { canUseV3 },
      }),

      purchaseCertificate: build.mutation<{ rewardsCertificates: RewardsCategory[] }, CertificateArgs>({
        queryFn: inSteps(async ({ payload }, call) => {
          const { certificateNumber, rewardCode } = await call.request<CertificatePurchase>(
            rewardRequest('POST', payload.rewardCode, config),
          );
          const bought = { certificateNumber, code: rewardCode, status: ECertificateStatuses.ACTIVE };
          return {
            rewardsCertificates: rewriteCatalog(call, (entry) =>
              entry.code === payload.rewardCode ? { ...entry, ...bought } : entry,
            ),
          };
        }, customError),
        // A repeat would spend the points again.
        extraOptions: { canUseV3, maxRetries: 0 },
      }),

      returnCertificateForRewards: build.mutation<RewardsCategory[], CertificateArgs>({
        queryFn: inSteps(async ({ payload }, call) => {
          await call.request(rewardRequest('DELETE', payload.rewardCode, config));
          const status = ECertificateStatuses.PENDING_CANCELLATION;
          return rewriteCatalog(call, (entry) =>
            entry.certificateNumber === payload.rewardCode ? { ...entry, status } : entry,
          );
        }, customError),
        extraOptions: { canUseV3 },
      }),
    }),
  });
  return asFamily(injected);
}

import type { CoreConfig } from '../../CoreConfig';
import { ECertificateStatuses, type ERewardsScreen } from '../../domain/enums/loyalty';
import type {
  CertificatePurchase,
  LoyaltyProfile,
  RewardCertificate,
  RewardsCatalogResponse,
  RewardsCategory,
} from '../../domain/records/loyalty';
import { type CertificateHoldings, wasCertificateBought } from '../../rules/offers/wasCertificateBought';
import * as selectRewardsCatalog from '../../select/rewardsCatalog';
import * as selectUser from '../../select/user';
import { addEndpoints } from '../client/addEndpoints';
import { type Call, createQueryFn, customError } from '../client/call';
import type { RootApi } from '../client/createRootApi';
import { afterFailure } from '../client/followUps';
import { sendOnce } from '../client/sendOnce';
import { readCurrentRewards, refundOperationId, rewardRequest } from './rewardsEndpoints';

/** `rewardCode` is the certificate's code for a purchase and its number for a return. `meta` is the screen that asks. */
export type CertificateArgs = { payload: { rewardCode: string; rewardName?: string }; meta?: ERewardsScreen };

const rewriteCatalog = (
  call: Call,
  rewrite: (certificate: RewardCertificate) => RewardCertificate,
): RewardsCategory[] =>
  selectRewardsCatalog
    .rewardsCategories(call.state())
    .map((category) => ({ ...category, certificates: category.certificates.map(rewrite) }));

const categoriesOf = (catalog: RewardsCatalogResponse | null): RewardsCategory[] =>
  Object.values(catalog?.certificatesByCategory ?? {});

function knownHoldings(call: Call): CertificateHoldings {
  const state = call.state();
  return {
    catalog: selectRewardsCatalog.availableCertificates(state),
    own: selectUser.yourRewardsCertificates(state),
    points: selectUser.rewardsPoints(state).pointsBalance ?? 0,
  };
}

export function createRewardsCatalogApi(api: RootApi, config: CoreConfig) {
  const canUseV3 = config.use_V3;
  const once = { canUseV3, maxRetries: 0 };

  async function readCatalog(call: Call) {
    const categories = categoriesOf(await call.sendOrThrow(rewardRequest('GET', 'catalog', config)));
    return { categories, certificates: categories.flatMap(({ certificates }) => certificates) };
  }

  async function readHoldings(
    call: Call,
    acceptsNotFound = false,
  ): Promise<CertificateHoldings & { categories: RewardsCategory[] }> {
    const [{ categories, certificates }, rewards, profile] = await Promise.all([
      readCatalog(call),
      readCurrentRewards(call, config, acceptsNotFound),
      call.sendOrThrow<LoyaltyProfile>(rewardRequest('GET', 'loyaltyProfile', config)),
    ]);
    return { categories, catalog: certificates, own: rewards?.certificates ?? [], points: profile.pointsBalance ?? 0 };
  }

  return addEndpoints(api, (build) => ({
    getRewardsCatalog: build.query<RewardsCategory[], { onError?: () => void } | undefined>({
      queryFn: createQueryFn(async (_, call) => {
        // There may be nothing to buy. Where the phone holds something, a 404 is a failure.
        const acceptsNotFound = selectRewardsCatalog.availableCertificates(call.state()).length === 0;
        return categoriesOf(await call.sendOrThrow({ ...rewardRequest('GET', 'catalog', config), acceptsNotFound }));
      }),
      serializeQueryArgs: ({ endpointName }) => endpointName,
      onQueryStarted: afterFailure((_error, args) => args?.onError?.()),
      extraOptions: { canUseV3 },
    }),

    purchaseCertificate: build.mutation<{ rewardsCertificates: RewardsCategory[] }, CertificateArgs>({
      queryFn: createQueryFn(({ payload: { rewardCode } }, call) => {
        const isMeant = ({ code }: RewardCertificate) => code === rewardCode;
        const ids = selectRewardsCatalog
          .availableCertificates(call.state())
          .filter(isMeant)
          .map(({ id }) => id);

        return sendOnce<CertificatePurchase, { rewardsCertificates: RewardsCategory[] }, CertificateHoldings>(call, {
          id: `purchase of ${rewardCode}`,
          request: rewardRequest('POST', rewardCode, config),
          allowsDuplicates: true,
          // What the app knows may lack a purchase on another device, which would then count as this one.
          readBalance: () => readHoldings(call).catch(() => knownHoldings(call)),
          resultOf(answer) {
            if (!answer?.certificateNumber) return undefined;
            const { certificateNumber, rewardCode: code } = answer;
            const bought = { certificateNumber, code, status: ECertificateStatuses.ACTIVE };
            return {
              rewardsCertificates: rewriteCatalog(call, (entry) => (isMeant(entry) ? { ...entry, ...bought } : entry)),
            };
          },
          async findResult(before, isFromEarlierPress) {
            // What was bought would be there, so a 404 tells that nothing was.
            const now = await readHoldings(call, true);
            const isBought = before && wasCertificateBought(ids, before, now, isFromEarlierPress);
            return isBought ? { rewardsCertificates: now.categories } : undefined;
          },
        });
      }, customError),
      extraOptions: once,
    }),

    returnCertificateForRewards: build.mutation<RewardsCategory[], CertificateArgs>({
      queryFn: createQueryFn(({ payload: { rewardCode: number } }, call) => {
        const status = ECertificateStatuses.PENDING_CANCELLATION;
        const isMeant = ({ certificateNumber }: RewardCertificate) => certificateNumber === number;

        return sendOnce<unknown, RewardsCategory[]>(call, {
          id: refundOperationId(number),
          request: { ...rewardRequest('DELETE', number, config), isResponseBodyOptional: true },
          resultOf: () => rewriteCatalog(call, (entry) => (isMeant(entry) ? { ...entry, status } : entry)),
          async findResult() {
            const { categories, certificates } = await readCatalog(call);
            const isReturned = certificates.some((entry) => isMeant(entry) && entry.status === status);
            return isReturned ? categories : undefined;
          },
        });
      }, customError),
      extraOptions: once,
    }),
  }));
}

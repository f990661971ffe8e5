/*
 * Loads the rewards catalog, buys certificates and returns them for a refund. Both changes go
 * through `sendOnce`: `resultOf` builds the new catalog from the stored one, while `findResult`
 * takes it from the back end. A purchase also needs the customer's holdings from before the
 * request, because it is recognized by comparing them with the holdings afterwards. The catalog
 * query watches the stored categories while it waits and asks again if they were replaced.
 */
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

/** For a purchase, `rewardCode` is the certificate's `code`. For a refund, it is the `certificateNumber`. */
export type CertificateArgs = { payload: { rewardCode: string; rewardName?: string }; meta?: ERewardsScreen };

/**
 * Returns a changed copy of the stored categories and doesn't write to the state itself. `change`
 * is called for each certificate and must return the entry itself if nothing should change.
 */
const changeCatalog = (call: Call, change: (certificate: RewardCertificate) => RewardCertificate): RewardsCategory[] =>
  selectRewardsCatalog
    .rewardsCategories(call.state())
    .map((category) => ({ ...category, certificates: category.certificates.map(change) }));

/**
 * Keeps the categories and drops the keys they are filed under. A null catalog gives an empty
 * list.
 */
const categoriesOf = (catalog: RewardsCatalogResponse | null): RewardsCategory[] =>
  Object.values(catalog?.certificatesByCategory ?? {});

/**
 * Collects the same three values as `readHoldings`, but from the app's state. It stands in when
 * that request fails before a purchase.
 */
function storedHoldings(call: Call): CertificateHoldings {
  const state = call.state();
  return {
    catalog: selectRewardsCatalog.availableCertificates(state),
    own: selectUser.yourRewardsCertificates(state),
    points: selectUser.rewardsPoints(state).pointsBalance ?? 0,
  };
}

export function createRewardsCatalogApi(api: RootApi, config: CoreConfig) {
  const canUseV3 = config.use_V3;
  const withoutRetries = { canUseV3, maxRetries: 0 };

  async function readCatalog(call: Call) {
    const categories = categoriesOf(await call.sendOrThrow(rewardRequest('GET', 'catalog', config)));
    return { categories, certificates: categories.flatMap(({ certificates }) => certificates) };
  }

  // Requests the catalog, the customer's rewards and the points together. If one of them fails,
  // the whole read fails, so the holdings are never a mix of new and missing values.
  // `acceptsNotFound` applies only to the rewards.
  async function readHoldings(
    call: Call,
    acceptsNotFound = false,
  ): Promise<CertificateHoldings & { categories: RewardsCategory[] }> {
    const [{ categories, certificates }, rewards, profile] = await Promise.all([
      readCatalog(call),
      readCurrentRewards(call, config, acceptsNotFound),
      call.sendOrThrow<LoyaltyProfile>(rewardRequest('GET', 'loyaltyProfile', config)),
    ]);
    // `rewards` can be null once a 404 is accepted, and the customer then owns no certificates.
    return { categories, catalog: certificates, own: rewards?.certificates ?? [], points: profile.pointsBalance ?? 0 };
  }

  async function readCurrentCatalog(call: Call): Promise<RewardsCategory[]> {
    // Keep the array itself, because the check after the request compares by identity. This relies
    // on the selector returning the same array as long as the stored catalog is unchanged. With a
    // new array on each call, the function would never stop loading.
    const before = selectRewardsCatalog.rewardsCategories(call.state());
    // A 404 means that the catalog is empty. But if the stored catalog has certificates, assume a server problem.
    const acceptsNotFound = selectRewardsCatalog.availableCertificates(call.state()).length === 0;
    const catalog = await call.sendOrThrow<RewardsCatalogResponse | null>({
      ...rewardRequest('GET', 'catalog', config),
      acceptsNotFound,
    });
    // If the customer has bought a certificate meanwhile, the response would offer it again. So load the catalog again.
    const isCurrent = selectRewardsCatalog.rewardsCategories(call.state()) === before;
    return isCurrent ? categoriesOf(catalog) : readCurrentCatalog(call);
  }

  return addEndpoints(api, (build) => ({
    getRewardsCatalog: build.query<RewardsCategory[], { onError?: () => void } | undefined>({
      queryFn: createQueryFn((_, call) => readCurrentCatalog(call)),
      // Uses the endpoint name alone as the cache key, so calls with and without `onError` share
      // one entry.
      serializeQueryArgs: ({ endpointName }) => endpointName,
      onQueryStarted: afterFailure((_error, args) => args?.onError?.()),
      extraOptions: { canUseV3 },
    }),

    purchaseCertificate: build.mutation<{ rewardsCertificates: RewardsCategory[] }, CertificateArgs>({
      queryFn: createQueryFn(({ payload: { rewardCode } }, call) => {
        const hasSameCode = ({ code }: RewardCertificate) => code === rewardCode;
        // Several entries may have the same code, so this collects the ids of all that match. They
        // are taken before the request, from the catalog that the customer chose from.
        const ids = selectRewardsCatalog
          .availableCertificates(call.state())
          .filter(hasSameCode)
          .map(({ id }) => id);

        // Buying the same code twice is legitimate, so an equal `id` doesn't mean a repeated
        // purchase. That is why this operation sets `allowsDuplicates` and also reads a balance.
        return sendOnce<CertificatePurchase, { rewardsCertificates: RewardsCategory[] }, CertificateHoldings>(call, {
          id: `purchase of ${rewardCode}`,
          request: rewardRequest('POST', rewardCode, config),
          allowsDuplicates: true,
          // `findResult` detects the purchase by these values. Request them, because the stored values may be stale.
          readBalance: () => readHoldings(call).catch(() => storedHoldings(call)),
          resultOf(response) {
            // Without a certificate number, the response doesn't prove a purchase, so there is no
            // result.
            if (!response?.certificateNumber) return undefined;
            // The entry is found by the requested code. It then gets the number, the code from the
            // response and the active status, and keeps its other fields.
            const { certificateNumber, rewardCode: code } = response;
            const bought = { certificateNumber, code, status: ECertificateStatuses.ACTIVE };
            return {
              rewardsCertificates: changeCatalog(call, (entry) =>
                hasSameCode(entry) ? { ...entry, ...bought } : entry,
              ),
            };
          },
          async findResult(before, isEarlierAttempt) {
            // Accept a 404, because it means that the customer has no certificates.
            const acceptsNotFound = true;
            const now = await readHoldings(call, acceptsNotFound);
            // Without the earlier holdings there is nothing to compare with, so the purchase stays
            // unconfirmed. Otherwise the ids, both holdings and `isEarlierAttempt` decide
            // together. On success, the categories just loaded become the result.
            const isBought = before && wasCertificateBought(ids, before, now, isEarlierAttempt);
            return isBought ? { rewardsCertificates: now.categories } : undefined;
          },
        });
      }, customError),
      extraOptions: withoutRetries,
    }),

    returnCertificateForRewards: build.mutation<RewardsCategory[], CertificateArgs>({
      queryFn: createQueryFn(({ payload: { rewardCode: number } }, call) => {
        // A returned certificate stays in the catalog with this status. `resultOf` sets it, and
        // `findResult` looks for it.
        const status = ECertificateStatuses.PENDING_CANCELLATION;
        const hasSameNumber = ({ certificateNumber }: RewardCertificate) => certificateNumber === number;

        return sendOnce<unknown, RewardsCategory[]>(call, {
          id: refundOperationId(number),
          request: { ...rewardRequest('DELETE', number, config), isResponseBodyOptional: true },
          // The response isn't used, because its body is optional. Only the entry with this
          // certificate number changes, so other certificates with the same code keep their
          // status.
          resultOf: () => changeCatalog(call, (entry) => (hasSameNumber(entry) ? { ...entry, status } : entry)),
          async findResult() {
            const { categories, certificates } = await readCatalog(call);
            // Both the number and the status must match. A certificate that is still active, or
            // isn't in the catalog at all, doesn't confirm the return.
            const isReturned = certificates.some((entry) => hasSameNumber(entry) && entry.status === status);
            return isReturned ? categories : undefined;
          },
        });
      }, customError),
      extraOptions: withoutRetries,
    }),
  }));
}

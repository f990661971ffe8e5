import type { CoreConfig } from '../../CoreConfig';
import { ECertificateStatuses, RewardStatus } from '../../domain/enums/loyalty';
import { EOfferStatuses } from '../../domain/enums/offers';
import { ETagTypes } from '../../domain/enums/requestCache';
import type {
  CustomerRewards,
  GuestRewardsResponse,
  InstoreRedemptionOffer,
  RewardCertificate,
} from '../../domain/records/loyalty';
import type { Offer } from '../../domain/records/offer';
import { remoteConfig } from '../../select/remoteConfig';
import * as selectUser from '../../select/user';
import { type Call, createQueryFn, customError } from '../client/call';
import type { ApiEndpointBuilder, ApiRequest } from '../client/request';
import { sendOnce } from '../client/sendOnce';
import { toPhoneClock } from '../client/toPhoneClock';
import { encodedPath } from '../client/urls';

/** `reward` is the last part of the URL, such as an offer's id or `catalog`. */
export const rewardRequest = (method: ApiRequest['method'], reward: string, { brandId }: CoreConfig): ApiRequest => ({
  url: encodedPath`/customer/account/rewards/${reward}`,
  method,
  params: { brandId },
});

/** All endpoints that return a certificate must use this id, or `sendOnce` could try to return it twice. */
export const refundOperationId = (number: string) => `refund of ${number}`;

const storedRewards = (call: Call): CustomerRewards => call.state().userData.userRewards.yourRewards ?? {};

async function readRewards(
  call: Call,
  { brandId, deviceId, arePastRewardsSupported }: CoreConfig,
  acceptsNotFound: boolean,
): Promise<CustomerRewards | null> {
  const state = call.state();
  const isLoggedIn = selectUser.isLoggedIn(state);
  const isMigrated = remoteConfig.newOMSMigrationFlagEnabled(state);
  const location = selectUser.storeId(state) || undefined;
  const common = { migrationFlagNobixOMS: isMigrated, location };

  if (isLoggedIn || !isMigrated) {
    const status = isLoggedIn && arePastRewardsSupported ? RewardStatus.ALL : undefined;
    return call.sendOrThrow({
      url: '/customer/account/rewards',
      params: { brandId, status, ...common },
      acceptsNotFound,
    });
  }
  const response = await call.sendOrThrow<GuestRewardsResponse | null>({
    url: '/guest/rewards',
    method: 'POST',
    params: { brandId, sellingChannel: 'WEBOA', status: RewardStatus.OPEN, ...common },
    body: { location, deviceId },
    acceptsNotFound,
  });
  return response && { ...response, offers: response.autoDiscounts };
}

export async function readCurrentRewards(
  call: Call,
  config: CoreConfig,
  /** If true, a 404 means that the customer has no rewards. Otherwise, a 404 is an error. */
  acceptsNotFound = false,
): Promise<CustomerRewards | null> {
  const requestKey = () => `${selectUser.isLoggedIn(call.state())} ${selectUser.storeId(call.state())}`;
  const storedRewardsNow = () => call.state().userData.userRewards.yourRewards;
  const [keyBefore, storedBefore] = [requestKey(), storedRewardsNow()];
  const rewards = await readRewards(call, config, acceptsNotFound);
  // If the restaurant or a reward has changed meanwhile, load again here. RTK Query skips refetches during a request.
  const isCurrent = keyBefore === requestKey() && storedBefore === storedRewardsNow();
  return isCurrent ? rewards : readCurrentRewards(call, config, acceptsNotFound);
}

export function rewardsEndpoints(build: ApiEndpointBuilder, config: CoreConfig) {
  const extraOptions = { canUseV3: config.use_V3 };

  return {
    /** Resolves with `null` if the customer has no rewards. */
    getUserRewards: build.query<CustomerRewards | null, void>({
      queryFn: createQueryFn((_, call) => readCurrentRewards(call, config, true), customError),
      providesTags: [ETagTypes.USER_REWARDS],
      // The query has no arguments, so the cached rewards may be for another restaurant.
      forceRefetch: () => true,
      extraOptions,
    }),

    patchActivateOffer: build.mutation<CustomerRewards, { offerId: string; code?: string }>({
      queryFn: createQueryFn(async ({ offerId, code }, call) => {
        await call.sendOrThrow({
          ...rewardRequest('PATCH', offerId, config),
          body: { code },
          isResponseBodyOptional: true,
        });
        const { totalCount, offers, certificates } = storedRewards(call);
        const activated = (offer: Offer) =>
          offer.id === offerId ? { ...offer, status: EOfferStatuses.ACTIVE } : offer;
        return { totalCount, offers: offers?.map(activated), certificates };
      }),
      extraOptions,
    }),

    returnCertificate: build.mutation<CustomerRewards, string>({
      queryFn: createQueryFn((number, call) => {
        const status = ECertificateStatuses.PENDING_CANCELLATION;
        const hasSameNumber = (certificate: RewardCertificate) => certificate.number === number;

        return sendOnce<unknown, CustomerRewards>(call, {
          id: refundOperationId(number),
          request: { ...rewardRequest('DELETE', number, config), isResponseBodyOptional: true },
          resultOf() {
            const { totalCount, offers, certificates } = storedRewards(call);
            const withNewStatus = (entry: RewardCertificate) => (hasSameNumber(entry) ? { ...entry, status } : entry);
            return { totalCount, offers, certificates: certificates?.map(withNewStatus) };
          },
          async findResult() {
            const rewards = (await readCurrentRewards(call, config)) ?? {};
            // Only this status proves the return. A missing certificate may also have expired or been redeemed.
            const isReturned = rewards.certificates?.some((entry) => hasSameNumber(entry) && entry.status === status);
            return isReturned ? rewards : undefined;
          },
        });
      }),
      extraOptions: { ...extraOptions, maxRetries: 0 },
    }),

    /** Loads the code to redeem an offer in the restaurant. `offerCode` is the offer's `userOfferId`. */
    getOfferQrCode: build.mutation<InstoreRedemptionOffer, { offerCode: string }>({
      query: (body) => ({ ...rewardRequest('POST', 'qrcode', config), body }),
      transformResponse: (code: InstoreRedemptionOffer, meta) => ({
        ...code,
        expirationDateTime: toPhoneClock(code.expirationDateTime, meta),
      }),
      extraOptions,
    }),
  };
}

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

export const rewardRequest = (method: ApiRequest['method'], reward: string, { brandId }: CoreConfig): ApiRequest => ({
  url: encodedPath`/customer/account/rewards/${reward}`,
  method,
  params: { brandId },
});

/** The customer's list and the catalog show the same certificate, and each can refund it. */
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
  const answer = await call.sendOrThrow<GuestRewardsResponse | null>({
    url: '/guest/rewards',
    method: 'POST',
    params: { brandId, sellingChannel: 'WEBOA', status: RewardStatus.OPEN, ...common },
    body: { location, deviceId },
    acceptsNotFound,
  });
  return answer && { ...answer, offers: answer.autoDiscounts };
}

/**
 * A read that starts while another runs only joins it, so that one asks again if customer or store have changed. A
 * purchase that compares with the rewards before it must not take a 404 for none there.
 */
export async function readCurrentRewards(
  call: Call,
  config: CoreConfig,
  acceptsNotFound = false,
): Promise<CustomerRewards | null> {
  const question = () => `${selectUser.isLoggedIn(call.state())} ${selectUser.storeId(call.state())}`;
  const asked = question();
  const rewards = await readRewards(call, config, acceptsNotFound);
  return asked === question() ? rewards : readCurrentRewards(call, config, acceptsNotFound);
}

export function rewardsEndpoints(build: ApiEndpointBuilder, config: CoreConfig) {
  const extraOptions = { canUseV3: config.use_V3 };

  return {
    /** Null when the back end sent nothing. */
    getUserRewards: build.query<CustomerRewards | null, void>({
      queryFn: createQueryFn((_, call) => readCurrentRewards(call, config, true), customError),
      providesTags: [ETagTypes.USER_REWARDS],
      // Store and customer come from the state, so a cached answer may be for others.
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
        const isMeant = (certificate: RewardCertificate) => certificate.number === number;

        return sendOnce<unknown, CustomerRewards>(call, {
          id: refundOperationId(number),
          request: { ...rewardRequest('DELETE', number, config), isResponseBodyOptional: true },
          resultOf() {
            const { totalCount, offers, certificates } = storedRewards(call);
            const returned = (entry: RewardCertificate) => (isMeant(entry) ? { ...entry, status } : entry);
            return { totalCount, offers, certificates: certificates?.map(returned) };
          },
          async findResult() {
            // One that is gone may have expired, or have been used at the counter.
            const rewards = (await readCurrentRewards(call, config)) ?? {};
            const isReturned = rewards.certificates?.some((entry) => isMeant(entry) && entry.status === status);
            return isReturned ? rewards : undefined;
          },
        });
      }),
      extraOptions: { ...extraOptions, maxRetries: 0 },
    }),

    /** `offerCode` is the offer's `userOfferId`. */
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

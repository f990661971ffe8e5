import type { CoreConfig } from '../../CoreConfig';
import type { EReceiptClaimNumberRequestType } from '../../domain/enums/loyalty';
import { ETagTypes } from '../../domain/enums/requestCache';
import type {
  EarnPointsInfo,
  LoyaltyCheckIn,
  LoyaltyProfile,
  PointsActivityEntry,
  ReceiptClaim,
} from '../../domain/records/loyalty';
import * as selectUser from '../../select/user';
import { type Call, createQueryFn } from '../client/call';
import { invalidatesOnSuccess } from '../client/followUps';
import type { ApiEndpointBuilder, ApiRequest } from '../client/request';
import { sendOnce } from '../client/sendOnce';
import { GeolocationService } from '../places/GeolocationService';

/** Not sent: these come back in the result, for the section that records the check-in. */
type CheckInArgs = { checkInDate?: string; showGlobalToast?: boolean };
type ReceiptClaimArgs = { claimNumber: string; requestType?: EReceiptClaimNumberRequestType };

export function pointsEndpoints(build: ApiEndpointBuilder, { brandId, use_V3: canUseV3 }: CoreConfig) {
  const extraOptions = { canUseV3 };
  const once = { canUseV3, maxRetries: 0 };
  const params = { brandId };
  const profileRequest = { url: '/customer/account/rewards/loyaltyProfile', params };

  /** Fails where there is no profile: points that come to light later would count as those of a deed. */
  const readPoints = async (call: Call) => (await call.sendOrThrow<LoyaltyProfile>(profileRequest)).pointsBalance ?? 0;

  /** The balance that the app knows may lack the points of an order, which would then count as this deed's. */
  const pointsBefore = (call: Call) =>
    readPoints(call).catch(() => selectUser.rewardsPoints(call.state()).pointsBalance);

  /** By how much the balance has grown, if it has. */
  async function pointsSince(before: number | undefined, call: Call) {
    const now = await readPoints(call);
    return before !== undefined && now > before ? now - before : undefined;
  }

  /** Who never had points or a tier may have no profile. All others have one, so for them a 404 is a failure. */
  const profileAt = (request: ApiRequest) =>
    createQueryFn<void, LoyaltyProfile>(async (_, call) => {
      const { pointsBalance, tierInformation } = selectUser.rewardsPoints(call.state());
      const acceptsNotFound = !pointsBalance && !tierInformation;
      // Who has no points may also have a profile without a balance.
      return {
        pointsBalance: 0,
        ...(await call.sendOrThrow<LoyaltyProfile | null>({ ...request, acceptsNotFound })),
      };
    });

  return {
    getUserRewardsPoints: build.query<LoyaltyProfile, void>({
      queryFn: profileAt({ url: '/customer/account/loyalty', params }),
      extraOptions,
    }),

    getUserRewardsLoyaltyProfile: build.query<LoyaltyProfile, void>({
      queryFn: profileAt(profileRequest),
      extraOptions,
    }),

    getEarnPoints: build.query<{ earnPointsInfo: EarnPointsInfo }, void>({
      query: () => ({ url: '/contentful/earn-points-info' }),
    }),

    getUserRewardsPointsActivity: build.query<PointsActivityEntry[], { fromDate: string }>({
      query: ({ fromDate }) => ({
        url: '/customer/account/loyalty/pointsactivity',
        params: { brandId, fromDate },
        acceptsNotFound: true,
      }),
      transformResponse: (entries: PointsActivityEntry[] | null) => entries ?? [],
      providesTags: [ETagTypes.POINTS_ACTIVITY],
      extraOptions,
    }),

    userCheckIn: build.mutation<LoyaltyCheckIn & CheckInArgs, CheckInArgs>({
      queryFn: createQueryFn(async ({ checkInDate, showGlobalToast }, call) => {
        const { latitude, longitude } = await GeolocationService.getCurrentPosition();
        const answer = await sendOnce<LoyaltyCheckIn, LoyaltyCheckIn>(call, {
          id: `check-in on ${checkInDate}`,
          readBalance: () => pointsBefore(call),
          request: { url: '/customer/account/checkin', method: 'POST', params, body: { latitude, longitude } },
          resultOf: (checkIn) => (checkIn?.store ? checkIn : undefined),
          findResult: async (before) => ((await pointsSince(before, call)) ? {} : undefined),
        });
        return { ...answer, checkInDate, showGlobalToast };
      }),
      extraOptions: once,
    }),

    postReceiptClaimNumber: build.mutation<ReceiptClaim, ReceiptClaimArgs>({
      queryFn: createQueryFn(({ claimNumber }, call) =>
        sendOnce<ReceiptClaim, ReceiptClaim>(call, {
          id: `claim of ${claimNumber}`,
          readBalance: () => pointsBefore(call),
          request: {
            url: '/customer/activities/claimpoints',
            method: 'POST',
            params,
            body: { receiptCode: claimNumber },
          },
          resultOf: (claim) => (claim?.pointsInfo ? claim : undefined),
          async findResult(before) {
            const balanceAmount = await pointsSince(before, call);
            return balanceAmount ? { pointsInfo: { balanceAmount } } : undefined;
          },
        }),
      ),
      invalidatesTags: invalidatesOnSuccess(ETagTypes.POINTS_ACTIVITY),
      extraOptions: once,
    }),
  };
}

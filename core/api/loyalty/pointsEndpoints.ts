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

type CheckInArgs = { checkInDate?: string; showGlobalToast?: boolean };
type ReceiptClaimArgs = { claimNumber: string; requestType?: EReceiptClaimNumberRequestType };

export function pointsEndpoints(build: ApiEndpointBuilder, { brandId, use_V3: canUseV3 }: CoreConfig) {
  const extraOptions = { canUseV3 };
  const withoutRetries = { canUseV3, maxRetries: 0 };
  const params = { brandId };
  const profileRequest = { url: '/customer/account/rewards/loyaltyProfile', params };

  // A failed request must not count as 0 points. Otherwise, old points could later look newly earned.
  const readPoints = async (call: Call) => (await call.sendOrThrow<LoyaltyProfile>(profileRequest)).pointsBalance ?? 0;

  /** For detecting new points after a check-in or receipt claim. The stored balance may be stale. */
  const readPointsBefore = (call: Call) =>
    readPoints(call).catch(() => selectUser.rewardsPoints(call.state()).pointsBalance);

  /** Resolves with `undefined` if the balance hasn't grown, or if `before` is unknown. */
  async function readPointsSince(before: number | undefined, call: Call) {
    const now = await readPoints(call);
    return before !== undefined && now > before ? now - before : undefined;
  }

  const createProfileQuery = (request: ApiRequest) =>
    createQueryFn<void, LoyaltyProfile>(async (_, call) => {
      const { pointsBalance, tierInformation } = selectUser.rewardsPoints(call.state());
      // A 404 means that the customer has no loyalty profile yet, unless the app already knows points or a tier.
      const acceptsNotFound = !pointsBalance && !tierInformation;
      // The profile of a customer without points may lack the balance.
      return {
        pointsBalance: 0,
        ...(await call.sendOrThrow<LoyaltyProfile | null>({ ...request, acceptsNotFound })),
      };
    });

  return {
    getUserRewardsPoints: build.query<LoyaltyProfile, void>({
      queryFn: createProfileQuery({ url: '/customer/account/loyalty', params }),
      extraOptions,
    }),

    getUserRewardsLoyaltyProfile: build.query<LoyaltyProfile, void>({
      queryFn: createProfileQuery(profileRequest),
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
        const checkIn = await sendOnce<LoyaltyCheckIn, LoyaltyCheckIn>(call, {
          id: `check-in on ${checkInDate}`,
          readBalance: () => readPointsBefore(call),
          request: { url: '/customer/account/checkin', method: 'POST', params, body: { latitude, longitude } },
          resultOf: (response) => (response?.store ? response : undefined),
          findResult: async (before) => ((await readPointsSince(before, call)) ? {} : undefined),
        });
        // The reducer for `userRewards` reads these two arguments of the call from the result.
        return { ...checkIn, checkInDate, showGlobalToast };
      }),
      extraOptions: withoutRetries,
    }),

    postReceiptClaimNumber: build.mutation<ReceiptClaim, ReceiptClaimArgs>({
      queryFn: createQueryFn(({ claimNumber }, call) =>
        sendOnce<ReceiptClaim, ReceiptClaim>(call, {
          id: `claim of ${claimNumber}`,
          readBalance: () => readPointsBefore(call),
          request: {
            url: '/customer/activities/claimpoints',
            method: 'POST',
            params,
            body: { receiptCode: claimNumber },
          },
          resultOf: (claim) => (claim?.pointsInfo ? claim : undefined),
          async findResult(before) {
            const balanceAmount = await readPointsSince(before, call);
            return balanceAmount ? { pointsInfo: { balanceAmount } } : undefined;
          },
        }),
      ),
      invalidatesTags: invalidatesOnSuccess(ETagTypes.POINTS_ACTIVITY),
      extraOptions: withoutRetries,
    }),
  };
}

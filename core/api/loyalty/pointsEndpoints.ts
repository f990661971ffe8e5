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
import { invalidatesOnSuccess } from '../client/followUps';
import { inSteps } from '../client/inSteps';
import type { Builder } from '../client/request';
import { GeolocationService } from '../places/GeolocationService';

/** Not sent: these come back in the result, for the section that records the check-in. */
type CheckInArgs = { checkInDate?: string; showGlobalToast?: boolean };
type ReceiptClaimArgs = { claimNumber: string; requestType?: EReceiptClaimNumberRequestType };

export function pointsEndpoints(build: Builder, { brandId, use_V3: canUseV3 }: CoreConfig) {
  const extraOptions = { canUseV3 };
  const params = { brandId };

  return {
    getUserRewardsPoints: build.query<LoyaltyProfile, void>({
      query: () => ({ url: '/customer/account/loyalty', params }),
      extraOptions,
    }),

    getUserRewardsLoyaltyProfile: build.query<LoyaltyProfile, void>({
      query: () => ({ url: '/customer/account/rewards/loyaltyProfile', params }),
      extraOptions,
    }),

    getEarnPoints: build.query<{ earnPointsInfo: EarnPointsInfo }, void>({
      query: () => ({ url: '/contentful/earn-points-info' }),
    }),

    getUserRewardsPointsActivity: build.query<PointsActivityEntry[], { fromDate: string }>({
      query: ({ fromDate }) => ({ url: '/customer/account/loyalty/pointsactivity', params: { brandId, fromDate } }),
      providesTags: [ETagTypes.POINTS_ACTIVITY],
      extraOptions,
    }),

    userCheckIn: build.mutation<LoyaltyCheckIn & CheckInArgs, CheckInArgs>({
      queryFn: inSteps(async ({ checkInDate, showGlobalToast }, call) => {
        const { latitude, longitude } = await GeolocationService.getCurrentPosition();
        const body = { latitude, longitude };
        const answer = await call.request<LoyaltyCheckIn>({
          url: '/customer/account/checkin',
          method: 'POST',
          params,
          body,
        });
        return { ...answer, checkInDate, showGlobalToast };
      }),
      extraOptions,
    }),

    postReceiptClaimNumber: build.mutation<ReceiptClaim, ReceiptClaimArgs>({
      query: ({ claimNumber }) => ({
        url: '/customer/activities/claimpoints',
        method: 'POST',
        params,
        body: { receiptCode: claimNumber },
      }),
      invalidatesTags: invalidatesOnSuccess(ETagTypes.POINTS_ACTIVITY),
      extraOptions: { canUseV3, maxRetries: 0 },
    }),
  };
}

import { EPushState } from '../../domain/enums/account';
import type { ECheckInReqStatus, EReceiptClaimNumberRequestType, ETierCodes } from '../../domain/enums/loyalty';
import type { TeamsSurvey, UserDetails } from '../../domain/records/customer';
import type {
  CustomerRewards,
  EarnPointsInfo,
  InstoreRedemptionOffer,
  LoyaltyProfile,
  PointsActivityEntry,
} from '../../domain/records/loyalty';
import type { DeliveryAddress } from '../../domain/records/places';
import type { StoreInfo } from '../../domain/records/store';

export type TierHistory = { previousStatus?: ETierCodes; currentStatus?: ETierCodes };

/** The latest check-in to earn points, not the one for picking up an order. */
export type CheckInData = {
  lastCheckInDate?: string;
  showGlobalCheckInToast?: boolean;
  storeId?: string;
  storeState?: string;
  storeZip?: string;
  checkInStatus?: ECheckInReqStatus;
  checkInMessage?: string;
};

/** Most fields are absent until the app has data for them, and again after a sign-out. */
export type UserRewards = {
  yourRewards?: CustomerRewards;
  rewardsPoints?: LoyaltyProfile;
  /** True if the points may have changed since the last request, for example after an order. */
  arePointsOutdated?: boolean;
  /** By customer id. Kept after a sign-out. */
  userTierStatuses?: Record<string, TierHistory>;
  instoreRedemptionOffer?: InstoreRedemptionOffer;
  receiptClaimNumberData?: { requestType?: EReceiptClaimNumberRequestType; earnedPointsAmount?: string };
  checkInData?: CheckInData;
  pointsActivity?: PointsActivityEntry[];
  earnPointsInfo?: EarnPointsInfo;
};

export type UserDataState = {
  /** The chosen restaurant. */
  store?: StoreInfo;
  isLoggedIn: boolean;
  optPayInStore: boolean;
  userDetails: UserDetails;
  userRewards: UserRewards;
  /** Empty if the order is for pickup. */
  deliveryAddress: Partial<DeliveryAddress>;
  /** From before the order became a pickup, to restore the apartment and the note for the driver. */
  lastDeliveryAddress?: Partial<DeliveryAddress>;
  myTeams: TeamsSurvey;
  /** Customers who have signed out on this phone. For any other customer, a sign-in counts as the first here. */
  authorizedUsers: string[];
  /** 1 is yes, 0 is no, other numbers mean no answer yet. The phone's settings may differ now. */
  pushPermissionStatus: number;
  /** The app's own setting, unlike the phone's permission above. If `undefined`, a modal can ask the customer. */
  pushState?: EPushState;
  /** In Unix seconds. */
  loginTimeStamp?: number;
  /** In Unix seconds, accurate to a few seconds. */
  lastSuccessfulTokenRetrievalTimeStamp?: number;
  /** True if the customer has subscribed while ordering, but the loaded profile doesn't show this yet. */
  isEmailSubscribed?: boolean;
  /** Unused. */
  userCheckInExclusions?: string[];
};

export const userDataInitialState: UserDataState = {
  isLoggedIn: false,
  optPayInStore: false,
  userDetails: {},
  userRewards: { userTierStatuses: {}, yourRewards: { offers: [] }, rewardsPoints: {} },
  deliveryAddress: {},
  myTeams: { description: '', questions: [], id: '', replies: [] },
  authorizedUsers: [],
  pushPermissionStatus: EPushState.DISABLED,
};

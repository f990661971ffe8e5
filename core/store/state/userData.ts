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

export type CheckInData = {
  lastCheckInDate?: string;
  showGlobalCheckInToast?: boolean;
  storeId?: string;
  storeState?: string;
  storeZip?: string;
  checkInStatus?: ECheckInReqStatus;
  checkInMessage?: string;
};

/** Any member can be missing: signing out and deleting the account empty the record. */
export type UserRewards = {
  yourRewards?: CustomerRewards;
  rewardsPoints?: LoyaltyProfile;
  /** An order has earned or given back points since they were last asked for. */
  arePointsOutdated?: boolean;
  /** By customer id. */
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
  /** Empty means pickup. */
  deliveryAddress: Partial<DeliveryAddress>;
  myTeams: TeamsSurvey;
  /** The customers who have signed out on this device, newest first. */
  authorizedUsers: string[];
  /** The system's answer: -1 not determined, 0 denied, 1 authorised; 2 until the app has asked. */
  pushPermissionStatus: number;
  pushState?: EPushState;
  /** Unix seconds. */
  loginTimeStamp?: number;
  /** Unix seconds. */
  lastSuccessfulTokenRetrievalTimeStamp?: number;
  /** The customer has asked for e-mails with an order, and the profile has not shown it yet. */
  isEmailSubscribed?: boolean;
  /** The ids of orders for which check-in is not offered. */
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

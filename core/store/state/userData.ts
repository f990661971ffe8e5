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

/** A customer's tier in the rewards program, and the one before it. */
export type TierHistory = { previousStatus?: ETierCodes; currentStatus?: ETierCodes };

/** The customer's latest check-in at a restaurant to earn points. It isn't the check-in for picking up an order. */
export type CheckInData = {
  lastCheckInDate?: string;
  showGlobalCheckInToast?: boolean;
  storeId?: string;
  storeState?: string;
  storeZip?: string;
  checkInStatus?: ECheckInReqStatus;
  checkInMessage?: string;
};

/**
 * The customer's rewards and points. Most fields are absent until the app has data for them, and again after a
 * sign-out.
 */
export type UserRewards = {
  yourRewards?: CustomerRewards;
  rewardsPoints?: LoyaltyProfile;
  /** True if the points may have changed since the last request, for example after an order. */
  arePointsOutdated?: boolean;
  /** A customer's present and previous tier, keyed by customer id. Kept after a sign-out. */
  userTierStatuses?: Record<string, TierHistory>;
  instoreRedemptionOffer?: InstoreRedemptionOffer;
  receiptClaimNumberData?: { requestType?: EReceiptClaimNumberRequestType; earnedPointsAmount?: string };
  checkInData?: CheckInData;
  pointsActivity?: PointsActivityEntry[];
  earnPointsInfo?: EarnPointsInfo;
};

/**
 * What the app knows about the customer, such as the profile, the rewards, the chosen restaurant and the delivery
 * address.
 */
export type UserDataState = {
  /** The chosen restaurant. */
  store?: StoreInfo;
  isLoggedIn: boolean;
  /** True if the customer has chosen to pay at the restaurant. */
  optPayInStore: boolean;
  userDetails: UserDetails;
  userRewards: UserRewards;
  /** The delivery address. Empty if the order is for pickup. */
  deliveryAddress: Partial<DeliveryAddress>;
  /** The address before the order became a pickup, to restore the apartment and the note for the driver. */
  lastDeliveryAddress?: Partial<DeliveryAddress>;
  myTeams: TeamsSurvey;
  /**
   * The ids of customers who have signed out on this phone, the latest first. If a customer's id is missing here, their
   * sign-in counts as the first on this phone.
   */
  authorizedUsers: string[];
  /**
   * Whether the customer allowed notifications: 1 is yes, 0 is no, other numbers mean no answer yet. The phone's
   * settings may differ now.
   */
  pushPermissionStatus: number;
  /**
   * The app's own setting for notifications, unlike the phone's permission above. If `undefined`, a modal can ask the
   * customer to turn on notifications.
   */
  pushState?: EPushState;
  /** When the customer signed in, in Unix seconds. */
  loginTimeStamp?: number;
  /** When the app last got the customer's token for a request, in Unix seconds. Accurate to a few seconds. */
  lastSuccessfulTokenRetrievalTimeStamp?: number;
  /**
   * True if the customer has subscribed to marketing e-mails while ordering, but the loaded profile doesn't show the
   * subscription yet.
   */
  isEmailSubscribed?: boolean;
  /** The ids of orders that are excluded from check-in. The app neither fills nor reads this list at present. */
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

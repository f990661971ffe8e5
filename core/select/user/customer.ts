import { EPushState } from '../../domain/enums/account';
import type { TeamsSurvey } from '../../domain/records/customer';
import type { RootState } from '../../store/RootState';
import { derive, memoizeByArguments, NO_FIELDS, NO_ITEMS } from '../derive';

/**
 * The whole `userData` slice. It contains the customer's profile, rewards and selected restaurant, among other data.
 */
export const data = (state: RootState) => state.userData;
export const isLoggedIn = (state: RootState) => data(state).isLoggedIn ?? false;
/** The customer's profile and saved cards. */
export const userDetails = (state: RootState) => data(state).userDetails;

/** The customer's first name. */
export const name = (state: RootState) => userDetails(state)?.firstName ?? '';
export const lastName = (state: RootState) => userDetails(state)?.lastName ?? '';
export const email = (state: RootState) => userDetails(state)?.email ?? '';
export const customerId = (state: RootState) => userDetails(state)?.customerId ?? '';
/** True if the customer is signed in, but their profile isn't loaded. */
export const isProfileMissing = (state: RootState) => isLoggedIn(state) && !customerId(state);
/** True if the customer is signed in, but the app gets no token because the identity provider is down. */
export const isSignInUnconfirmed = (state: RootState) => isLoggedIn(state) && state.loads.token === 'failed';
/**
 * True if members may continue as guests while the identity provider is down. False if their last order may already be
 * placed, so that they don't place it twice.
 */
export const canContinueAsGuest = (state: RootState) => isSignInUnconfirmed(state) && !state.order.pending;
export const userPhones = (state: RootState) => userDetails(state)?.phones ?? NO_ITEMS;
/** The customer's ids in other systems, such as the order management system (OMS). */
export const userReferences = (state: RootState) => userDetails(state)?.references ?? NO_ITEMS;
/** The groups to which the customer belongs, such as teachers. */
export const userSegments = (state: RootState) => userDetails(state)?.segments ?? NO_ITEMS;

/** The customer's preferred phone number. */
export const activePhone = (state: RootState) => userPhones(state).find(({ isPreferred }) => isPreferred)?.number ?? '';

/** The customer's contact details from the profile. */
export const customerInfo = derive([name, lastName, email, activePhone], (firstName, lastName, email, phoneNumber) => ({
  firstName,
  lastName,
  email,
  phoneNumber,
}));

export const isCustomerInfoFull = (state: RootState) => Object.values(customerInfo(state)).every(Boolean);

/** The customer's id in the order management system (OMS). If there is none, the `customerId` from the profile. */
export const userOMSProfileId = (state: RootState) =>
  userReferences(state).find(({ type }) => type === 'OMS')?.id || customerId(state);

/** True if the customer has proved that they are a teacher. Teachers get special offers. */
export const isVerifiedTeacher = (state: RootState) =>
  userSegments(state).some((segment) => segment.name === 'TEACHER');

/** True while a member is signed in for the first time on this phone. Also true for guests. */
export const isFirstUserAuthorizationOnDevice = (state: RootState) =>
  // `authorizedUsers` lists the customers who have signed out on this phone. So a listed customer has signed in here
  // before.
  !data(state).authorizedUsers?.includes(customerId(state));

/**
 * True if the customer subscribed to e-mails at checkout, but the profile doesn't show this yet. To read the profile,
 * use `wantsEmails` in `mobile`.
 */
export const isEmailSubscribed = (state: RootState) => data(state).isEmailSubscribed ?? false;
/** Whether the customer wants push notifications, as an `EPushState`. `undefined` if no choice is stored. */
export const pushState = (state: RootState) => data(state).pushState;
/** The customer's answer to the phone's notification prompt: 1 is yes, 0 is no. Other numbers mean no answer yet. */
export const pushPermissionStatus = (state: RootState): number =>
  // `DISABLED` (2) means "no answer yet" here.
  data(state).pushPermissionStatus ?? EPushState.DISABLED;
/** When the customer signed in, in Unix seconds. */
export const getLoginTimeStamp = (state: RootState) => data(state).loginTimeStamp;
/** When the app last got the customer's token for a request, in Unix seconds. Accurate to a few seconds. */
export const getLastSuccessfulTokenRetrievalTimeStamp = (state: RootState) =>
  data(state).lastSuccessfulTokenRetrievalTimeStamp;

/** The survey in which customers choose their favorite sports teams. */
export const getMyTeamsSurvey = (state: RootState): Partial<TeamsSurvey> => data(state).myTeams ?? NO_FIELDS;
/** The questions about the customer's favorite sports teams, with the possible answers. */
export const getMyTeamsSurveyQuestions = (state: RootState) => getMyTeamsSurvey(state).questions ?? NO_ITEMS;
/** The customer's answers to the survey about their favorite sports teams, with the id of the survey. */
export const getMyTeamsSurveyReplies = derive([getMyTeamsSurvey], ({ id, replies }) => ({
  surveyId: id ?? '',
  replies: replies ?? NO_ITEMS,
}));

/** The ids of orders that are excluded from check-in. The app neither fills nor reads this list at present. */
export const userCheckInExclusions = (state: RootState): string[] => data(state).userCheckInExclusions ?? NO_ITEMS;
/** True if the order is excluded from check-in, or if there is no order id. Not used in the app at present. */
export const isOrderExcludedFromCheckIn = memoizeByArguments(
  (orderId?: string) => (state) => !orderId || userCheckInExclusions(state).includes(orderId),
);

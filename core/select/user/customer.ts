import { EPushState } from '../../domain/enums/account';
import type { TeamsSurvey } from '../../domain/records/customer';
import type { RootState } from '../../store/RootState';
import { derive, memoizeByArguments, NO_FIELDS, NO_ITEMS } from '../derive';

export const data = (state: RootState) => state.userData;
export const isLoggedIn = (state: RootState) => data(state).isLoggedIn ?? false;
/** Includes the saved cards. */
export const userDetails = (state: RootState) => data(state).userDetails;

export const name = (state: RootState) => userDetails(state)?.firstName ?? '';
export const lastName = (state: RootState) => userDetails(state)?.lastName ?? '';
export const email = (state: RootState) => userDetails(state)?.email ?? '';
export const customerId = (state: RootState) => userDetails(state)?.customerId ?? '';
/** True if the customer is signed in, but their profile isn't loaded. */
export const isProfileMissing = (state: RootState) => isLoggedIn(state) && !customerId(state);
/** True if the identity provider is down, so that the app gets no token. */
export const isSignInUnconfirmed = (state: RootState) => isLoggedIn(state) && state.loads.token === 'failed';
/** False if the last order may already be placed, because a guest could place it again. */
export const canContinueAsGuest = (state: RootState) => isSignInUnconfirmed(state) && !state.order.pending;
export const userPhones = (state: RootState) => userDetails(state)?.phones ?? NO_ITEMS;
/** Ids in other systems, such as the order management system (OMS). */
export const userReferences = (state: RootState) => userDetails(state)?.references ?? NO_ITEMS;
/** The groups to which the customer belongs, such as teachers. */
export const userSegments = (state: RootState) => userDetails(state)?.segments ?? NO_ITEMS;

export const activePhone = (state: RootState) => userPhones(state).find(({ isPreferred }) => isPreferred)?.number ?? '';

export const customerInfo = derive([name, lastName, email, activePhone], (firstName, lastName, email, phoneNumber) => ({
  firstName,
  lastName,
  email,
  phoneNumber,
}));

export const isCustomerInfoFull = (state: RootState) => Object.values(customerInfo(state)).every(Boolean);

/** The id in the order management system, or else the `customerId` from the profile. */
export const userOMSProfileId = (state: RootState) =>
  userReferences(state).find(({ type }) => type === 'OMS')?.id || customerId(state);

/** Teachers get special offers. */
export const isVerifiedTeacher = (state: RootState) =>
  userSegments(state).some((segment) => segment.name === 'TEACHER');

/** Also true for guests. */
export const isFirstUserAuthorizationOnDevice = (state: RootState) =>
  // `authorizedUsers` lists the customers who have signed out on this phone.
  !data(state).authorizedUsers?.includes(customerId(state));

/** True if the profile doesn't show a new subscription yet. To read the profile, use `wantsEmails` in `mobile`. */
export const isEmailSubscribed = (state: RootState) => data(state).isEmailSubscribed ?? false;
/** Whether the customer wants notifications. `undefined` if no choice is stored. */
export const pushState = (state: RootState) => data(state).pushState;
/** The answer to the phone's notification prompt: 1 is yes, 0 is no. Other numbers mean no answer yet. */
export const pushPermissionStatus = (state: RootState): number =>
  // `DISABLED` (2) means "no answer yet" here.
  data(state).pushPermissionStatus ?? EPushState.DISABLED;
/** In Unix seconds. */
export const getLoginTimeStamp = (state: RootState) => data(state).loginTimeStamp;
/** In Unix seconds, accurate to a few seconds. */
export const getLastSuccessfulTokenRetrievalTimeStamp = (state: RootState) =>
  data(state).lastSuccessfulTokenRetrievalTimeStamp;

/** The survey in which customers choose their favorite sports teams. */
export const getMyTeamsSurvey = (state: RootState): Partial<TeamsSurvey> => data(state).myTeams ?? NO_FIELDS;
export const getMyTeamsSurveyQuestions = (state: RootState) => getMyTeamsSurvey(state).questions ?? NO_ITEMS;
export const getMyTeamsSurveyReplies = derive([getMyTeamsSurvey], ({ id, replies }) => ({
  surveyId: id ?? '',
  replies: replies ?? NO_ITEMS,
}));

/** Unused. */
export const userCheckInExclusions = (state: RootState): string[] => data(state).userCheckInExclusions ?? NO_ITEMS;
/** Unused. */
export const isOrderExcludedFromCheckIn = memoizeByArguments(
  (orderId?: string) => (state) => !orderId || userCheckInExclusions(state).includes(orderId),
);

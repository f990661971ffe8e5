import {
  type CoreApi,
  ELoginOptions,
  ETierCodes,
  fieldAt,
  isRecord,
  type ListenerApi,
  type RootState,
  type Slices,
  textAt,
} from '@corvane/core';
import { decodeToken } from '@corvane/platform';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import type { ActionMatchingAnyOf } from '@reduxjs/toolkit';
import { logBranchRegistrationEvent } from '../../../analytics/attribution/conversionEvents';
import { isMParticleEnabled } from '../../../analytics/customerData/customerDataGate';
import { mParticleEnrollment, mParticleLogin } from '../../../analytics/customerData/identityEvents';
import { logAuth, logLoginSuccess } from '../../../analytics/events/signIn';
import type { EventParams } from '../../../analytics/logAnalyticsEvent';
import { EAuthEventTypes } from '../../../analytics/vocabulary/eventNames';
import { BuildConfig } from '../../../config/BuildConfig';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import { checkRequiredProfileData } from '../../../utils/account/profileCompleteness';
import { locationPermissionGranted } from '../../../utils/permissions/permissions';
import { tidyGreeting } from '../../../utils/texts/tidyGreeting';
import { createCustomerGuard } from '../../createCustomerGuard';
import { queueAnnouncement } from '../../queueAnnouncement';
import { select } from '../../select/select';
import {
  MODALS_ON_SIGNIN,
  MODALS_ON_SIGNUP,
  showCommunicationModal,
} from '../communicationModals/showCommunicationModal';
import { CONTENT_REUSE_SECONDS, REFETCH_ONCE } from '../refetchOptions';
import { askForNotifications } from './permissionPrompts';

type SignIn = ActionMatchingAnyOf<[CoreApi['endpoints']['getAuth']['matchFulfilled']]>;

/** Only for analytics. Never use this data to give access to something, because the token isn't verified. */
function analyticsClaimOf(idToken: string): EventParams | undefined {
  const claims = decodeToken(idToken);
  // `AUTH0_ANALYTICS` is the claim's name, or a path such as "a.b" if the claim is inside another claim.
  const claim = claims[BuildConfig.AUTH0_ANALYTICS] ?? fieldAt(claims, ...BuildConfig.AUTH0_ANALYTICS.split('.'));
  return isRecord(claim) ? claim : undefined;
}

const isNewAccount = (claim?: EventParams) => claim?.event === EAuthEventTypes.ACCOUNT_CREATION;

async function showLoyaltyNews(
  { endpoints }: CoreApi,
  claim: EventParams | undefined,
  { dispatch, getState }: ListenerApi,
) {
  const wait = createCustomerGuard(getState);
  await wait(
    Promise.all([
      dispatch(endpoints.getUserRewards.initiate(undefined, REFETCH_ONCE)),
      dispatch(endpoints.getUserRewardsLoyaltyProfile.initiate(undefined, REFETCH_ONCE)),
      dispatch(endpoints.getMyTeamsSurvey.initiate(undefined, REFETCH_ONCE)),
    ]),
  );
  dispatch(showCommunicationModal({ filterArr: isNewAccount(claim) ? MODALS_ON_SIGNUP : MODALS_ON_SIGNIN }));
}

async function welcomeAndPrompt({ payload, meta }: SignIn, claim: EventParams | undefined, listener: ListenerApi) {
  const state = listener.getState();
  const originalRoute = meta.arg.originalArgs?.originalRoute;
  if (claim && originalRoute) logAuth(claim, originalRoute);

  const sharesLocation = await createCustomerGuard(listener.getState)(locationPermissionGranted());
  if (select.app.isOnboardingShown(state) && !select.app.showOnboarding(state)) {
    showToast(tidyGreeting(t('common.welcome', { name: payload.userData.firstName ?? '' })), EToastTypes.SUCCESS);
  }
  if (originalRoute && isNewAccount(claim) && !sharesLocation) {
    listener.dispatch(queueAnnouncement(() => ['SHARE_LOCATION']));
  }
  await askForNotifications(listener);
}

function isTierMember(state: RootState): boolean {
  const { code } = select.user.NKV_currentTierInfo(state);
  return code === ETierCodes.BASE || code === ETierCodes.ELITE;
}

/** Stops if the customer signs out. */
export async function runStepsAfterSignIn(signIn: SignIn, slices: Slices, queryApi: CoreApi, listener: ListenerApi) {
  const { dispatch } = listener;
  const wait = createCustomerGuard(listener.getState);
  const { userData, idToken } = signIn.payload;
  const claim = analyticsClaimOf(idToken);
  // The menu's favorites row and the heart buttons show the favorites, but don't load them.
  if (select.applicationConfig.configSelector(listener.getState()).enableFavoriteItems) {
    void dispatch(queryApi.endpoints.getFavoriteItems.initiate(undefined, { track: false }));
  }
  if (isBrandIn(BRAND_IDS.ZAQ)) await wait(showLoyaltyNews(queryApi, claim, listener));

  const state = listener.getState();
  const link = select.deepLink.getDeeplinkData(state).params;
  const customerId = userData.customerId ?? '';
  // `loginOption` can be wrong, because the sign-in page also offers to sign up.
  const isSignUp = claim?.event
    ? isNewAccount(claim)
    : signIn.meta.arg.originalArgs?.loginOption === ELoginOptions.SIGNUP;
  if (isSignUp) {
    void logBranchRegistrationEvent({ user_id: customerId, http_referrer: textAt(link, '~referring_link') ?? '' });
  }
  dispatch(slices.searchLocation.actions.clearSearchLocationItem());

  if (isBrandIn(BRAND_IDS.Nobix)) {
    await wait(welcomeAndPrompt(signIn, claim, listener));
  } else {
    const args = { locationId: select.user.storeId(state), isLoggedIn: true };
    const secondsSince = (Date.now() - signIn.meta.fulfilledTimeStamp) / 1000;
    const unlessLoaded = { ...REFETCH_ONCE, forceRefetch: CONTENT_REUSE_SECONDS + secondsSince };
    dispatch(queryApi.endpoints.getAssembledData.initiate(args, unlessLoaded));
  }

  logLoginSuccess(select.analytics.userPropertiesData(state), {
    linkedProductId: textAt(link, 'item_id'),
    isSignUp,
    isTierMember: isTierMember(state),
  });
  if (isMParticleEnabled) {
    const { disableMParticle } = select.applicationConfig.configSelector(state);
    await wait(mParticleLogin(customerId, disableMParticle));
    await wait(mParticleEnrollment(claim, disableMParticle));
  }
  if (!select.remoteConfig.promptProfileUpdateEnabled(state)) return;
  const lacksData = (present: RootState) => checkRequiredProfileData(select.user.userDetails(present));
  dispatch(queueAnnouncement((present) => (lacksData(present) ? ['UPDATE_PROFILE_PROMPTS_STACK'] : undefined)));
}

import { EAttributionEvent } from '@corvane/platform';
import { logBranchIOEvent } from '../attribution/logBranchIOEvent';
import { createEventLogger, type EventParams, logAnalyticsEvent } from '../logAnalyticsEvent';
import { setUserProperty, toCustomerProperties, type UserProperties } from '../userProperties';
import { ANALYTICS_EVENTS, EAuthEventTypes } from '../vocabulary/eventNames';
import { ANALYTICS_LOGIN_STATUSES, ANALYTICS_LOGOUT_STATUSES, EUserActions } from '../vocabulary/parameterValues';

const method = 'email';

type SignIn = { linkedProductId?: string; isSignUp?: boolean; isTierMember?: boolean };

/** Also sets the customer's properties. */
export function logLoginSuccess(
  user: UserProperties,
  { linkedProductId, isSignUp = false, isTierMember = false }: SignIn = {},
): void {
  logAnalyticsEvent(isSignUp ? ANALYTICS_EVENTS.SIGNUP : ANALYTICS_EVENTS.LOGIN, {
    attempt: ANALYTICS_LOGIN_STATUSES.SUCCESS,
    method,
    is_logged_in: true,
    user_action: EUserActions.CLICK,
    event_category: isSignUp ? ANALYTICS_EVENTS.SIGNUP_EVENT : ANALYTICS_EVENTS.LOGIN_EVENT,
  });
  setUserProperty({ ...toCustomerProperties(user), rewards_2: String(isTierMember) });
  const eventData = { description: 'User logged-in.', customData: { user_id: user.user_id } };
  void logBranchIOEvent(EAttributionEvent.LOGIN, eventData, {}, linkedProductId);
}

export const logLoginFailure = () =>
  logAnalyticsEvent(ANALYTICS_EVENTS.LOGIN, { attempt: ANALYTICS_LOGIN_STATUSES.FAILURE, method });

/** Also removes the customer's id. */
export function logLogoutSuccess(customerId = ''): void {
  logAnalyticsEvent(ANALYTICS_EVENTS.LOGOUT, {
    attempt: ANALYTICS_LOGOUT_STATUSES.SUCCESS,
    method,
    is_logged_in: false,
    user_id: customerId,
  });
  setUserProperty({ status: 'false', user_id: '', is_logged_in: 'false' });
}

/** The sign-in server puts this event into the ID token, for example for a new account. */
export function logAuth({ event, ...params }: EventParams, pageTitle?: string): void {
  if (typeof event === 'string') logAnalyticsEvent(event, { ...params, page_title: pageTitle });
}

const accountCreation = createEventLogger(EAuthEventTypes.ACCOUNT_CREATION);

/** Logs the start. `logLoginSuccess` logs the success. */
export const logAccountCreation = (pageTitle?: string) =>
  accountCreation({ account_creation_step: 'Begin_Creation', page_title: pageTitle });

export const logAccountCreationFailure = (pageTitle?: string) =>
  accountCreation({ account_creation_step: 'Creation_Failed', page_title: pageTitle });

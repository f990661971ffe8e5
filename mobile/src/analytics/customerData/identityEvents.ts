import { analytics, customerData } from '@corvane/platform';
import { EAuthEventTypes } from '../vocabulary/eventNames';
import { callIfCustomerDataAllowed } from './customerDataGate';

/**
 * The names of the events that tell mParticle, the customer-data service, about sign-ins, sign-outs and new accounts.
 */
export const MPARTICLE_ENGAGE_KEYS = {
  LOGIN: 'Login',
  LOGOUT: 'Logout',
  ENROLLMENT: 'Completed enrollment form',
} as const;

/**
 * Returns the analytics service's id for this installation. Also sends the id to mParticle, the customer-data service,
 * if the build and the customer allow this.
 */
export async function getAppInstanceId(): Promise<string | undefined> {
  try {
    const id = await analytics.getAppInstanceId();
    if (!id) return undefined;
    // Send the analytics service's id to mParticle, so that the records of both services can be joined.
    await callIfCustomerDataAllowed(false, () => customerData.setUserAttribute('ga4_app_instance_id', id));
    return id;
  } catch {
    return undefined;
  }
}

/**
 * Logs an event in mParticle, the customer-data service. Does nothing if the customer has refused to share data for
 * advertising.
 */
export const mParticleCustomEvent = (name: string, attributes?: object) =>
  callIfCustomerDataAllowed(false, () => customerData.logCustomEvent(name, attributes));

/** Tells the customer-data service who is signed in. An empty id means that nobody is. */
export const identifyCustomer = (customerId: string, isDisabled?: boolean) =>
  callIfCustomerDataAllowed(isDisabled, async () => {
    void getAppInstanceId();
    await (customerId ? customerData.login({ customerId }) : customerData.logout());
  });

/** Tells mParticle, the customer-data service, who has signed in, and logs the sign-in there. */
export const mParticleLogin = (customerId: string, isDisabled?: boolean) =>
  callIfCustomerDataAllowed(isDisabled, async () => {
    await identifyCustomer(customerId);
    await mParticleCustomEvent(MPARTICLE_ENGAGE_KEYS.LOGIN);
  });

/** Logs the sign-out in mParticle, the customer-data service, and ends the customer's session there. */
export const mParticleLogout = (isDisabled?: boolean) =>
  callIfCustomerDataAllowed(isDisabled, async () => {
    void getAppInstanceId();
    await mParticleCustomEvent(MPARTICLE_ENGAGE_KEYS.LOGOUT);
    await customerData.logout();
  });

/**
 * Logs a new account in mParticle, the customer-data service. Does nothing unless the ID token's `claim` says that the
 * account is new.
 */
export const mParticleEnrollment = (claim: { event?: unknown } | undefined, isDisabled?: boolean) =>
  callIfCustomerDataAllowed(isDisabled, async () => {
    if (claim?.event !== EAuthEventTypes.ACCOUNT_CREATION) return;
    void getAppInstanceId();
    await customerData.logCustomEvent(MPARTICLE_ENGAGE_KEYS.ENROLLMENT);
  });

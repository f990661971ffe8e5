import { analytics, customerData } from '@corvane/platform';
import { EAuthEventTypes } from '../vocabulary/eventNames';
import { callIfCustomerDataAllowed } from './customerDataGate';

export const MPARTICLE_ENGAGE_KEYS = {
  LOGIN: 'Login',
  LOGOUT: 'Logout',
  ENROLLMENT: 'Completed enrollment form',
} as const;

/** Also sends this installation's id to mParticle, if the build and the customer allow this. */
export async function getAppInstanceId(): Promise<string | undefined> {
  try {
    const id = await analytics.getAppInstanceId();
    if (!id) return undefined;
    // With this id, the records of both services can be joined.
    await callIfCustomerDataAllowed(false, () => customerData.setUserAttribute('ga4_app_instance_id', id));
    return id;
  } catch {
    return undefined;
  }
}

/** Does nothing unless behavioral advertising is allowed. */
export const mParticleCustomEvent = (name: string, attributes?: object) =>
  callIfCustomerDataAllowed(false, () => customerData.logCustomEvent(name, attributes));

/** An empty id means that nobody is signed in. */
export const identifyCustomer = (customerId: string, isDisabled?: boolean) =>
  callIfCustomerDataAllowed(isDisabled, async () => {
    void getAppInstanceId();
    await (customerId ? customerData.login({ customerId }) : customerData.logout());
  });

export const mParticleLogin = (customerId: string, isDisabled?: boolean) =>
  callIfCustomerDataAllowed(isDisabled, async () => {
    await identifyCustomer(customerId);
    await mParticleCustomEvent(MPARTICLE_ENGAGE_KEYS.LOGIN);
  });

export const mParticleLogout = (isDisabled?: boolean) =>
  callIfCustomerDataAllowed(isDisabled, async () => {
    void getAppInstanceId();
    await mParticleCustomEvent(MPARTICLE_ENGAGE_KEYS.LOGOUT);
    await customerData.logout();
  });

/** Does nothing unless the ID token's `claim` says that the account is new. */
export const mParticleEnrollment = (claim: { event?: unknown } | undefined, isDisabled?: boolean) =>
  callIfCustomerDataAllowed(isDisabled, async () => {
    if (claim?.event !== EAuthEventTypes.ACCOUNT_CREATION) return;
    void getAppInstanceId();
    await customerData.logCustomEvent(MPARTICLE_ENGAGE_KEYS.ENROLLMENT);
  });

import { EPushState, type ListenerApi, setPushState } from '@corvane/core';
import { os } from '@corvane/platform';
import { EAuthorizationStatus, getPushAuthorizationStatus } from '../../../utils/permissions/pushAuthorization';
import { createCustomerGuard } from '../../createCustomerGuard';
import { queueAnnouncement } from '../../queueAnnouncement';
import { select } from '../../select/select';

// On Android, "denied" may also mean that the app has never asked.
const canStillPrompt = (status: EAuthorizationStatus) =>
  status === EAuthorizationStatus.NOT_DETERMINED || (os === 'android' && status === EAuthorizationStatus.DENIED);

/** Does nothing if the system can't show its permission prompt any more. */
export async function askForNotifications({ dispatch, getState }: ListenerApi): Promise<void> {
  const wait = createCustomerGuard(getState);
  const status = await wait(getPushAuthorizationStatus());
  const isTurnedOff = select.user.pushState(getState()) === EPushState.DISABLED;
  // Keep notifications off if the customer has turned them off in the app.
  if (status === EAuthorizationStatus.AUTHORIZED && !isTurnedOff) dispatch(setPushState(EPushState.ENABLED));
  if (!canStillPrompt(status)) return;
  // Forget that the customer has turned notifications off. By design, the app asks again after a sign-in.
  if (isTurnedOff) dispatch(setPushState(undefined));
  dispatch(queueAnnouncement((state) => (select.user.pushState(state) == null ? ['REWARDS_PUSH_MODAL'] : undefined)));
}

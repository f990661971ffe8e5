import { EPushState, type ListenerApi, setPushState } from '@corvane/core';
import { os } from '@corvane/platform';
import { EAuthorizationStatus, getPushAuthorizationStatus } from '../../../utils/permissions/pushAuthorization';
import { createCustomerGuard } from '../../createCustomerGuard';
import { queueAnnouncement } from '../../queueAnnouncement';
import { select } from '../../select/select';

// Android may report a permission that it has never asked for as denied.
const canStillPrompt = (status: EAuthorizationStatus) =>
  status === EAuthorizationStatus.NOT_DETERMINED || (os === 'android' && status === EAuthorizationStatus.DENIED);

/** Asks a customer who has never decided whether they want notifications. */
export async function askForNotifications({ dispatch, getState }: ListenerApi): Promise<void> {
  const wait = createCustomerGuard(getState);
  const status = await wait(getPushAuthorizationStatus());
  const isTurnedOff = select.user.pushState(getState()) === EPushState.DISABLED;
  // Whoever has turned notifications off, perhaps before a sign-out, turns them on again only by themselves.
  if (status === EAuthorizationStatus.AUTHORIZED && !isTurnedOff) dispatch(setPushState(EPushState.ENABLED));
  if (!canStillPrompt(status)) return;
  // An earlier refusal would lead to the system's settings in place of its question.
  if (isTurnedOff) dispatch(setPushState(undefined));
  dispatch(queueAnnouncement((state) => (select.user.pushState(state) == null ? ['REWARDS_PUSH_MODAL'] : undefined)));
}

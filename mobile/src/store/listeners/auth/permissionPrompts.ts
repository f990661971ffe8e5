import { EPushState, type ListenerApi, setPushState } from '@corvane/core';
import { os } from '@corvane/platform';
import { EAuthorizationStatus, getPushAuthorizationStatus } from '../../../utils/permissions/pushAuthorization';
import { forPresentCustomer } from '../../forPresentCustomer';
import { openInTurn } from '../../openInTurn';
import { select } from '../../select/select';

// Android may report a permission that it has never asked for as denied.
const mayStillAsk = (status: EAuthorizationStatus) =>
  status === EAuthorizationStatus.NOT_DETERMINED || (os === 'android' && status === EAuthorizationStatus.DENIED);

/** Asks a customer who has never decided whether they want notifications. */
export async function askForNotifications({ dispatch, getState }: ListenerApi): Promise<void> {
  const wait = forPresentCustomer(getState);
  const status = await wait(getPushAuthorizationStatus());
  if (status === EAuthorizationStatus.AUTHORIZED) dispatch(setPushState(EPushState.ENABLED));
  if (!mayStillAsk(status)) return;
  dispatch(openInTurn((state) => (select.user.pushState(state) == null ? ['REWARDS_PUSH_MODAL'] : undefined)));
}

import { EPushState, type ListenerApi, type RootState, setPushState } from '@corvane/core';
import { os } from '@corvane/platform';
import { EAuthorizationStatus, getPushAuthorizationStatus } from '../../../utils/permissions/pushAuthorization';
import { forPresentCustomer } from '../../forPresentCustomer';
import { openInTurn } from '../../openInTurn';
import { select } from '../../select/select';

// Android may report a permission that it has never asked for as denied.
const mayStillAsk = (status: EAuthorizationStatus) =>
  status === EAuthorizationStatus.NOT_DETERMINED || (os === 'android' && status === EAuthorizationStatus.DENIED);

/** Whoever has turned notifications off, perhaps before a sign-out, turns them on again only by themselves. */
const areOff = (state: RootState) => select.user.pushState(state) === EPushState.DISABLED;

/** Asks a customer who has never decided whether they want notifications. */
export async function askForNotifications({ dispatch, getState }: ListenerApi): Promise<void> {
  const wait = forPresentCustomer(getState);
  const status = await wait(getPushAuthorizationStatus());
  if (status === EAuthorizationStatus.AUTHORIZED && !areOff(getState())) dispatch(setPushState(EPushState.ENABLED));
  if (!mayStillAsk(status)) return;
  const isUndecided = (state: RootState) => select.user.pushState(state) == null || areOff(state);
  dispatch(openInTurn((state) => (isUndecided(state) ? ['REWARDS_PUSH_MODAL'] : undefined)));
}

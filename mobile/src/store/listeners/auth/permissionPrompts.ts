import { EPushState, type ListenerApi, setPushState, waitForPaymentToEnd } from '@corvane/core';
import { os } from '@corvane/platform';
import { navigationRef } from '../../../config/navigation/navigationRef';
import { EModalScreens } from '../../../config/navigation/routes';
import { closeOverTabs } from '../../../utils/navigation/openTab';
import { EAuthorizationStatus, getPushAuthorizationStatus } from '../../../utils/permissions/pushAuthorization';
import { select } from '../../select/select';

// Android may report a permission that it has never asked for as denied.
const mayStillAsk = (status: EAuthorizationStatus) =>
  status === EAuthorizationStatus.NOT_DETERMINED || (os === 'android' && status === EAuthorizationStatus.DENIED);

/** Closes the app menu first, so that the prompt does not lead back into it. */
export async function openPrompt(
  prompt: EModalScreens.SHARE_LOCATION | EModalScreens.REWARDS_PUSH_MODAL,
  { dispatch }: ListenerApi,
): Promise<void> {
  await dispatch(waitForPaymentToEnd());
  const navigation = navigationRef.current;
  if (navigation?.getCurrentRoute()?.name === EModalScreens.APP_MENU_SCREEN) closeOverTabs();
  navigation?.navigate(prompt);
}

/** Asks a customer who has never decided whether they want notifications. */
export async function askForNotifications(listener: ListenerApi): Promise<void> {
  const { dispatch, getState } = listener;
  const hasChosen = select.user.pushState(getState()) != null;
  const status = await getPushAuthorizationStatus();
  if (status === EAuthorizationStatus.AUTHORIZED) dispatch(setPushState(EPushState.ENABLED));
  if (mayStillAsk(status) && !hasChosen) await openPrompt(EModalScreens.REWARDS_PUSH_MODAL, listener);
}

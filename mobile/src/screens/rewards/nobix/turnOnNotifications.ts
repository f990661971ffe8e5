import { EPushState } from '@corvane/core';
import { os } from '@corvane/platform';
import { t } from '../../../locales/t';
import { ESettingsDialogResult, requestPermissionSettingsWithResult } from '../../../utils/permissions/permissions';
import {
  EAuthorizationStatus,
  getPushAuthorizationStatus,
  requestPushPermission,
} from '../../../utils/permissions/pushAuthorization';

const { ENABLED, DISABLED, SELECTED } = EPushState;

/** If `mustBeSaved` is true, the caller must still save the new state in Redux. */
type Outcome = { state: EPushState; mustBeSaved: boolean };

const TURNED_ON: Outcome = { state: ENABLED, mustBeSaved: true };

async function askTheSystem(whenRefused: Outcome): Promise<Outcome> {
  return (await requestPushPermission()) === EAuthorizationStatus.AUTHORIZED ? TURNED_ON : whenRefused;
}

async function requestPermissionsWithSettings(): Promise<Outcome> {
  const answer = await requestPermissionSettingsWithResult({
    title: t('rewards.settingsAlert.title'),
    description: t('rewards.settingsAlert.description'),
    cancelButtonText: t('rewards.settingsAlert.cancelButtonText'),
    actionButtonText: t('rewards.settingsAlert.actionButtonText'),
  });
  return answer === ESettingsDialogResult.Ok ? TURNED_ON : { state: DISABLED, mustBeSaved: false };
}

/** If the customer has refused before, offers to open the system's settings. */
export async function turnOnNotifications(stateBefore?: EPushState | null): Promise<Outcome> {
  const status = await getPushAuthorizationStatus();
  const undecided = { state: SELECTED, mustBeSaved: false };

  if (status === EAuthorizationStatus.AUTHORIZED) return TURNED_ON;
  if (status === EAuthorizationStatus.NOT_DETERMINED) return askTheSystem(undecided);
  if (status !== EAuthorizationStatus.DENIED) return undecided;
  // On Android, "denied" can also mean that the app has never asked, unless an earlier choice is stored.
  const mayStillAsk = os === 'android' && (stateBefore ?? SELECTED) === SELECTED;
  return mayStillAsk ? askTheSystem({ state: DISABLED, mustBeSaved: true }) : requestPermissionsWithSettings();
}

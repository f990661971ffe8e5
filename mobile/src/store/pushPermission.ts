import type { CoreDispatch } from '@corvane/core';
import { EAuthorizationStatus, requestPushPermission } from '../utils/permissions/pushAuthorization';
import { slices } from './appStore';

/**
 * Asks the customer for the permission to show push notifications, and saves the answer. Does nothing if there is
 * already a saved answer.
 */
export async function pushPermission(dispatch: CoreDispatch, storedStatus: number): Promise<void> {
  if (storedStatus === EAuthorizationStatus.AUTHORIZED || storedStatus === EAuthorizationStatus.DENIED) return;
  const status = await requestPushPermission();
  if (status !== storedStatus) dispatch(slices.userData.actions.setPushPermissionStatus(status));
}

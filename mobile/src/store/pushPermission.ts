import type { CoreDispatch } from '@corvane/core';
import { EAuthorizationStatus, requestPushPermission } from '../utils/permissions/pushAuthorization';
import { slices } from './appStore';

/** Does nothing if the customer has already answered. */
export async function pushPermission(dispatch: CoreDispatch, storedStatus: number): Promise<void> {
  if (storedStatus === EAuthorizationStatus.AUTHORIZED || storedStatus === EAuthorizationStatus.DENIED) return;
  const status = await requestPushPermission();
  if (status !== storedStatus) dispatch(slices.userData.actions.setPushPermissionStatus(status));
}

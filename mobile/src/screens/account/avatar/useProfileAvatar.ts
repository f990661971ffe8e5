/*
 * Uploads or removes the profile picture and reports the outcome: a failure shows a message, a
 * success is logged and confirmed by a toast. The fixed cache keys share the state of both
 * mutations among all components that use this hook, so one can start a change and another can
 * show its progress.
 */
import { ESource_Type } from '@corvane/core';
import { showToast } from '@corvane/ui-kit';
import {
  logAvatarUploadedFromCameraEvent,
  logAvatarUploadedFromGalleryEvent,
  logRemovedAvatarEvent,
} from '../../../analytics/events/account';
import { t } from '../../../locales/t';
import { queryApi } from '../../../store/appStore';
import { showCallFailure } from '../../../utils/texts/showCallFailure';

const { useRemoveUserAvatarMutation, useUploadProfileAvatarMutation } = queryApi.hooks;

/**
 * Expects the result object of a mutation, which carries a failure in `error` instead of throwing.
 * That is why the callers need no `try`.
 */
function report({ error }: { error?: unknown }, logSuccess: () => void) {
  if (error) return showCallFailure(error, t('common.genericError'));
  logSuccess();
  showToast(t('profile.avatar.uploadedAvatarMessage'));
}

export function useProfileAvatar() {
  const [upload, uploading] = useUploadProfileAvatarMutation({ fixedCacheKey: 'shared-uploadAvatar' });
  const [remove, removing] = useRemoveUserAvatarMutation({ fixedCacheKey: 'shared-removeAvatar' });

  async function uploadProfileAvatar(request: Parameters<typeof upload>[0]) {
    // Any source other than the camera is logged as the gallery.
    const isFromCamera = request.meta === ESource_Type.CAMERA;
    report(await upload(request), isFromCamera ? logAvatarUploadedFromCameraEvent : logAvatarUploadedFromGalleryEvent);
  }

  async function removeProfileAvatar() {
    report(await remove(), logRemovedAvatarEvent);
  }

  return {
    uploadProfileAvatar,
    removeProfileAvatar,
    error: uploading.error ?? removing.error,
    isError: uploading.isError || removing.isError,
    isLoading: uploading.isLoading || removing.isLoading,
  };
}

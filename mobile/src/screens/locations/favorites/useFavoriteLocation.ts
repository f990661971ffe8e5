/*
 * Saves and removes favorite restaurants on the server and repeats each accepted change in the
 * app's store. The store changes only after the server's answer, so a failure needs no undoing.
 * Both functions resolve even on failure; callers learn of it from `error`, which stays until
 * `resetErrorCache` or a new attempt clears it.
 */
import type { FavoriteError } from '@corvane/core';
import { EToastTypes, showToast } from '@corvane/ui-kit';
import type { TextKey } from '../../../locales/TextKey';
import { t } from '../../../locales/t';
import { queryApi, slices } from '../../../store/appStore';
import { useAppDispatch } from '../../../store/hooks';

export enum TFavoriteLocationErrorType {
  SAVE_FAVORITE_ERROR = 'SAVE_FAVORITE_ERROR',
  REMOVE_FAVORITE_ERROR = 'REMOVE_FAVORITE_ERROR',
}

export type FavoriteLocationError = Partial<FavoriteError> & { errorType?: TFavoriteLocationErrorType };

const { useRemoveFavoriteLocationMutation, useSaveFavoriteLocationMutation } = queryApi.hooks;
const { addFavoriteLocationItem, removeFavoriteLocationItem } = slices.favoriteLocation.actions;

/**
 * Returns undefined without an error, so that `??` below can go on to the other mutation. An error
 * `{ errorCode: 'E1' }` from saving becomes `{ errorCode: 'E1', errorType: 'SAVE_FAVORITE_ERROR'
 * }`. The copy is a new object in each render, so don't rely on its identity.
 */
const marked = (error: object | undefined, errorType: TFavoriteLocationErrorType): FavoriteLocationError | undefined =>
  error && { ...error, errorType };

export function useFavoriteLocation() {
  const dispatch = useAppDispatch();
  const [save, saving] = useSaveFavoriteLocationMutation();
  const [remove, removing] = useRemoveFavoriteLocationMutation();

  async function saveFavoriteLocation(id: string, options?: { toastMessage?: TextKey }) {
    const { error } = await save({ location: { id } });
    if (error) return;
    if (id) dispatch(addFavoriteLocationItem({ id, createdDate: new Date().toISOString() }));
    showToast(t(options?.toastMessage || 'favorite.locationHasBeenFavorited'), EToastTypes.SUCCESS);
  }

  async function removeFavoriteLocation(id: string) {
    const { error } = await remove({ location: { id } });
    if (error) return;
    dispatch(removeFavoriteLocationItem(id));
    showToast(t('favorite.locationHasBeenRemoved'), EToastTypes.SUCCESS);
  }

  // Resets both mutations, because `error` would otherwise fall through from a cleared save error
  // to an older removal error.
  function resetErrorCache() {
    saving.reset();
    removing.reset();
  }

  return {
    saveFavoriteLocation,
    removeFavoriteLocation,
    resetErrorCache,
    isSaveFavoriteLocation: saving.isLoading,
    isRemoveFavoriteLocation: removing.isLoading,
    error:
      marked(saving.error, TFavoriteLocationErrorType.SAVE_FAVORITE_ERROR) ??
      marked(removing.error, TFavoriteLocationErrorType.REMOVE_FAVORITE_ERROR),
  };
}

/*
 * Connects the hearts to the favorites: a press starts the change and logs it, and a failure comes
 * back later as an error message, which an effect turns into a notice.
 */
import { EToastPosition, useEventCallback } from '@corvane/ui-kit';
import { useEffect, useEffectEvent } from 'react';
import { logFavoriteLocation } from '../../../analytics/events/locations';
import { FAVORITE_LOCATION_INTERACTIONS } from '../../../analytics/vocabulary/parameterValues';
import { handleFavoriteItemError } from '../../../components/notices/notices';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { useFavoriteLocation } from './useFavoriteLocation';
import { useFavoriteLocationError } from './useFavoriteLocationError';

/** If `isFavorite` is true, removes the restaurant from the favorites. */
export type ToggleFavorite = (store: { storeId: string; name?: string; isFavorite: boolean }) => void;

export const useShowsHearts = () =>
  useAppSelector((state) => select.user.isLoggedIn(state) && select.remoteConfig.showSaveFavoriteLocation(state));

/** The returned function does nothing while its previous change is being saved. */
export function useFavoriteStoreToggle(placement: string, noticeBottomOffset?: number): ToggleFavorite {
  const favorites = useFavoriteLocation();
  const { errorData, removeError } = useFavoriteLocationError(favorites.error, favorites.resetErrorCache, false);
  const { errorMessage } = errorData;

  // Removing the error after the notice makes `errorMessage` undefined again, so the same text
  // counts as new at the next failure.
  const showError = useEffectEvent((message: string) => {
    handleFavoriteItemError(message, false, EToastPosition.BOTTOM, noticeBottomOffset);
    removeError();
  });
  // Depends on the text, because the error object is a new one in each render.
  useEffect(() => {
    if (errorMessage) showError(errorMessage);
  }, [errorMessage]);

  return useEventCallback(({ storeId, name, isFavorite }) => {
    // The flags belong to the hook, not to one restaurant: while 1002 is being saved, a press on
    // the heart of 1003 is dropped too, and not logged.
    if (favorites.isSaveFavoriteLocation || favorites.isRemoveFavoriteLocation) return;
    const { ADD, REMOVE } = FAVORITE_LOCATION_INTERACTIONS;
    void (isFavorite ? favorites.removeFavoriteLocation(storeId) : favorites.saveFavoriteLocation(storeId));
    logFavoriteLocation(storeId, name, isFavorite ? REMOVE : ADD, placement);
  });
}

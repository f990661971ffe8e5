import { useEffect } from 'react';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { MAX_FAVORITES } from '../../../utils/favorites/favoritePayload';
import { type FavoriteLocationError, TFavoriteLocationErrorType } from './useFavoriteLocation';

type ErrorData = { isError: boolean; errorMessage?: string; errorCode?: string; defaultLocationId?: string };

const MESSAGE_KEYS = {
  [TFavoriteLocationErrorType.SAVE_FAVORITE_ERROR]: 'favoriteLocation.unableToAddFavorite',
  [TFavoriteLocationErrorType.REMOVE_FAVORITE_ERROR]: 'favoriteLocation.unableToRemoveFavorite',
} as const;

const inWords = ({
  errorType,
  defaultErrorMessage,
  errorCode,
  defaultLocationId,
}: FavoriteLocationError): ErrorData => ({
  isError: true,
  errorMessage: (errorType && t(MESSAGE_KEYS[errorType])) || defaultErrorMessage,
  errorCode,
  defaultLocationId,
});

/**
 * Returns the message about a favorite restaurant that couldn't be added or removed (`errorData`), and `removeError`,
 * which clears it.
 */
export function useFavoriteLocationError(
  error: FavoriteLocationError | undefined,
  reset: () => void,
  /**
   * If true, an error disappears after one render, which is enough to trigger a toast. If false, the caller must call
   * `removeError`.
   */
  resetsAtOnce = true,
) {
  // If the list of favorites is full, a failed change shows no message. This is a product decision, not a bug.
  const isListFull = useAppSelector((state) => select.favoriteLocations.locationIds(state).length === MAX_FAVORITES);

  useEffect(() => {
    if (error && (isListFull || resetsAtOnce)) reset();
  }, [error, isListFull, resetsAtOnce, reset]);

  const errorData: ErrorData = error && !isListFull ? inWords(error) : { isError: false };
  return { errorData, removeError: () => reset() };
}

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

export function useFavoriteLocationError(
  error: FavoriteLocationError | undefined,
  reset: () => void,
  /** If true, an error disappears after one render, which is enough for a toast. If false, call `removeError`. */
  resetsAtOnce = true,
) {
  // By design, a failed change shows no message if the list of favorites is full.
  const isListFull = useAppSelector((state) => select.favoriteLocations.locationIds(state).length === MAX_FAVORITES);

  useEffect(() => {
    if (error && (isListFull || resetsAtOnce)) reset();
  }, [error, isListFull, resetsAtOnce, reset]);

  const errorData: ErrorData = error && !isListFull ? inWords(error) : { isError: false };
  return { errorData, removeError: () => reset() };
}

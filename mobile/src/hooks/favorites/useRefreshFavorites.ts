import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { queryApi } from '../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

export const useHasFavorites = () => useAppSelector(select.favoriteItems.areFavoritesEnabled);

/** Loads the favourite items whenever the screen comes to the front, and gives the function that loads them again. */
export function useRefreshFavorites(isWanted = true) {
  const dispatch = useAppDispatch();
  const isDue = useHasFavorites() && isWanted;

  // The focus effect runs again for each new function.
  const refresh = useCallback(async () => {
    if (isDue) await dispatch(queryApi.endpoints.getFavoriteItems.initiate(undefined, { track: false }));
  }, [isDue, dispatch]);

  useFocusEffect(useCallback(() => void refresh(), [refresh]));
  return refresh;
}

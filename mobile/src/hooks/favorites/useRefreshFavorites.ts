import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { queryApi } from '../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/** True for signed-in customers if the app offers favorites, even if they have saved none yet. */
export const useAreFavoritesEnabled = () => useAppSelector(select.favoriteItems.areFavoritesEnabled);

/** Loads the favorites when the screen gets the focus. Also returns the function that loads them. */
export function useRefreshFavorites(isWanted = true) {
  const dispatch = useAppDispatch();
  const isDue = useAreFavoritesEnabled() && isWanted;

  // Without `useCallback`, the focus effect would run again after each render.
  const refresh = useCallback(async () => {
    if (isDue) await dispatch(queryApi.endpoints.getFavoriteItems.initiate(undefined, { track: false }));
  }, [isDue, dispatch]);

  useFocusEffect(useCallback(() => void refresh(), [refresh]));
  return refresh;
}

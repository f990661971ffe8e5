import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { queryApi } from '../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/** True if a customer is signed in and the app offers favorite items, even if the customer has saved none yet. */
export const useAreFavoritesEnabled = () => useAppSelector(select.favoriteItems.areFavoritesEnabled);

/** Loads a signed-in customer's favorites when the screen gets the focus. Also returns the function that loads them. */
export function useRefreshFavorites(isWanted = true) {
  const dispatch = useAppDispatch();
  const isDue = useAreFavoritesEnabled() && isWanted;

  // Use `useCallback`, because the focus effect runs again for each new function.
  const refresh = useCallback(async () => {
    if (isDue) await dispatch(queryApi.endpoints.getFavoriteItems.initiate(undefined, { track: false }));
  }, [isDue, dispatch]);

  useFocusEffect(useCallback(() => void refresh(), [refresh]));
  return refresh;
}

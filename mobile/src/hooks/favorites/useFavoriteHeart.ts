import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { ANALYTICS_PLACEMENT } from '../../analytics/vocabulary/parameterValues';
import { handleFavoriteItemError } from '../../components/notices/notices';
import { EModalScreens } from '../../config/navigation/routes';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { type FavoriteConfiguration, useFavoriteHook } from './useFavoriteHook';
import type { FavoritePlacement } from './useManageFavoriteItem';

/** Returns the props of `AddFavoriteItem`. If a guest presses the heart, the app asks them to sign in. */
export function useFavoriteHeart(
  configuration: FavoriteConfiguration,
  placement: FavoritePlacement = ANALYTICS_PLACEMENT.PDP,
) {
  const navigation = useNavigation();
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const favorite = useFavoriteHook(configuration, placement);
  const { favoriteItemPayload, onToggleFavorite, showAnimation, setShowAnimation } = favorite;
  const { showAddErrorToast, showRemoveErrorToast, clearErrorToast } = favorite;

  useEffect(() => {
    if (!showAddErrorToast && !showRemoveErrorToast) return;
    handleFavoriteItemError(showAddErrorToast ? t('favorite.errorAddFavorite') : t('favorite.errorRemoveFavorite'));
    clearErrorToast();
  }, [showAddErrorToast, showRemoveErrorToast, clearErrorToast]);

  function onPress() {
    if (isLoggedIn) void onToggleFavorite(favoriteItemPayload);
    else navigation.navigate(EModalScreens.AUTH_MODAL);
  }

  const name = configuration.displayName;
  return {
    name,
    isAddedToFavorites: !!favoriteItemPayload.isAddedToFavorites,
    onPress,
    showAnimation,
    setShowAnimation,
  };
}

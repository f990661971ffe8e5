import type { FavoriteItem, StoreState } from '@corvane/core';
import { showToast } from '@corvane/ui-kit';
import { useStore } from 'react-redux';
import { createEventLogger } from '../../analytics/logAnalyticsEvent';
import { ANALYTICS_EVENTS } from '../../analytics/vocabulary/eventNames';
import {
  type ANALYTICS_PLACEMENT,
  EAction,
  FAVORITE_ANALYTICS_SUB_TYPE,
} from '../../analytics/vocabulary/parameterValues';
import { t } from '../../locales/t';
import { queryApi, slices } from '../../store/appStore';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { triggerHaptics } from './triggerHaptics';

export type FavoritePlacement = (typeof ANALYTICS_PLACEMENT)[keyof typeof ANALYTICS_PLACEMENT];

const { useRemoveFavoriteItemMutation, useSaveFavoriteItemMutation } = queryApi.hooks;
const { addFavoriteItem, markItemAsFavorite, markItemAsUnfavorite } = slices.favoriteItem.actions;

const logFavorite = createEventLogger(ANALYTICS_EVENTS.FAVORITE, {
  favorite_type: FAVORITE_ANALYTICS_SUB_TYPE.PRODUCT,
});

/** The returned functions resolve with `{ error }` if the request fails, and otherwise with `undefined`. */
export function useManageFavoriteItem(placement?: FavoritePlacement) {
  const appStore = useStore<StoreState>();
  const numberOfFavorites = useAppSelector((state) => select.favoriteItems.favoritedItems(state)?.length);
  const [save, saving] = useSaveFavoriteItemMutation();
  const [remove, removing] = useRemoveFavoriteItemMutation();

  function confirm(text: string, interaction: EAction, label = '') {
    showToast(text);
    triggerHaptics();
    logFavorite({ favorite_name: label, favorite_interaction: interaction, favorite_placement: placement });
  }

  async function saveFavoriteItem(item: FavoriteItem) {
    const { data, error } = await save(item);
    if (error) return { error };

    const { createdDate, favItemUuid, lastModifiedDate } = data ?? {};
    const saved = { ...item, createdDate, favItemUuid, lastModifiedDate };
    const isListed = select.favoriteItems
      .list(appStore.getState())
      ?.some(({ favHashCode }) => favHashCode === item.favHashCode);
    appStore.dispatch(isListed ? markItemAsFavorite(saved) : addFavoriteItem({ ...saved, isFavorite: true }));
    confirm(t('favorite.addedToFavorite'), EAction.ADD, item.customerFavLabel);
  }

  async function removeFavoriteItem(label: string | undefined, favItemUuid: string) {
    const { error } = await remove({ favItemUuid });
    if (error) return { error };

    appStore.dispatch(markItemAsUnfavorite(favItemUuid));
    confirm(t('favorite.removedFromFavorite'), EAction.REMOVE, label);
  }

  return {
    saveFavoriteItem,
    isSaveFavoriteItem: saving.isLoading,
    removeFavoriteItem,
    isRemoveFavoriteItem: removing.isLoading,
    numberOfFavorites,
  };
}

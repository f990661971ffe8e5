import type { FavoriteItem } from '@corvane/core';
import { useRef, useState } from 'react';
import { type FavoriteItemPayload, MAX_FAVORITES } from '../../utils/favorites/favoritePayload';
import { type FavoritePlacement, useManageFavoriteItem } from './useManageFavoriteItem';

/** The state of one heart button. It follows `isFavorite` whenever that changes. */
export function useFavoriteItem(isFavorite = false, placement?: FavoritePlacement) {
  const { saveFavoriteItem, removeFavoriteItem, numberOfFavorites = 0 } = useManageFavoriteItem(placement);
  const [isAddedToFavorites, setIsAdded] = useState(isFavorite);
  const [showAnimation, setShowAnimation] = useState(false);
  const [showAddErrorToast, setShowAddErrorToast] = useState(false);
  const [showRemoveErrorToast, setShowRemoveErrorToast] = useState(false);
  const isBusy = useRef(false);

  const [followed, setFollowed] = useState(isFavorite);
  if (followed !== isFavorite) {
    setFollowed(isFavorite);
    setIsAdded(isFavorite);
  }

  function showAs(isAdded: boolean) {
    setIsAdded(isAdded);
    setShowAnimation(isAdded);
  }

  async function add(item: FavoriteItem) {
    const hasFailed = numberOfFavorites >= MAX_FAVORITES || !!(await saveFavoriteItem(item));
    showAs(!hasFailed);
    if (hasFailed) setShowAddErrorToast(true);
  }

  async function remove(label: string | undefined, favItemUuid: string) {
    if (await removeFavoriteItem(label, favItemUuid)) setShowRemoveErrorToast(true);
    else showAs(false);
  }

  async function onToggleFavorite({ isAddedToFavorites: isAdded, favItemUuid, ...item }: FavoriteItemPayload) {
    if (isBusy.current) return;
    isBusy.current = true;
    await (isAdded && favItemUuid ? remove(item.customerFavLabel, favItemUuid) : add(item));
    isBusy.current = false;
  }

  function clearErrorToast() {
    setShowAddErrorToast(false);
    setShowRemoveErrorToast(false);
  }

  return {
    isAddedToFavorites,
    onToggleFavorite,
    showAnimation,
    setShowAnimation,
    showAddErrorToast,
    showRemoveErrorToast,
    clearErrorToast,
  };
}

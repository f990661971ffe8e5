import { type FavoriteItem, isAbortedOrSignedOut } from '@corvane/core';
import { useRef, useState } from 'react';
import { type FavoriteItemPayload, MAX_FAVORITES } from '../../utils/favorites/favoritePayload';
import { type FavoritePlacement, useManageFavoriteItem } from './useManageFavoriteItem';

/** Only for `useFavoriteHook`. In components, use `useFavoriteHeart`. */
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
    const failure = numberOfFavorites >= MAX_FAVORITES ? { error: undefined } : await saveFavoriteItem(item);
    showAs(!failure);
    if (failure && !isAbortedOrSignedOut(failure.error)) setShowAddErrorToast(true);
  }

  async function remove(label: string | undefined, favItemUuid: string) {
    const failure = await removeFavoriteItem(label, favItemUuid);
    if (!failure) showAs(false);
    else if (!isAbortedOrSignedOut(failure.error)) setShowRemoveErrorToast(true);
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

/*
 * Shows a restaurant's heart, whose state comes from the favorite ids in the app's store and not
 * from local state. A press only reports the wish through `onToggle`. The heart changes when those
 * ids do, so a failed change leaves it as it was.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { AddFavoriteItem } from '../../../components/favorites/AddFavoriteItem';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import type { ToggleFavorite } from './useFavoriteStoreToggle';

type StoreHeartProps = { storeId: string; name?: string; onToggle: ToggleFavorite };

export function StoreHeart({ storeId, name, onToggle }: StoreHeartProps) {
  const isFavorite = useAppSelector((state) => select.favoriteLocations.locationIds(state).includes(storeId));
  const [showAnimation, setShowAnimation] = useState(false);

  function press() {
    // `isFavorite` still holds the state before the press, so saving starts the animation and
    // removing doesn't.
    setShowAnimation(!isFavorite);
    onToggle({ storeId, name, isFavorite });
  }

  // Don't correct these swapped test ids, because external tests may use them.
  return (
    <View testID={`${t(isFavorite ? 'favorite.addToFavorite' : 'favorite.removeFromFavorite')} - ${storeId}`}>
      <AddFavoriteItem
        name={name}
        isAddedToFavorites={isFavorite}
        showAnimation={showAnimation}
        setShowAnimation={setShowAnimation}
        onPress={press}
      />
    </View>
  );
}

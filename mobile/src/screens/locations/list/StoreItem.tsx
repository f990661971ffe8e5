import type { StoreInfo } from '@corvane/core';
import { SKIPPED_BY_KEYBOARD, Touchable } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { memo } from 'react';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { openDeliveryPartner } from '../../../hooks/stores/deliveryHandOff';
import { StoreCard } from '../card/StoreCard';
import { StoreHeart } from '../favorites/StoreHeart';
import type { ToggleFavorite } from '../favorites/useFavoriteStoreToggle';

type StoreItemProps = {
  item: StoreInfo;
  index: number;
  isHighlighted: boolean;
  viewDealsAvailable: boolean;
  /** Called when the customer chooses the restaurant, for example with the order button. */
  onPress: (store: StoreInfo) => void;
  /** Not called when the customer presses one of the card's buttons. */
  onListItemPress: (store: StoreInfo, index: number) => void;
  /** Without this function, the card has no heart. */
  onPressFavorite?: ToggleFavorite;
};

/** Keep `memo`, so that highlighting one card doesn't rerender all the others. */
export const StoreItem = memo(function StoreItem(props: StoreItemProps) {
  const { item, index, isHighlighted, viewDealsAvailable, onPress, onListItemPress, onPressFavorite } = props;
  const navigation = useNavigation<ScreenProps<'LOCATIONS'>['navigation']>();
  const navigateToMenu = () => onPress(item);
  const navigateToDeliveryPartner = () => openDeliveryPartner(item);
  const openDetails = (primaryOption: boolean) =>
    navigation.navigate('LOCATION_DETAILS', {
      item,
      primaryOption,
      navigateToMenu,
      navigateToDeliveryPartner,
    });

  return (
    <Touchable
      {...SKIPPED_BY_KEYBOARD}
      activeOpacity={1}
      testID={isHighlighted ? `highlightedStore - ${item.storeId}` : undefined}
      onPress={() => onListItemPress(item, index)}
    >
      <StoreCard
        store={item}
        listed={{ number: index + 1, isHighlighted }}
        viewDealsAvailable={viewDealsAvailable}
        heart={
          onPressFavorite ? (
            <StoreHeart storeId={item.storeId} name={item.displayName} onToggle={onPressFavorite} />
          ) : null
        }
        onOrder={navigateToMenu}
        onDelivery={navigateToDeliveryPartner}
        onStoreInfo={openDetails}
      />
    </Touchable>
  );
});

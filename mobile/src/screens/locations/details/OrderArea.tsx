/*
 * Chooses the order buttons at the bottom of the location details. `OrderArea` picks a variant by
 * brand: one or two buttons that depend on delivery and pickup, a single wide button, or the
 * shared `OrderButton`. Each variant needs `navigateToMenu`, so nothing is shown without it.
 * `onLayout` is passed on only in the `OrderButton` variant.
 */
import { ButtonGroup } from '@corvane/ui-kit';
import { useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { OrderButton } from '../../../components/orderButton/OrderButton';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { BRANDS_WITH_PICKUP_AND_DELIVERY_CTA_LOCATION_DETAILS } from '../../../config/features/locations';
import { isScreenHasInStack } from '../../../config/navigation/navigationRef';
import type { LocationDetailsParams } from '../../../config/navigation/params/locations';
import { EModalScreens } from '../../../config/navigation/routes';
import { openDeliveryPartner } from '../../../hooks/stores/deliveryHandOff';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { FilledButton } from '../../../theme/shared/appButtons';

const PICKUP_BUTTON_HEIGHT = 60;

function WideButton({ text, onPress }: { text: string; onPress: () => void }) {
  const { bottom } = useSafeAreaInsets();
  // The bottom inset is added to both the height and the padding, so the text keeps its 60 points
  // above the system area. An inset of 34 gives a height of 94 with 34 of padding.
  const style = { height: PICKUP_BUTTON_HEIGHT + bottom, paddingBottom: bottom };
  return <FilledButton text={text} testID={`CTA - ${text}`} style={style} onPress={onPress} />;
}

type PickupProps = LocationDetailsParams & { isOrderAvailable: boolean; navigateToMenu: () => void };

function LocationDetailsCTA(props: PickupProps) {
  const { item, isOrderAvailable, navigateToMenu, navigateToDeliveryPartner } = props;
  const { bottom } = useSafeAreaInsets();
  const isDeliveryOn = useAppSelector(select.applicationConfig.isDeliveryEnabled);
  // A handler from the route parameters wins. Otherwise the press opens the delivery partner for
  // this restaurant directly.
  const deliver = navigateToDeliveryPartner ?? (() => openDeliveryPartner(item));

  // Delivery must be on both in the app's configuration and for the restaurant. If either is off,
  // the single button leads to the menu, and only its text tells whether a pickup order can start.
  if (!isDeliveryOn || !item.isDeliveryEnabled) {
    const text = t(item.orderAheadAvailable && isOrderAvailable ? 'locations.startPickupOrder' : 'storesList.viewMenu');
    return <WideButton text={text} onPress={navigateToMenu} />;
  }
  // Delivery is on from here. Without order-ahead there is no pickup to offer, so delivery gets
  // the only button.
  if (!item.orderAheadAvailable) return <WideButton text={t('locations.startDeliveryOrder')} onPress={deliver} />;

  // `paddingBottom` overrides the 12 points of `styles.twoButtons` on that side: an inset of 34
  // gives 34, and no inset gives 12.
  return (
    <View style={[styles.twoButtons, { paddingBottom: Math.max(bottom, 12) }]}>
      <ButtonGroup
        secondaryText={t('locations.orderDelivery')}
        testIdSecondary="CTA - Order Delivery"
        onSecondaryClick={deliver}
        primaryText={t(isOrderAvailable ? 'locations.orderPickup' : 'storesList.viewMenu')}
        testIdPrimary="CTA - Order Pickup"
        onPrimaryClick={navigateToMenu}
      />
    </View>
  );
}

type OrderAreaProps = { params: LocationDetailsParams; isOrderAvailable: boolean; onLayout: ViewProps['onLayout'] };

export function OrderArea({ params, isOrderAvailable, onLayout }: OrderAreaProps) {
  // The navigation stack is read once, when the component mounts, so later changes to the stack
  // don't make the buttons appear or vanish.
  const [isOverList] = useState(() => isScreenHasInStack(EModalScreens.LOCATIONS));
  const { navigateToMenu } = params;
  if (!navigateToMenu) return null;

  if (isBrandIn(BRANDS_WITH_PICKUP_AND_DELIVERY_CTA_LOCATION_DETAILS)) {
    if (!isOverList) return null;
    // `navigateToMenu` is passed again after the spread because it is optional in `params`, but
    // required by `PickupProps`. The check above has narrowed it.
    return <LocationDetailsCTA {...params} isOrderAvailable={isOrderAvailable} navigateToMenu={navigateToMenu} />;
  }
  if (!isBrandIn(BRAND_IDS.Nobix)) {
    const takesOrders = params.primaryOption && isOrderAvailable;
    const text = t(takesOrders ? 'storeLocation.locationDetails.startPickupOrder' : 'storesList.viewMenu');
    return <WideButton text={text} onPress={navigateToMenu} />;
  }

  return (
    <OrderButton
      isFromLocationDetailsScreen
      accessibilityLabel={t('navigation.header.locationDetails')}
      isOrderAvailable={isOrderAvailable}
      navigateToMenu={navigateToMenu}
      onMeasureButtonLayout={onLayout}
    />
  );
}

const styles = StyleSheet.create({ twoButtons: { padding: 12 } });

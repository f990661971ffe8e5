import { type Coordinates, EOrderOption } from '@corvane/core';
import { MapView } from '@corvane/platform';
import { use, useDeferredValue, useEffect, useState } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_HIDDEN_STORE_PINS_ON_DELIVERY } from '../../../config/features/locations';
import { t } from '../../../locales/t';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { knownPosition } from '../../../utils/stores/storePosition';
import { bottomOverlayIndent, mapHeightRelativeToTheScreen } from '../layout';
import { Store } from '../StoreProvider';
import { UserLocationButton } from './UserLocationButton';
import { useMapCamera } from './useMapCamera';
import { useMapMarkers } from './useMapMarkers';

type StoreMapProps = {
  activeTab: EOrderOption;
  locationEnabled: boolean;
  onPressLocation: () => void;
  /** `index` is the restaurant's position in `StoreList`. */
  onPinClick: (index: number) => void;
};

const roughly = (position?: Coordinates) => `${position?.latitude.toFixed(2)},${position?.longitude.toFixed(2)}`;

export function StoreMap({ activeTab, locationEnabled, onPressLocation, onPinClick }: StoreMapProps) {
  const dispatch = useAppDispatch();
  const { storePins, initialRegion, setSelectedStore } = use(Store);
  const isDelivery = activeTab === EOrderOption.DELIVERY;
  const showsStorePins = !(isDelivery && isBrandIn(BRANDS_WITH_HIDDEN_STORE_PINS_ON_DELIVERY));
  // Pins are slow to render, so the rest of the screen comes first.
  const markers = useDeferredValue(useMapMarkers(showsStorePins, isDelivery));
  const { ref, onReady } = useMapCamera(showsStorePins);

  const devicePosition = knownPosition(useAppSelector(select.geolocation.userCurrentGeolocation));
  const isLocating = useAppSelector(select.geolocation.isLocating);
  const [center, setCenter] = useState(() => roughly(initialRegion));
  const [isZoomedByHand, setIsZoomedByHand] = useState(false);
  const isAway = isZoomedByHand || center !== roughly(devicePosition) || (isLocating && storePins.length === 0);

  useEffect(() => () => void dispatch(slices.geolocation.actions.resetGeolocationOnMapMeta()), [dispatch]);

  function selectPin(storeId: string) {
    const index = storePins.findIndex(({ store }) => store.storeId === storeId);
    if (index < 0) return;
    setSelectedStore(storeId);
    onPinClick(index);
  }

  function goToDevice() {
    setIsZoomedByHand(false);
    onPressLocation();
  }

  return (
    <View style={isDelivery ? styles.fill : styles.aboveDrawer} onTouchStart={Keyboard.dismiss}>
      <MapView
        ref={ref}
        accessibilityLabel={t('locations.map')}
        testID="Google Map"
        style={styles.fill}
        initialRegion={initialRegion}
        markers={markers}
        showsUserLocation={locationEnabled}
        onReady={onReady}
        onMarkerPress={selectPin}
        onRegionChangeComplete={(region) => setCenter(roughly(region))}
        onDoublePress={() => setIsZoomedByHand(true)}
      />
      <UserLocationButton isInactiveView={!locationEnabled || isAway} isLocating={isLocating} onPress={goToDevice} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  aboveDrawer: { height: mapHeightRelativeToTheScreen + bottomOverlayIndent },
});

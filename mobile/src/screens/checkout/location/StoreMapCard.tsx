/*
 * Combines a non-interactive map with the kit's store card, for callers that already know the
 * texts and the position. `StoreMapCard` keeps `position` and `pin` for the map and forwards the
 * other props to the card unchanged. When the coordinates change, the mounted map is moved through
 * its ref.
 */
import type { Coordinates } from '@corvane/core';
import { type MapHandle, MapView } from '@corvane/platform';
import { Image, StoreLocationCard, type StoreLocationCardProps } from '@corvane/ui-kit';
import { useEffect, useRef } from 'react';
import { type ImageSourcePropType, View } from 'react-native';
import { StoreCheckoutPin } from '../../../assets/images/brandPins';
import { locationStyle, mapStyles, overrideStyles } from '../../../components/storeMap/storeMapStyles';
import { CHECKOUT_DELTA } from '../../../config/constants/locations';

const MOVE_MS = 500;

type MapProps = Coordinates & { name: string; pin: ImageSourcePropType };

const regionAround = (latitude: number, longitude: number) => ({
  latitude,
  longitude,
  latitudeDelta: CHECKOUT_DELTA,
  longitudeDelta: CHECKOUT_DELTA,
});

function CheckoutStoreLocation({ latitude, longitude, name, pin }: MapProps) {
  const map = useRef<MapHandle>(null);
  // The ref is filled before effects run, so this also fires after the first render, towards the
  // region that the map already started with.
  useEffect(() => map.current?.animateToRegion(regionAround(latitude, longitude), MOVE_MS), [latitude, longitude]);

  const content = (
    <View testID={`${name} - storeMarker`}>
      <Image source={pin} resizeMode="contain" testID={`${name} - storeMarker-img`} style={mapStyles.focusedPin} />
    </View>
  );
  return (
    <View style={mapStyles.container}>
      <MapView
        ref={map}
        interactive={false}
        initialRegion={regionAround(latitude, longitude)}
        markers={[{ id: 'place', coordinate: { latitude, longitude }, label: name, content }]}
        style={mapStyles.map}
      />
    </View>
  );
}

type Props = StoreLocationCardProps & {
  /** Without a position the card stands alone. */
  position?: Coordinates;
  /**
   * Falls back to `StoreCheckoutPin` if left out.
   */
  pin?: ImageSourcePropType;
};

/** A store or a delivery address: a fixed map with one pin, and the kit's store card over its lower edge. */
export function StoreMapCard({ position, pin = StoreCheckoutPin, ...card }: Props) {
  // The marker's name is the store's name, else the address, else empty, and the marker's test IDs
  // are built from it. The `overMap` style is added only if there is a map to overlap.
  return (
    <View>
      {position ? (
        <CheckoutStoreLocation {...position} name={card.storeName ?? card.storeAddress ?? ''} pin={pin} />
      ) : null}
      <View style={[locationStyle.cardContainer, position && locationStyle.overMap]}>
        <StoreLocationCard styles={overrideStyles} {...card} />
      </View>
    </View>
  );
}

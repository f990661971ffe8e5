/*
 * Draws the place block of the checkout: a map with one pin, and a card with the address and a
 * link that opens the store list. `CheckoutLocation` reads the store and the delivery state from
 * the app's store, picks delivery or pickup, and turns that into props for `StoreMapCard`. That
 * component passes the position on to `CheckoutStoreLocation` for the map and the remaining props
 * to the kit's card. Without a selected store nothing is drawn, even for a delivery.
 */
import { type Coordinates, changeLocation } from '@corvane/core';
import { type MapHandle, MapView } from '@corvane/platform';
import { Image, StoreLocationCard, type StoreLocationCardProps } from '@corvane/ui-kit';
import { useEffect, useRef } from 'react';
import { type ImageSourcePropType, View } from 'react-native';
import { logChangeLocationFromCheckout } from '../../../analytics/events/fulfillment';
import { FavoritePin, StoreCheckoutPin } from '../../../assets/images/brandPins';
import { locationStyle, mapStyles, overrideStyles } from '../../../components/storeMap/storeMapStyles';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { CHECKOUT_DELTA } from '../../../config/constants/locations';
import { CHECKOUT_NOBIX_ONLY_FEATURE, CHECKOUT_SHOW_LOCATION_DETAILS_LINK } from '../../../config/features/checkout';
import { useCheckoutHeaders } from '../../../hooks/experiments/checkoutExperiments';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { constructAddress, constructAddressLine } from '../../../utils/stores/address';
import { openStoreDetails, openStoreList } from '../../../utils/stores/openLocations';
import { knownPosition, storePosition } from '../../../utils/stores/storePosition';
import { joinParts } from '../../../utils/texts/joinParts';

function getDeliveryAddressText(): string {
  return isBrandIn(BRAND_IDS.Nobix) ? t('checkout.deliveryAddress') : t('checkout.deliveryLocation');
}

const MOVE_MS = 500;

type MapProps = Coordinates & { name: string; pin: ImageSourcePropType };

/**
 * The first view and every later move use the same deltas, so only the centre changes and the zoom
 * stays as it was.
 */
const regionAround = (latitude: number, longitude: number) => ({
  latitude,
  longitude,
  latitudeDelta: CHECKOUT_DELTA,
  longitudeDelta: CHECKOUT_DELTA,
});

function CheckoutStoreLocation({ latitude, longitude, name, pin }: MapProps) {
  const map = useRef<MapHandle>(null);
  // The dependencies are the two numbers, not an object, so a new `position` object with equal
  // coordinates starts no animation.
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
  position?: Coordinates;
  pin?: ImageSourcePropType;
};

/**
 * The default pin also applies to an explicit `undefined`, which is what a delivery passes when
 * `isNobix` is false. A delivery has no `storeName` either, so its marker is labelled with the
 * address instead.
 */
function StoreMapCard({ position, pin = StoreCheckoutPin, ...card }: Props) {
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

export function CheckoutLocation() {
  const store = useAppSelector(select.user.store);
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const isDelivery = useAppSelector(select.user.isDelivery);
  const { addressLine1, addressLine2, city, stateCode, zipCode } = useAppSelector(select.user.deliveryAddress);
  const deliveryPosition = useAppSelector(select.user.deliveryAddressLocation);
  const { changeLocationByOptimizely } = useCheckoutHeaders();
  // This exit has to stay below the hooks: React needs the same hooks in the same order on each
  // render, whether or not a store is selected.
  if (!store) return null;

  const { storeId, displayName, contactDetails } = store;
  const isNobix = isBrandIn(CHECKOUT_NOBIX_ONLY_FEATURE);

  function chooseAnotherPlace() {
    logChangeLocationFromCheckout({ label: storeId, is_logged_in: isLoggedIn });
    openStoreList({ changeLocation });
  }

  // Both branches spread these props first, so a prop written after the spread wins. The link
  // leads to `chooseAnotherPlace` for a delivery as well as for a pickup.
  const card = { store, storeId, onPressLink: chooseAnotherPlace };
  if (isDelivery) {
    return (
      <StoreMapCard
        {...card}
        shouldHideStoreStatus
        position={knownPosition(deliveryPosition)}
        pin={isNobix ? FavoritePin : undefined}
        caption={getDeliveryAddressText()}
        storeAddress={joinParts(
          [addressLine1, addressLine2, constructAddressLine({ city, state: stateCode, zip: zipCode })],
          ', ',
        )}
        linkText={isNobix ? t('checkout.changeAddress') : changeLocationByOptimizely}
      />
    );
  }
  // With `isNobix` the street line becomes the card's title and the address below it is built from
  // `contactDetails`. Otherwise the title is the display name and the address is built from the
  // whole store. `onPressStoreTitle` is `undefined` for brands without the details link.
  return (
    <StoreMapCard
      {...card}
      position={storePosition(store)}
      caption={t('checkout.pickupLocation')}
      storeName={isNobix ? contactDetails?.addressLine1 : displayName}
      onPressStoreTitle={isBrandIn(CHECKOUT_SHOW_LOCATION_DETAILS_LINK) ? () => openStoreDetails(store) : undefined}
      storeAddress={isNobix ? constructAddressLine(contactDetails) : constructAddress(store)}
      referencePoint={contactDetails?.referencePoint}
      linkText={changeLocationByOptimizely}
    />
  );
}

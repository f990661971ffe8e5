/*
 * Shows where an order is picked up or delivered, as one card or, for some deliveries, two. A
 * function chosen per brand supplies the caption, name, address and phone, and `LocationCards`
 * adds what depends on the order's stage and on feature lists: links, status, reference point and
 * layout. Orders in progress get a framed card that is pulled up over the section above, while
 * finished and cancelled ones get a flat card in the normal flow. A separate card for the
 * customer's address comes first where the brand's feature list asks for it.
 */
import type { OrderRecord } from '@corvane/core';
import { StoreLocationCard, type StoreLocationCardProps } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { overrideStyles } from '../../../components/storeMap/storeMapStyles';
import { byBrand, isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { CHECKOUT_NOBIX_ONLY_FEATURE, CHECKOUT_SHOW_LOCATION_DETAILS_LINK } from '../../../config/features/checkout';
import {
  HIDE_REFERENCE_POINT_FOR_DELIVERY,
  ORDER_DETAILS_HIDE_STORE_STATUS,
  PICKUP_OPTION_ENABLED,
} from '../../../config/features/orders';
import { t } from '../../../locales/t';
import { shadows } from '../../../theme/shadows';
import { isDeliveryOrder, stageOf } from '../../../utils/orders/orderFacts';
import { getDeliveryAddressString } from '../../../utils/orders/orderTexts';
import { constructAddress, constructAddressLine } from '../../../utils/stores/address';
import { DeliveryAddressCard } from '../shared/DeliveryAddressCard';
import { addressHiddenMessage, deliveryDestination } from '../shared/deliveryDestination';
import { openOrderStoreDetails, showOrderStoreOnMap } from '../shared/openOrderStoreDetails';
import { useSelectedPickUpOption } from '../shared/useSelectedPickUpOption';
import { CARD_OVERLAP } from './TopSection';

type CardTexts = (order: OrderRecord) => StoreLocationCardProps;

/**
 * A delivery gets no phone number here, though its name and address are still those of the
 * restaurant.
 */
const defaultTexts: CardTexts = (order) => ({
  storeName: order.storeData?.displayName,
  storeAddress: constructAddress(order.storeData),
  storePhoneNumber: isDeliveryOrder(order) ? undefined : order.storeData?.contactDetails?.phone,
});

/**
 * On a delivery, the address is the customer's but the phone number is still the restaurant's. The
 * name is left out, so that the restaurant's name doesn't stand above the customer's address. A
 * pickup uses the default texts plus a caption.
 */
const zaqTexts: CardTexts = (order) => {
  if (!isDeliveryOrder(order)) return { ...defaultTexts(order), caption: t('orders.pickupLocation') };
  return {
    caption: t('orders.orderDetails.deliveryAddress'),
    storeAddress: deliveryDestination(order),
    storePhoneNumber: order.storeData?.contactDetails?.phone,
  };
};

/**
 * The street line serves as the card's title. `??` falls back to the display name only if that
 * line is null or undefined, so an empty line would stay empty.
 */
const nobixTexts: CardTexts = (order) => ({
  caption: isDeliveryOrder(order) ? t('farAwayDrawer.selectedLocation') : t('checkout.pickupLocation'),
  storeName: order.storeData?.contactDetails?.addressLine1 ?? order.storeData?.displayName,
  storeAddress: constructAddressLine(order.storeData?.contactDetails),
  storePhoneNumber: order.storeData?.contactDetails?.phone,
});

/**
 * The brand's function is picked once, when the module loads. Brands without an entry use
 * `defaultTexts`.
 */
const cardTextsOf = byBrand({ [BRAND_IDS.ZAQ]: zaqTexts, [BRAND_IDS.Nobix]: nobixTexts }, defaultTexts);

/** For deliveries, ZAQ shows only the delivery address, and Nobix shows both addresses. */
export function LocationCards({ order }: { order: OrderRecord }) {
  const pickupOption = useSelectedPickUpOption(order);
  const store = order.storeData;
  const contact = store?.contactDetails;
  const stage = stageOf(order);
  const isDelivery = isDeliveryOrder(order);
  // Missing address lines are dropped before joining, so "5 Elm St" without a second line stays "5
  // Elm St" with no trailing space, and no address at all gives an empty string.
  const street = [contact?.addressLine1, contact?.addressLine2].filter(Boolean).join(' ');
  const isInProgress = stage === 'inProgress';

  return (
    <View style={[styles.block, isInProgress && styles.overBanner]}>
      {isDelivery && isBrandIn(CHECKOUT_NOBIX_ONLY_FEATURE) ? <CustomerAddress order={order} /> : null}
      <StoreLocationCard
        {...cardTextsOf(order)}
        referencePoint={isDelivery && isBrandIn(HIDE_REFERENCE_POINT_FOR_DELIVERY) ? '' : contact?.referencePoint}
        onPressStoreTitle={
          isBrandIn(CHECKOUT_SHOW_LOCATION_DETAILS_LINK) ? () => openOrderStoreDetails(store) : undefined
        }
        linkText={isDelivery ? undefined : t('orders.orderDetails.getDirections')}
        onPressLink={() => showOrderStoreOnMap(order, street)}
        shouldHideStoreStatus={stage === 'cancelled' || (isDelivery && isBrandIn(ORDER_DETAILS_HIDE_STORE_STATUS))}
        pickupOption={!isDelivery && isBrandIn(PICKUP_OPTION_ENABLED) ? pickupOption : undefined}
        orderStatus={STYLED_STATUS[stage] ?? order.orderStatus}
        storeId={store?.storeId}
        store={store}
        styles={{ ...overrideStyles, ...(isInProgress ? centredCard : flatCard) }}
        addressStyles={!isInProgress && styles.address}
      />
    </View>
  );
}

/** `StoreLocationCard` has no style for statuses such as `DELIVERED`. */
const STYLED_STATUS = { fulfilled: 'FULFILLED', cancelled: 'CANCELLED', inProgress: undefined };

/**
 * The customer's address on a delivery, above the restaurant's card. A cancelled order uses a
 * different card, which needs the inset because the surrounding block has side padding only while
 * the order is in progress. For the same reason, a fulfilled order gets margins of its own. If the
 * address yields no text, the message about a hidden address takes its place.
 */
function CustomerAddress({ order }: { order: OrderRecord }) {
  if (stageOf(order) === 'cancelled') {
    return (
      <View style={styles.inset}>
        <DeliveryAddressCard order={order} />
      </View>
    );
  }

  return (
    <StoreLocationCard
      caption={t('orders.orderDetails.deliveryAddress')}
      storeAddress={getDeliveryAddressString(order.deliveryAddress) || addressHiddenMessage(order)}
      storeId=""
      shouldHideStoreStatus
      styles={overrideStyles}
      style={stageOf(order) === 'fulfilled' && styles.framedInFlow}
    />
  );
}

const centredCard = StyleSheet.create({ storeAddress: { ...overrideStyles.storeAddress, textAlign: 'center' } });

/**
 * These entries are spread over `overrideStyles`, which replaces whole entries instead of merging
 * them. `storeName` and `storeAddress` therefore copy the base entry first. `card` doesn't, so
 * nothing from a base `card` entry would survive here.
 */
const flatCard = StyleSheet.create({
  card: { ...shadows.disableShadow, borderWidth: 0, paddingHorizontal: 20 },
  storeName: { ...overrideStyles.storeName, marginTop: 0, textAlign: 'left' },
  storeAddress: { ...overrideStyles.storeAddress, textAlign: 'left' },
});

/**
 * `overBanner` applies only in progress. Its negative margin uses the constant of `TopSection`, so
 * the overlap follows any change made there.
 */
const styles = StyleSheet.create({
  block: { gap: 10 },
  overBanner: { marginTop: -CARD_OVERLAP, paddingHorizontal: 20 },
  address: { alignItems: 'flex-start' },
  inset: { paddingTop: 20, paddingHorizontal: 20 },
  framedInFlow: { marginTop: 20, marginHorizontal: 20 },
});

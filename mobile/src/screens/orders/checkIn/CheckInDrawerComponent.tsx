import type { OrderRecord, RootState } from '@corvane/core';
import { Divider, Icon, Paragraph, PrimaryLink, Subheader3 } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { logCheckInWrongLocationError } from '../../../analytics/events/orders';
import { useDistanceToCurrentGeolocation } from '../../../hooks/location/useDistanceToCurrentGeolocation';
import { useCloseScreen } from '../../../hooks/useCloseScreen';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { asWritten } from '../../../theme/textStyle';
import { constructAddressLine } from '../../../utils/address';
import { getIsInRangeOfPickupStore } from '../../../utils/getIsInRangeOfPickupStore';
import { openDirections, openOrderStore } from '../shared/orderStore';
import { CheckInNotice, type NoticeTestIDs } from './CheckInNotice';

export const DRAWER_TEST_IDS: NoticeTestIDs = {
  close: 'CheckIn Drawer - modalCloseButton',
  modal: 'CheckIn Drawer - modalPromptContainer',
  header: 'CheckIn Drawer - Title',
  message: 'CheckIn Drawer - Message',
  button: 'CheckIn Drawer - Button',
};

function isAtListedStore(state: RootState): boolean {
  const userCurrentGeolocation = select.geolocation.userCurrentGeolocation(state);
  return !!select.store
    .list(state)
    ?.some((storeData) => getIsInRangeOfPickupStore({ order: { storeData }, isGranted: true, userCurrentGeolocation }));
}

/** For a customer who is not at the order's restaurant: still too far away, or at another one. */
export function CheckInDrawerComponent({ orderId }: { orderId: string }) {
  const order = useAppSelector(select.order.byIdOrLatest(orderId));
  const isAtWrongStore = useAppSelector(isAtListedStore);
  const close = useCloseScreen();
  const acknowledge = useCloseScreen(isAtWrongStore ? logCheckInWrongLocationError : undefined);
  const variant = isAtWrongStore ? 'inRange' : 'outOfRange';

  return (
    <CheckInNotice
      header={t(`checkInDrawer.${variant}.header`)}
      message={t(`checkInDrawer.${variant}.message`)}
      buttonText={t(`checkInDrawer.${variant}.ctaText`)}
      testIDs={DRAWER_TEST_IDS}
      onPress={acknowledge}
      onClose={close}
    >
      {order ? <PickupStore order={order} /> : null}
    </CheckInNotice>
  );
}

function PickupStore({ order }: { order: OrderRecord }) {
  const contact = order.storeData?.contactDetails;
  const distanceToStore = useDistanceToCurrentGeolocation(contact);

  return (
    <>
      <Divider autoWidth style={styles.divider} />
      <Subheader3 color="primary.main" testID="CheckIn Drawer - Subheader">
        {t('checkInDrawer.storeDetailsHeader')}
      </Subheader3>
      <PrimaryLink
        text={contact?.addressLine1}
        testID="CheckIn Drawer - pickupStoreDisplayName"
        onPress={() => openOrderStore(order.storeData)}
      />
      {contact?.referencePoint ? (
        <Paragraph textAlign="center" testID="CheckIn Drawer - pickupStoreReferencePoint">
          {contact.referencePoint}
        </Paragraph>
      ) : null}
      <Paragraph testID="CheckIn Drawer - pickupStoreAddress">{constructAddressLine(contact)}</Paragraph>
      <View style={styles.distance}>
        <Icon name="map-1" size={18} color="common.black" />
        <PrimaryLink
          text={
            distanceToStore ? t('checkInDrawer.distance', { distanceToStore }) : t('orders.orderDetails.getDirections')
          }
          testID="CheckIn Drawer - distanceLink"
          onPress={() => openDirections(order)}
          textStyle={asWritten}
        />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  divider: { marginBottom: 18 },
  distance: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 8 },
});

/*
 * Tells customers who are not at the order's pickup store that they can't check in yet, in one of
 * two wordings: they are at another listed store, or at none. The store's address and distance
 * follow if the order has store data. It relies on `CheckInDrawer` having ruled out the pickup
 * store first and doesn't repeat that check.
 */
import type { RootState, StoreInfo } from '@corvane/core';
import { Divider, Subheader3 } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { logCheckInWrongLocationError } from '../../../analytics/events/orders';
import { StoreAddressBlock } from '../../../components/storeAddress/StoreAddressBlock';
import { useDistanceToCurrentGeolocation } from '../../../hooks/location/useDistanceToCurrentGeolocation';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { isAtStore } from '../../../utils/stores/getIsInRangeOfPickupStore';
import { CheckInNotice, type CheckInNoticeTestIDs } from './CheckInNotice';

/**
 * Exported because `CheckInDrawer` uses the same ids for its skeleton and its notice about an
 * unknown position.
 */
export const CHECK_IN_DRAWER_TEST_IDS: CheckInNoticeTestIDs = {
  close: 'CheckIn Drawer - modalCloseButton',
  sheet: 'CheckIn Drawer - modalPromptContainer',
  title: 'CheckIn Drawer - Title',
  text: 'CheckIn Drawer - Message',
  button: 'CheckIn Drawer - Button',
};

/**
 * Stops at the first store that matches the position. An empty list gives false, which leads to
 * the out-of-range wording.
 */
function isAtListedStore(state: RootState): boolean {
  const position = select.geolocation.userCurrentGeolocation(state);
  return select.store.list(state).some((store) => isAtStore(position, store));
}

/** For customers who aren't at the order's restaurant. */
export function CheckInDrawerComponent({ orderId }: { orderId: string }) {
  const order = useAppSelector(select.order.byIdOrLatest(orderId));
  // Any match means the wrong store only because the caller has already excluded the right one.
  // Rendered elsewhere, this would also be true at the pickup store.
  const isAtWrongStore = useAppSelector(isAtListedStore);
  const { goBack } = useNavigation();
  // Part of the translation keys below. `inRange` refers to some listed store, not to the order's
  // own.
  const variant = isAtWrongStore ? 'inRange' : 'outOfRange';

  // Logs the mistake only when the customer confirms the notice at another store. Closing the
  // sheet goes back without an event.
  function acknowledge() {
    if (isAtWrongStore) logCheckInWrongLocationError();
    goBack();
  }

  return (
    <CheckInNotice
      title={t(`checkInDrawer.${variant}.header`)}
      text={t(`checkInDrawer.${variant}.message`)}
      buttonText={t(`checkInDrawer.${variant}.ctaText`)}
      testIDs={CHECK_IN_DRAWER_TEST_IDS}
      onPress={acknowledge}
      onClose={goBack}
    >
      {order?.storeData ? <PickupStore store={order.storeData} /> : null}
    </CheckInNotice>
  );
}

/**
 * Separate from the notice so that the distance hook runs only when there is a store to measure
 * to.
 */
function PickupStore({ store }: { store: StoreInfo }) {
  // If there is no distance, the address block offers directions in its place.
  const distanceToStore = useDistanceToCurrentGeolocation(store.contactDetails);

  return (
    <>
      <Divider autoWidth style={styles.divider} />
      <Subheader3 color="primary.main" testID="CheckIn Drawer - Subheader">
        {t('checkInDrawer.storeDetailsHeader')}
      </Subheader3>
      <StoreAddressBlock
        store={store}
        distanceText={
          distanceToStore ? t('checkInDrawer.distance', { distanceToStore }) : t('orders.orderDetails.getDirections')
        }
        testID="CheckIn Drawer"
      />
    </>
  );
}

const styles = StyleSheet.create({
  divider: { marginBottom: 18 },
});

/*
 * Explains to a customer with several orders how to check in at the restaurant, and records the
 * arrival in the app's store once the notice is closed. The route's params go straight into that
 * action.
 */
import { Image } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { EmptyContainer } from '../../../assets/images/brandImages';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { t } from '../../../locales/t';
import { slices } from '../../../store/appStore';
import { useAppDispatch } from '../../../store/hooks';
import { CheckInNotice, type CheckInNoticeTestIDs } from './CheckInNotice';

/**
 * The ids don't match their keys: the subheader carries `-title` and the title carries
 * `-subtitle`. Tests that look for the title by id therefore find the subheader.
 */
const TEST_IDS: CheckInNoticeTestIDs = {
  close: 'modalCloseButton',
  subheader: 'checkInMultipleOrdersModal-title',
  title: 'checkInMultipleOrdersModal-subtitle',
  text: 'checkInMultipleOrdersModal-description',
  content: 'checkInMultipleOrdersModal-icon',
  button: 'checkInMultipleOrdersModal-gotItButton',
};

/** With several orders, customers check in with the red button on the restaurant's menu board. */
export function CheckInMultipleOrdersModal({ route, navigation }: ScreenProps<'CHECKIN_MULTIPLE_ORDERS_MODAL'>) {
  const dispatch = useAppDispatch();

  // Passed as `onClose` with no separate `onPress`, so closing the notice counts as having read
  // it.
  function acknowledge() {
    // Save the arrival only on this phone, because the button on the menu board tells the restaurant.
    dispatch(slices.order.actions.checkInOffline(route.params));
    // Runs after the dispatch, so the arrival is already recorded when the previous screen is
    // shown again.
    navigation.goBack();
  }

  return (
    <CheckInNotice
      subheader={t('checkInDrawer.multipleOrdersCheckIn.weSeeYouPlaced')}
      title={t('checkInDrawer.multipleOrdersCheckIn.multipleOrders')}
      text={t('checkInDrawer.multipleOrdersCheckIn.locateRedButton')}
      buttonText={t('components.submitErrorModal.gotItCTA')}
      testIDs={TEST_IDS}
      onClose={acknowledge}
    >
      <Image source={EmptyContainer} resizeMode="contain" style={styles.picture} />
    </CheckInNotice>
  );
}

const styles = StyleSheet.create({ picture: { width: 90, height: 90 } });

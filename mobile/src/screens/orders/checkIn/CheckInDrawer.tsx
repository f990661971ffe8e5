/*
 * Decides what a customer sees when starting to check in for the order named in the route.
 * `useDataForCheckInUILogic` supplies the permission, the range and the state of the instructions,
 * and the first matching branch wins: waiting, changed instructions, unknown position, no
 * permission, and finally the notice for customers who are elsewhere. Arriving at the pickup store
 * shows no notice of its own but replaces this drawer with the stall number screen. The order of
 * the branches therefore matters as much as their conditions.
 */
import { Modal, SecondaryLink, TextSkeleton } from '@corvane/ui-kit';
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { LocationPin, PickUpInstructionsChanged } from '../../../assets/images/drawings/checkIn';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { EModalScreens } from '../../../config/navigation/routes';
import { t } from '../../../locales/t';
import { CHECK_IN_DRAWER_TEST_IDS, CheckInDrawerComponent } from './CheckInDrawerComponent';
import { CHECK_IN_INFO_TEST_IDS, CheckInNotice, type CheckInNoticeTestIDs } from './CheckInNotice';
import { useDataForCheckInUILogic } from './useDataForCheckInUILogic';

/**
 * Overrides three of the info ids and adds a subheader, while the close button, sheet, content and
 * button keep theirs. The notice about changed instructions uses this set too.
 */
const PERMISSION_TEST_IDS: CheckInNoticeTestIDs = {
  ...CHECK_IN_INFO_TEST_IDS,
  subheader: 'Share Location Subheader',
  title: 'Share Location Title',
  text: 'Share Location Description',
};

export function CheckInDrawer({ route, navigation }: ScreenProps<'USER_CHECKIN_WRAPPER'>) {
  const { orderId } = route.params;
  const checkIn = useDataForCheckInUILogic(orderId);
  const { isGranted, permission, isInRangeOfPickupStore } = checkIn;
  // The focus hook stands first so that it runs on every render; behind the `&&` it could be
  // skipped. Requiring focus keeps the drawer from navigating while another screen covers it.
  const hasArrived = useIsFocused() && isInRangeOfPickupStore === true;

  // Navigation belongs in an effect because it updates the navigator, which must not happen while
  // this component renders.
  useEffect(() => {
    // If this drawer stayed open, it would reopen the next screen whenever the customer goes back.
    if (hasArrived) navigation.replace(EModalScreens.CHECKIN_STALL_NUMBER, { orderId });
  }, [hasArrived, navigation, orderId]);

  // Covers two moments: the permission isn't known yet, or the customer has arrived and the
  // replacement above is about to happen. Placed first, it keeps the notices below from flashing
  // up on arrival.
  if (!permission || isInRangeOfPickupStore) return <CheckInSkeleton onRequestClose={navigation.goBack} />;
  if (checkIn.shouldUpdatePickupInstructions) return <InstructionsChanged onClose={navigation.goBack} />;

  // Comes before the permission check, so this notice wins if both apply. It offers two ways on:
  // trying again, or checking in without a position.
  if (checkIn.isPositionMissing) {
    return (
      <CheckInNotice
        title={t('checkInDrawer.positionUnknown.header')}
        text={t('checkInDrawer.positionUnknown.message')}
        buttonText={t('checkInDrawer.positionUnknown.ctaText')}
        testIDs={CHECK_IN_DRAWER_TEST_IDS}
        onPress={checkIn.startAgain}
        onClose={navigation.goBack}
      >
        <LocationPin />
        <SecondaryLink
          text={t('checkInDrawer.positionUnknown.withoutPosition')}
          testID="CheckIn Drawer - withoutPosition"
          hitSlop={12}
          onPress={checkIn.checkInWithoutPosition}
        />
      </CheckInNotice>
    );
  }

  // A press on the backdrop doesn't close this one, so the customer has to answer it or close it
  // on purpose. `void` marks the handler's result as deliberately unused.
  if (!isGranted) {
    return (
      <CheckInNotice
        subheader={t('checkInDrawer.noLocationPermissions.subheader')}
        title={t('checkInDrawer.noLocationPermissions.header')}
        text={t('checkInDrawer.noLocationPermissions.message')}
        buttonText={t('checkInDrawer.noLocationPermissions.ctaText')}
        testIDs={PERMISSION_TEST_IDS}
        closesOnBackdrop={false}
        onPress={() => void checkIn.handlePressRequest()}
        onClose={navigation.goBack}
      >
        <LocationPin />
      </CheckInNotice>
    );
  }

  // Reached only with a granted permission, a position that isn't missing and a customer who isn't
  // in range of the pickup store.
  return <CheckInDrawerComponent orderId={orderId} />;
}

/**
 * Passes no `onPress`, only `onClose`. The message is joined from two translations, the second
 * borrowed from the order details.
 */
function InstructionsChanged({ onClose }: { onClose: () => void }) {
  const news = t('checkInDrawer.pickUpInstructionsChanged.message');
  return (
    <CheckInNotice
      title={t('checkInDrawer.pickUpInstructionsChanged.header')}
      text={`${news} ${t('orders.orderDetails.pickupInstructionsList.locateButton')}`}
      buttonText={t('checkInDrawer.pickUpInstructionsChanged.ctaText')}
      testIDs={PERMISSION_TEST_IDS}
      onClose={onClose}
    >
      <PickUpInstructionsChanged />
    </CheckInNotice>
  );
}

/**
 * Uses the drawer's own test ids for the sheet and its close control, and can be dismissed while
 * the data is still loading.
 */
function CheckInSkeleton({ onRequestClose }: { onRequestClose: () => void }) {
  return (
    <Modal
      showCloseIcon={false}
      closeTestId={CHECK_IN_DRAWER_TEST_IDS.close}
      modalTestId={CHECK_IN_DRAWER_TEST_IDS.sheet}
      onRequestClose={onRequestClose}
    >
      <TextSkeleton rowsValue={5} rowStyle={styles.row} />
      <TextSkeleton rowStyle={styles.button} />
    </Modal>
  );
}

const styles = StyleSheet.create({
  row: { alignSelf: 'center', width: '60%', height: 35, marginBottom: 12 },
  button: { alignSelf: 'center', width: '90%', height: 50, marginVertical: 24, borderRadius: 25 },
});

/*
 * Explains why notifications are useful before the system asks for permission. Either button first
 * closes the modal and records that the customer has answered; Continue then runs the permission
 * flow and passes its outcome to the opener's callback. The push state in the store is both an
 * input to that flow and, if the outcome says so, its result.
 */
import { EPushState, setPushState } from '@corvane/core';
import { HeaderOne, Modal, Paragraph, PrimaryLink, Subheader1 } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { NotificationBell } from '../../../assets/images/drawings/rewards';
import { MEDIUM_BUTTON_HEIGHT } from '../../../config/constants/layout';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { t } from '../../../locales/t';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { FilledButton } from '../../../theme/shared/appButtons';
import { centred } from '../../../theme/textStyle';
import { turnOnNotifications } from './turnOnNotifications';

/** Opens before the system's own dialog, which asks for the permission. */
export function RewardsPushModal({ route, navigation }: ScreenProps<'REWARDS_PUSH_MODAL'>) {
  const dispatch = useAppDispatch();
  const pushState = useAppSelector(select.user.pushState);

  // Stores `SELECTED` only if no state exists yet, null or undefined. An earlier `ENABLED` or
  // `DISABLED` is kept.
  function closeAsAnswered() {
    navigation.goBack();
    if (pushState == null) dispatch(setPushState(EPushState.SELECTED));
  }

  async function onContinue() {
    closeAsAnswered();
    // `pushState` is still the value from before `closeAsAnswered`, so a first answer passes null
    // or undefined here, which the function treats like `SELECTED`. If the request fails, nothing
    // more is saved and the callback isn't called.
    const outcome = await turnOnNotifications(pushState).catch(() => undefined);
    if (!outcome) return;
    // The callback can receive a state that isn't stored. Cancelling the settings alert reports
    // `DISABLED`, while the store keeps its earlier state.
    if (outcome.mustBeSaved) dispatch(setPushState(outcome.state));
    route.params?.continueCompletion?.(outcome.state);
  }

  function onNotNow() {
    closeAsAnswered();
    route.params?.notNowCompletion?.();
  }

  return (
    <Modal
      aria-label={t('rewards.rewardsPushModal.neverMissOut')}
      showCloseIcon={false}
      onRequestClose={stayOpen}
      footer={
        <>
          <FilledButton
            testID="Enable Notifications Button"
            text={t('rewards.rewardsPushModal.continue')}
            hasShadow={false}
            onPress={() => void onContinue()}
            style={styles.button}
          />
          <PrimaryLink
            testID="notNowButton"
            text={t('rewards.rewardsPushModal.notNow')}
            hitSlop={12}
            onPress={onNotNow}
            style={styles.link}
          />
        </>
      }
    >
      <Subheader1 testID="On a Deal - Subheader" color="primary.main" style={centred}>
        {t('rewards.rewardsPushModal.neverMissOut')}
      </Subheader1>
      <HeaderOne role="heading" testID="On a Deal - Title" style={centred}>
        {t('rewards.rewardsPushModal.onADeal')}
      </HeaderOne>
      <Paragraph testID="On a Deal - Message" style={styles.message}>
        {t('rewards.rewardsPushModal.purposeCopy')}
      </Paragraph>
      <NotificationBell style={styles.bell} />
    </Modal>
  );
}

/** The back button, a swipe or a tap beside the sheet must not close it. */
const stayOpen = () => undefined;

const styles = StyleSheet.create({
  message: { ...centred, marginTop: 12 },
  bell: { alignSelf: 'center', marginTop: 51, marginBottom: 46 },
  button: { height: MEDIUM_BUTTON_HEIGHT },
  link: { alignSelf: 'center', marginTop: 14, marginBottom: 31 },
});

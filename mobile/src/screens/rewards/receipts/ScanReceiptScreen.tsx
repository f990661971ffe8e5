/*
 * Scans a receipt's code with the back camera and claims its points, with a button for typing the
 * claim number instead. The camera is mounted only while the screen has focus, permission is
 * granted and no restart is pending; otherwise the viewfinder stays black. A scanned text goes to
 * useStartClaim, which sends the claim and replaces this screen with the result. Typing also
 * replaces this screen, so going back from the form doesn't return to the scanner.
 */
import { EConfirmationModalVariant } from '@corvane/core';
import { Camera, isBrowser, os } from '@corvane/platform';
import { EToastTypes, Paragraph, showToast } from '@corvane/ui-kit';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { logReceiptScanInitiation } from '../../../analytics/events/receipts';
import { Screen } from '../../../components/screen/Screen';
import { MEDIUM_BUTTON_HEIGHT, SCREEN_HORIZONTAL_PADDING } from '../../../config/constants/layout';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';
import { FilledButton } from '../../../theme/shared/appButtons';
import { centred } from '../../../theme/textStyle';
import { PermissionResult, requestCameraPermission } from '../../../utils/permissions/permissions';
import { CLAIM_ROUTES, useStartClaim } from './claim';

const RESTART_DELAY_MS = 1000;

/** On Android, a failed camera is removed for a moment and then started again. */
function useCamera() {
  // A screen stays mounted while another covers it, so focus has to be checked to release the
  // camera.
  const isFocused = useIsFocused();
  // Starts as false, so the camera isn't mounted before the permission request is answered. A
  // failed request leaves it false, and typing remains possible.
  const [isAllowed, setIsAllowed] = useState(false);
  const [isReady, setIsReady] = useState(true);

  useEffect(() => {
    requestCameraPermission().then(
      (permission) => setIsAllowed(permission === PermissionResult.Granted),
      () => undefined,
    );
  }, []);

  useEffect(() => {
    // Only a pending restart needs the timer. The cleanup cancels it if the screen closes within
    // the delay.
    if (isReady) return;
    const timer = setTimeout(() => setIsReady(true), RESTART_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isReady]);

  // On Android, restart sets isReady to false, which unmounts the camera until the timer sets it
  // to true 1000 ms later. Elsewhere it sets true again, which changes nothing.
  return { isOn: isFocused && isAllowed && isReady, restart: () => setIsReady(os !== 'android') };
}

export function ScanReceiptScreen({ navigation }: ScreenProps<'REWARDS_SCAN_RECEIPT'>) {
  const { isOn, restart } = useCamera();
  const startClaim = useStartClaim(EConfirmationModalVariant.SCAN_QR_CODE);

  // Logged here because the customer switches to typing without passing through
  // useOpenReceiptClaim, which logs the other starts.
  function enterByHand() {
    logReceiptScanInitiation(EConfirmationModalVariant.CLAIM_NUMBER);
    navigation.replace(CLAIM_ROUTES.CLAIM_NUMBER);
  }

  function goOnWithoutCamera() {
    enterByHand();
    showToast(t('common.cameraUnavailable'), EToastTypes.ERROR);
  }

  return (
    <Screen
      style={styles.screen}
      footer={
        <View style={styles.footer}>
          <Paragraph style={centred}>{t('scanReceiptModal.bottomBlockTitle')}</Paragraph>
          <FilledButton
            text={t('scanReceiptModal.bottomBlockButtonText')}
            onPress={enterByHand}
            style={styles.button}
          />
        </View>
      }
    >
      <View style={styles.viewfinder}>
        {isOn ? (
          <Camera
            testID="receiptScanner"
            facing="back"
            onCodeScanned={(text) => text && startClaim(text)}
            // In a browser, the customer may have refused camera access. Restarting the camera wouldn't help.
            onUnavailable={isBrowser ? goOnWithoutCamera : restart}
            style={styles.viewfinder}
          />
        ) : null}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  screen: { backgroundColor: palette.common.white },
  viewfinder: { flex: 1, backgroundColor: palette.common.black },
  footer: { gap: 16, paddingVertical: 24, paddingHorizontal: SCREEN_HORIZONTAL_PADDING },
  button: { height: MEDIUM_BUTTON_HEIGHT },
});

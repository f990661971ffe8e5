/*
 * Plays the card network's animation after a payment and then opens the order details. A timer
 * starts `play`, which records in `ending` whether the animation played or failed. Either result
 * starts a second timer that calls `leave`, provided the page is in front. The back button calls
 * `leave` too, without waiting for the animation.
 */
import { type ConfirmationViewHandle, MastercardChimeView, os, useBackButton, VisaView } from '@corvane/platform';
import { Image, Text, useEventCallback } from '@corvane/ui-kit';
import { useIsFocused } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, type TextStyle } from 'react-native';
import { ECardNetworks } from '../../../../../libs/corvane-native-payments/walletConstants';
import { VisaCheckIcon } from '../../../../assets/images/payment/pictures';
import { Screen } from '../../../../components/screen/Screen';
import { BuildConfig } from '../../../../config/BuildConfig';
import { byBrand } from '../../../../config/brand';
import { BRAND_IDS } from '../../../../config/brandIds';
import type { ScreenProps } from '../../../../config/navigation/routeParams';
import { t } from '../../../../locales/t';
import { palette } from '../../../../theme/colors/palette';
import { font, upper } from '../../../../theme/textStyle';
import { openOrderDetails } from '../../../../utils/orders/openOrder';

const MERCHANT = {
  merchantName: BuildConfig.BACK_END_BRAND_ID,
  countryCode: 'USA',
  merchantCategoryCodes: ['MCC 5812'],
  city: 'USA',
  merchantId: BuildConfig.BACK_END_BRAND_ID,
};

const VISA_START_DELAY_MS = os === 'ios' ? 100 : 0;
const LEAVE_DELAY_MS = 200;

/** Visa's or Mastercard's animation after a payment. Opens the order details even if the animation fails. */
export function PaymentAnimation({ route }: ScreenProps<'PAYMENTS_ANIMATION_SCREEN'>) {
  const { orderId, cardType, animationInfo = {} } = route.params;
  // The defaults apply to each missing setting on its own, so a route without `animationInfo`
  // plays with sound, haptics and check mark.
  const { isSoundEnabled = true, enableHapticPattern = true, includeVisaCheckMark = true } = animationInfo;
  const isMastercard = cardType === ECardNetworks.MASTERCARD;
  const isInFront = useIsFocused();
  const view = useRef<ConfirmationViewHandle>(null);
  const [ending, setEnding] = useState<'played' | 'failed'>();

  const play = useEventCallback(async () => {
    // For another network `VisaView` is still drawn but never started, so `ending` becomes
    // `failed` at once and the page moves on.
    const canPlay = isMastercard || cardType === ECardNetworks.VISA;
    // Only Mastercard's view gets the sound setting with the start call. Visa's relies on the
    // prop.
    const playsSound = isMastercard ? isSoundEnabled : undefined;
    const animation = canPlay ? view.current?.startAnimation(playsSound) : undefined;
    // A rejected promise, a `false` result and a missing view or animation all count as `failed`,
    // so none of them keeps the customer on this page.
    setEnding((await animation?.catch(() => false)) ? 'played' : 'failed');
  });

  const leave = useEventCallback(() => {
    openOrderDetails({ orderId });
    // `true` marks the press as handled, so the default back navigation doesn't run as well.
    return true;
  });

  useBackButton(leave, isInFront);

  useEffect(() => {
    const timer = setTimeout(play, isMastercard ? 0 : VISA_START_DELAY_MS);
    return () => clearTimeout(timer);
  }, [isMastercard, play]);

  // If another page covers the animation, wait until that page has closed before opening the order details.
  useEffect(() => {
    if (!ending || !isInFront) return;
    // Losing the focus within these 200 ms clears the timer, and regaining it starts the full
    // delay again.
    const timer = setTimeout(leave, LEAVE_DELAY_MS);
    return () => clearTimeout(timer);
  }, [ending, isInFront, leave]);

  const NetworkView = isMastercard ? MastercardChimeView : VisaView;
  // On Android the still picture replaces Visa's view once it has played. After a failure the view
  // stays, so no check mark picture suggests that the animation ran.
  const showsStill = os === 'android' && !isMastercard && includeVisaCheckMark && ending === 'played';

  return (
    <Screen scroll={{ contentContainerStyle: styles.content }}>
      {showsStill ? (
        <Image source={VisaCheckIcon} resizeMode="contain" style={styles.visa} />
      ) : (
        <NetworkView
          ref={view}
          merchant={MERCHANT}
          isSoundEnabled={isSoundEnabled}
          isHapticFeedbackEnabled={enableHapticPattern}
          checkmarkMode={includeVisaCheckMark ? 'checkmark' : 'none'}
          style={isMastercard ? styles.mastercard : styles.visa}
        />
      )}
      <Text role="alert" style={styles.label}>
        {t('common.paymentSuccessful')}
      </Text>
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', justifyContent: 'center' },
  mastercard: { width: 320, height: 240, marginVertical: 20 },
  visa: { width: '60%', height: 240 },
  label: {
    color: palette.common.black,
    ...byBrand<TextStyle>(
      {
        [BRAND_IDS.ZAQ]: { ...font('header'), fontSize: 28, ...upper },
        [BRAND_IDS.Nobix]: { ...font('subheader'), fontSize: 28 },
      },
      { ...font('header'), fontSize: 24 },
    ),
  },
});

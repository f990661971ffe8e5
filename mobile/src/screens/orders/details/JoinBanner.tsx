/*
 * Renders the invitation to join that a guest can see on an order's details: a dark card with
 * icon, title and description, and a button that overlaps its lower edge. The texts and the icon
 * come from the store, so each part is drawn only if its content is there. The order itself isn't
 * displayed. It goes to the sign-up hook, whose callback runs when the button is pressed, together
 * with an analytics event.
 */
import { isEmptyRecord, type OrderRecord } from '@corvane/core';
import { CardTitle, Image, ParagraphSmall } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { logAnalyticsEvent } from '../../../analytics/logAnalyticsEvent';
import { ANALYTICS_EVENTS, EDeleteAccountEventNames } from '../../../analytics/vocabulary/eventNames';
import { isBrandIn } from '../../../config/brand';
import { BRANDS_WITH_JOIN_NOW_BANNER_IN_ORDER_CONFIRMATION } from '../../../config/features/orders';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { shadows } from '../../../theme/shadows';
import { OutlinedButton } from '../../../theme/shared/appButtons';
import { useSignUpWithOrder } from './useSignUpWithOrder';

/** Only `Mervos` shows this banner. ZAQ shows `SignupSection` instead. */
export function JoinBanner({ order }: { order: OrderRecord }) {
  const banner = useAppSelector(select.signUpBanner.getSignUpBanner);
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const isSwitchedOff = useAppSelector(select.applicationConfig.disableJoinNowBanner);
  const signUp = useSignUpWithOrder(order);
  const isOffered = isBrandIn(BRANDS_WITH_JOIN_NOW_BANNER_IN_ORDER_CONFIRMATION) && !isSwitchedOff;
  // The brand list and the remote switch must both allow the banner, the customer must be a guest,
  // and the store must hold some content. This return has to stay below the hooks, because React
  // needs the same hooks to run on each render, also when the customer signs in meanwhile.
  if (!isOffered || isLoggedIn || isEmptyRecord(banner)) return null;

  const { icon, titleText, descriptionText, buttonText } = banner;

  // The event is logged when the sign-up is started and says nothing about whether it succeeds.
  // `buttonText` is never empty here, since the button isn't rendered without it.
  function join() {
    signUp();
    logAnalyticsEvent(EDeleteAccountEventNames.ACCOUNT, {
      account_engagement: buttonText,
      account_creation_step: ANALYTICS_EVENTS.BEGIN_CREATION_CHECKOUT,
    });
  }

  return (
    <View testID="Explore More Card" style={styles.container}>
      <View style={styles.card}>
        {icon?.uri ? (
          <Image uri={icon.uri} resizeMode="contain" testID="signUpBanner-icon" style={styles.icon} />
        ) : null}
        {titleText ? (
          <CardTitle color="common.white" textAlign="center" testID="signUpBanner-title">
            {titleText}
          </CardTitle>
        ) : null}
        {descriptionText ? (
          <ParagraphSmall color="common.white" textAlign="center" testID="signUpBanner-subtitle">
            {descriptionText}
          </ParagraphSmall>
        ) : null}
      </View>
      {buttonText ? (
        <OutlinedButton text={buttonText} testID="signUpBanner-joinnow-button" onPress={join} style={styles.button} />
      ) : null}
    </View>
  );
}

/**
 * The button's margin of -25 pulls it over the card, whose bottom padding of 44 keeps the text
 * clear of it: 44 - 25 leaves 19 between them. Change the two values together.
 */
const styles = StyleSheet.create({
  container: { marginTop: 8, marginHorizontal: 15 },
  card: {
    ...shadows.secondaryShadow,
    alignItems: 'center',
    gap: 8,
    padding: 20,
    paddingBottom: 44,
    backgroundColor: palette.primary.dark,
  },
  icon: { width: 64, height: 64 },
  button: { alignSelf: 'center', minWidth: 160, marginTop: -25 },
});

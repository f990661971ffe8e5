/*
 * Shows a row that either offers the daily check-in or says that today's is done. The button sends
 * no request itself: it opens the modal, whose flow asks for the location permission and posts the
 * check-in. Once the stored check-in date equals today's, `useCanCheckinToday` makes the row
 * switch to its finished form.
 */
import { Image, Subheader1, Subheader2 } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useContentfulConstants } from '../../../analytics/experiments/useContentfulConstants';
import { CheckInFinishedIcon } from '../../../assets/images/pictures';
import { MEDIUM_BUTTON_HEIGHT, SCREEN_HORIZONTAL_PADDING } from '../../../config/constants/layout';
import { EModalScreens } from '../../../config/navigation/routes';
import { useUserCheckIn } from '../../../hooks/rewards/useUserCheckIn';
import { t } from '../../../locales/t';
import { FilledButton } from '../../../theme/shared/appButtons';
import { size, upper } from '../../../theme/textStyle';
import { useCanCheckinToday } from './useCanCheckinToday';

export function RewardsCheckIn() {
  const navigation = useNavigation();
  const texts = useContentfulConstants('Offers');
  const { canCheckInToday } = useCanCheckinToday();
  const { isLoading } = useUserCheckIn();

  // This return comes after the hooks, because React needs the same hooks in the same order on
  // each render.
  if (!canCheckInToday) {
    return (
      <View style={styles.row}>
        <Image source={CheckInFinishedIcon} resizeMode="contain" style={styles.icon} />
        <Subheader2 style={[styles.text, size(18)]}>
          <Subheader2 color="secondary.brown">{`${texts.APP_TORCHING_CHECKIN_SUCCESS_GREETING} `}</Subheader2>
          {texts.APP_TORCHING_CHECKIN_SUCCESS_DESCRIPTION}
        </Subheader2>
      </View>
    );
  }

  return (
    <View style={styles.row}>
      <Subheader1 style={styles.text}>{texts.APP_TORCHING_CHECKIN_TITLE}</Subheader1>
      <FilledButton
        text={t('torchingRewards.rewardsCheckIn.checkIn')}
        isDisabled={isLoading}
        onPress={() => navigation.navigate(EModalScreens.USER_CHECKIN)}
        style={styles.button}
      />
    </View>
  );
}

/**
 * `flex: 1` gives the text the width left over by the icon or the button, so a long text wraps
 * instead of pushing them out.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingTop: 36,
    paddingHorizontal: SCREEN_HORIZONTAL_PADDING,
  },
  icon: { width: 60, height: 60 },
  text: { flex: 1, ...upper },
  button: { height: MEDIUM_BUTTON_HEIGHT, paddingHorizontal: 24 },
});

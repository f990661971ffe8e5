/*
 * Shows a row with a greeting on the left and, on the right, either a skeleton or a pill with the
 * points balance that can be pressed. The greeting texts come from Contentful constants, and a
 * flag in the store chooses between the one for a first login on this device and the one for later
 * logins. The parent decides about loading and passes the points, while the tier is read here to
 * add a flame for elite members.
 */
import { ETierCodes } from '@corvane/core';
import {
  HeaderTwo,
  Icon,
  LARGEST_SCALE_IN_SMALL_SPACES,
  LARGEST_SCALE_OF_NAMES,
  LargestTextScale,
  Subheader2,
  TextSkeleton,
  Touchable,
} from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { useContentfulConstants } from '../../../analytics/experiments/useContentfulConstants';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { size, upper } from '../../../theme/textStyle';
import { formatPoints } from '../../../utils/texts/formatPoints';
import { replacePlaceholders } from '../../../utils/texts/replacePlaceholders';
import { tidyGreeting } from '../../../utils/texts/tidyGreeting';

/** `points` is `undefined` if the balance is unknown. */
type Props = { name?: string; points?: number; isLoading: boolean; onPressPoints?: () => void };

/**
 * The skeleton and the pill share this height, so the row does not jump when the points arrive.
 * Half of it, 16, rounds the ends fully.
 */
const PILL_HEIGHT = 32;

/**
 * `isLoading` and `points` are checked separately. With `isLoading` false and no points, only the
 * greeting remains, as `LoyaltyBlock` needs after a failed load. The empty default for `name` lets
 * the placeholder be filled before the name is known.
 */
export function TorchingRewardsGreeting({ name = '', points, isLoading, onPressPoints }: Props) {
  const { APP_FIRST_LOGIN_GREETING, APP_NOT_FIRST_LOGIN_GREETING } = useContentfulConstants('Account');
  const isFirstTime = useAppSelector(select.user.isFirstUserAuthorizationOnDevice);
  // The selector returns a boolean, so changes of the tier info that leave the elite status as it
  // was do not render this component again.
  const isElite = useAppSelector((state) => select.user.NKV_currentTierInfo(state).code === ETierCodes.ELITE);
  const greeting = isFirstTime ? APP_FIRST_LOGIN_GREETING : APP_NOT_FIRST_LOGIN_GREETING;

  // The pill is tested against `undefined`, so a balance of 0 is shown as well. The unit is nested
  // in the text of the number, which keeps both on one line of text and lets them scale together.
  return (
    <View style={styles.row}>
      <Subheader2
        maxFontSizeMultiplier={LARGEST_SCALE_OF_NAMES}
        testID="personalized greeting line torching"
        style={styles.welcome}
      >
        {tidyGreeting(replacePlaceholders(greeting, { name }))}
      </Subheader2>
      {isLoading ? <TextSkeleton rowStyle={styles.skeleton} /> : null}
      {points === undefined ? null : (
        <Touchable activeOpacity={0.8} onPress={onPressPoints} style={styles.pill}>
          {isElite ? <Icon name="new_fire" size={16} color={palette.secondary.redDark} /> : null}
          <LargestTextScale value={LARGEST_SCALE_IN_SMALL_SPACES}>
            <HeaderTwo style={styles.points}>
              {formatPoints(points)}
              <HeaderTwo style={styles.unit}>{` ${t('torchingRewards.shortForPoints')}`}</HeaderTwo>
            </HeaderTwo>
          </LargestTextScale>
          <View style={styles.square}>
            <Icon name="expand_more" size={12} color="common.black" style={styles.arrow} />
          </View>
        </Touchable>
      )}
    </View>
  );
}

/**
 * The pill has padding only on the left, so the colored square reaches its right edge, where
 * `overflow: 'hidden'` cuts it to the rounded shape. The square takes the height inside the
 * borders, 32 - 2 = 30, and `aspectRatio: 1` makes it as wide. The rotation turns the downward
 * arrow to the right.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, marginHorizontal: 16 },
  // In browsers, a long name could push the points off the screen without `minWidth: 0`.
  welcome: { flex: 1, minWidth: 0, textAlign: 'left', ...upper },
  skeleton: { width: 110, height: PILL_HEIGHT, borderRadius: PILL_HEIGHT / 2 },
  pill: {
    height: PILL_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: 12,
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: PILL_HEIGHT / 2,
    borderColor: palette.grey[4],
    backgroundColor: palette.common.white,
  },
  points: size(18, 20),
  unit: size(10, 20),
  square: {
    height: '100%',
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: palette.primary.main,
  },
  arrow: { transform: [{ rotate: '-90deg' }] },
});

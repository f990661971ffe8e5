/*
 * Invites customers who aren't logged in to sign up, based on the points that the order would have
 * earned. An experiment selects the way the points are estimated, and a remote setting selects
 * whether the texts name the points or stay general. Without an estimate nothing is shown, even if
 * the general text would not need the number.
 */
import type { OrderRecord } from '@corvane/core';
import { Icon, Text, Touchable } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { OPTIMIZELY_TORCHING_POINTS_CALCULATION } from '../../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../../analytics/experiments/useOptimizelyDecision';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { colors } from '../../../theme/colors/colors';
import { headers } from '../../../theme/sheets/headers';
import { links } from '../../../theme/sheets/links';
import { centred, upper } from '../../../theme/textStyle';
import { formatPoints } from '../../../utils/texts/formatPoints';
import { estimatePoints } from './pointsEstimate';
import { useSignUpWithOrder } from './useSignUpWithOrder';

export function SignupSection({ order }: { order: OrderRecord }) {
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const namesPoints = useAppSelector(select.remoteConfig.showTorchinRewardsMember);
  // `!!` makes a missing decision count as false, which gives 100 points for each full 10 of the
  // subtotal. A subtotal of 29.99 then gives 200 points, but 300 if counted per dollar.
  const points = estimatePoints(order.subTotal, !!useOptimizelyDecision(OPTIMIZELY_TORCHING_POINTS_CALCULATION));
  const signUp = useSignUpWithOrder(order);
  // This return must stay below the hooks, because React needs them to run in the same order in
  // each render. The check is for `undefined` and not for a falsy value, since an estimate of 0
  // keeps the section visible.
  if (isLoggedIn || points === undefined) return null;

  return (
    <View style={styles.pitch}>
      <View style={styles.badge}>
        <Icon name="star" size={22} color="common.black" />
      </View>
      <Text style={[headers.cardHeader, styles.description]}>
        {namesPoints
          ? t('orders.orderDetails.rewardsDescription', { points: formatPoints(points) })
          : t('orders.orderDetails.signUpDescription')}
      </Text>
      <Touchable hitSlop={12} onPress={signUp}>
        <Text style={[links.regularLink, styles.link]}>
          {namesPoints ? t('orders.orderDetails.joinToday') : t('orders.orderDetails.signUpNow')}
        </Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  pitch: { alignItems: 'center', gap: 14, marginHorizontal: -20, padding: 24, backgroundColor: colors.beige },
  badge: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.primary },
  description: { ...upper, ...centred, color: colors.black },
  link: { color: colors.black },
});

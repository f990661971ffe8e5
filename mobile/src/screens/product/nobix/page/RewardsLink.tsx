/*
 * Invites a customer to join the rewards programme from a product page. A press opens the
 * authorization flow at its sign-up option and passes the product page as the route it started
 * from.
 */
import { ELoginOptions } from '@corvane/core';
import { Image, StyleSheet, View } from 'react-native';
import { logJoinRewards } from '../../../../analytics/events/rewards';
import { ERouteNames } from '../../../../analytics/vocabulary/ERouteNames';
import { RewardsIcon } from '../../../../assets/images/pictures';
import { useAuthorization } from '../../../../hooks/account/useAuthorization';
import { t } from '../../../../locales/t';
import { UnderlinedButton } from '../../../../theme/shared/appButtons';

export function RewardsLink({ productName }: { productName?: string }) {
  const { getAuth } = useAuthorization();

  // The log call doesn't wait for the sign-up, whose result is discarded. The event therefore
  // counts presses, not completed sign-ups.
  function signUp() {
    void getAuth({ loginOption: ELoginOptions.SIGNUP, originalRoute: ERouteNames.PRODUCT_DETAILS });
    logJoinRewards(productName);
  }

  return (
    <View testID="rewardsButtonContainer" style={styles.row}>
      <Image source={RewardsIcon} resizeMode="contain" style={styles.icon} />
      <UnderlinedButton text={t('menu.productDetails.rewardsButton')} onPress={signUp} style={styles.link} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, marginTop: 8 },
  icon: { width: 24, height: 24 },
  link: { flexShrink: 1 },
});

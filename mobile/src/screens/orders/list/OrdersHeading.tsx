import { Image, LayoutHeader } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { BagBackground } from '../../../assets/images/pictures';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import { colors } from '../../../theme/colors/colors';

export function OrdersHeading({ testID, showDivider }: { testID: string; showDivider: boolean }) {
  if (!isBrandIn(BRAND_IDS.ZAQ)) {
    return (
      <LayoutHeader testID={testID} showDivider={showDivider}>
        {t('orders.title')}
      </LayoutHeader>
    );
  }

  return (
    <View style={styles.banner}>
      <Image source={BagBackground} resizeMode="cover" style={styles.picture} />
      <LayoutHeader testID={testID} showDivider={false} customTextStyle={styles.title}>
        {t('orders.navTitle')}
      </LayoutHeader>
    </View>
  );
}

const styles = StyleSheet.create({
  banner: { backgroundColor: colors.text },
  picture: { position: 'absolute', width: '100%', height: '100%' },
  title: { color: colors.white },
});

import { Image, LayoutHeader } from '@corvane/ui-kit';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { BagBackground } from '../../../assets/images/pictures';
import { EmptyListWithActions } from '../../../components/emptyState/EmptyListWithActions';
import { OrderButton } from '../../../components/orderButton/OrderButton';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { colors } from '../../../theme/colors/colors';

export function ZaqEmptyBag({ favorites }: { favorites: ReactNode }) {
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const hasStore = useAppSelector((state) => !!select.user.storeId(state));

  return (
    <>
      <View style={styles.header}>
        <Image source={BagBackground} resizeMode="cover" style={styles.background} />
        <LayoutHeader testID="emptyBagHeading" showDivider={false} customTextStyle={styles.title}>
          {t('bag.yourBagTitle')}
        </LayoutHeader>
      </View>
      <View style={styles.message}>
        <EmptyListWithActions
          originalRoute={ERouteNames.EMPTY_BAG}
          title={t('bag.emptyBagTitle')}
          subTitle={isLoggedIn ? t('bag.signedInEmptyBagSubtitle') : t('bag.emptyBagSubtitle')}
          titleTestID="noMeatHeading"
          subtitleTestID="noMeatText"
          iconName="empty-bag"
        >
          {favorites}
        </EmptyListWithActions>
      </View>
      {hasStore ? null : <OrderButton accessibilityLabel={t('bag.navTitle')} />}
    </>
  );
}

const styles = StyleSheet.create({
  header: { backgroundColor: colors.text },
  background: { position: 'absolute', width: '100%', height: '100%' },
  title: { color: colors.white },
  message: { flex: 1, minHeight: 0, justifyContent: 'center' },
});

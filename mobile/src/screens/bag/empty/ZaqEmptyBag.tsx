import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { EmptyListWithActions } from '../../../components/emptyState/EmptyListWithActions';
import { OrderButton } from '../../../components/orderButton/OrderButton';
import { ZaqPageHeading } from '../../../components/screen/ZaqPageHeading';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

export function ZaqEmptyBag({ favorites }: { favorites: ReactNode }) {
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const hasStore = useAppSelector((state) => !!select.user.storeId(state));

  return (
    <>
      <ZaqPageHeading testID="emptyBagHeading">{t('bag.yourBagTitle')}</ZaqPageHeading>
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
  message: { flex: 1, minHeight: 0, justifyContent: 'center' },
});

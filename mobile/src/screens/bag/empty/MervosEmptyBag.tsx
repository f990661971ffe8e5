import { EmptyLayoutContent, LayoutHeader } from '@corvane/ui-kit';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { logStartAnOrderFromBag } from '../../../analytics/events/menu';
import { EmptyStatePicture, StartOrderButton } from '../../../components/emptyState/mervosParts';
import { useTimeDependentSelector } from '../../../hooks/time/useTimeDependentValue';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { brandedCommonStyle } from '../../../theme/brandedCommonStyle';
import { openMenu } from '../../../utils/navigation/openTab';
import { openStoreList } from '../../../utils/stores/openLocations';
import { BagDealsSection } from '../deals/BagDealsSection';
import { BagRedeemDeal } from '../deals/BagRedeemDeal';
import { showsDealsInEmptyBag } from '../deals/dealSelectors';

export function MervosEmptyBag({ favorites }: { favorites: ReactNode }) {
  const hasStore = useAppSelector((state) => !!select.user.storeId(state));
  const showsDeals = useTimeDependentSelector(showsDealsInEmptyBag);

  function startOrder() {
    if (!hasStore) return openStoreList();
    logStartAnOrderFromBag();
    openMenu();
  }

  return (
    <>
      <ScrollView contentContainerStyle={styles.page}>
        <LayoutHeader testID="emptyBagHeading">{t('bag.yourBagTitle')}</LayoutHeader>
        <BagDealsSection />
        <EmptyLayoutContent
          title={t('bag.emptyBagTitle')}
          subtitle={t('bag.emptyBagSubtitle')}
          titleTestID="noMeatHeading"
          subtitleTestID="noMeatText"
          style={styles.message}
        >
          <EmptyStatePicture testID="noMeatImage" />
        </EmptyLayoutContent>
        {favorites}
        {showsDeals ? <BagRedeemDeal /> : null}
      </ScrollView>
      <StartOrderButton onPress={startOrder} textStyle={brandedCommonStyle.bagCtaBtnText} />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: 20 },
  message: { flexGrow: 1 },
});

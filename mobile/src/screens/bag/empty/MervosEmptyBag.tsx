import { EmptyLayoutContent, Image, LayoutHeader } from '@corvane/ui-kit';
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { logStartAnOrderFromBag } from '../../../analytics/events/menu';
import { EmptyContainer } from '../../../assets/images/brandImages';
import {
  BUTTON_RADIUS,
  LARGE_BUTTON_HEIGHT,
  SCREEN_HORIZONTAL_PADDING,
  TAB_BAR_PADDING_BOTTOM,
} from '../../../config/constants/layout';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { brandedCommonStyle } from '../../../theme/brandedCommonStyle';
import { FilledButton } from '../../../theme/shared/appButtons';
import { openMenu } from '../../../utils/openTab';
import { openStoreList } from '../../../utils/stores/openLocations';
import { BagDealsSection } from '../deals/BagDealsSection';
import { BagRedeemDeal } from '../deals/BagRedeemDeal';
import { showsDealsInEmptyBag } from '../deals/dealSelectors';

export function MervosEmptyBag({ favorites }: { favorites: ReactNode }) {
  const hasStore = useAppSelector((state) => !!select.user.storeId(state));
  const showsDeals = useAppSelector(showsDealsInEmptyBag);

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
          <Image source={EmptyContainer} resizeMode="contain" testID="noMeatImage" style={styles.picture} />
        </EmptyLayoutContent>
        {favorites}
        {showsDeals ? <BagRedeemDeal /> : null}
      </ScrollView>
      <FilledButton
        text={t('common.startOrder')}
        testID="startAnOrderButton"
        onPress={startOrder}
        style={styles.button}
        textStyle={brandedCommonStyle.bagCtaBtnText}
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: 20 },
  message: { flexGrow: 1 },
  picture: { width: 60, height: 60, marginTop: 20 },
  button: {
    height: LARGE_BUTTON_HEIGHT,
    marginHorizontal: SCREEN_HORIZONTAL_PADDING,
    marginBottom: TAB_BAR_PADDING_BOTTOM,
    borderRadius: BUTTON_RADIUS,
  },
});

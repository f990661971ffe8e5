import { EOrderOption } from '@corvane/core';
import { CardTitle, Image, LayoutHeader, Paragraph, PrimaryButton } from '@corvane/ui-kit';
import { type ReactNode, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { ERouteNames } from '../../../analytics/vocabulary/ERouteNames';
import { NobixBagEmptyContainer } from '../../../assets/images/pictures';
import { AuthActionButtonGroup } from '../../../components/emptyState/AuthActionButtonGroup';
import { MEDIUM_BUTTON_HEIGHT, SCREEN_HORIZONTAL_PADDING } from '../../../config/constants/layout';
import { useTimeDependentSelector } from '../../../hooks/time/useTimeDependentValue';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { openMenu } from '../../../utils/navigation/openTab';
import { openStoreList } from '../../../utils/stores/openLocations';
import { BagDealsSection } from '../deals/BagDealsSection';
import { BagRedeemDeal } from '../deals/BagRedeemDeal';
import { showsDealsInEmptyBag } from '../deals/dealSelectors';
import { PromoCodeSection } from '../promo/PromoCodeSection';

export function NobixEmptyBag({ favorites }: { favorites: ReactNode }) {
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const hasStore = useAppSelector((state) => !!select.user.storeId(state));
  const hasOffer = useAppSelector(select.bag.hasAppliedOffer);
  const showsDeals = useTimeDependentSelector(showsDealsInEmptyBag);
  const page = useRef<ScrollView>(null);

  const scrollToTop = () => page.current?.scrollTo({ y: 0, animated: true });
  const startOrder = () => (hasStore ? openMenu() : openStoreList({ expectedTab: EOrderOption.PICKUP }));

  return (
    <>
      <ScrollView
        ref={page}
        showsVerticalScrollIndicator={false}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.page}
      >
        <LayoutHeader testID="emptyBagHeading">{t('bag.yourBagTitle')}</LayoutHeader>
        <BagDealsSection />
        <View style={[styles.message, hasOffer && styles.messageUnderOffer]}>
          <CardTitle role="heading" testID="emptyBagTitle">
            {t('bag.emptyBagTitle')}
          </CardTitle>
          <Paragraph textAlign="center" testID="emptyBagText" style={styles.text}>
            {isLoggedIn ? t('bag.signedInEmptyBagSubtitle') : t('bag.emptyBagSubtitle')}
          </Paragraph>
          <Image source={NobixBagEmptyContainer} resizeMode="contain" testID="emptyBagImage" style={styles.picture} />
          <AuthActionButtonGroup originalRoute={ERouteNames.EMPTY_BAG} areButtonsInReverseOrder />
        </View>
        {favorites}
        {showsDeals ? <BagRedeemDeal scrollToTop={scrollToTop} /> : null}
        <PromoCodeSection />
      </ScrollView>
      <PrimaryButton
        hasShadow
        text={t('navigation.header.defaultButtonTitle')}
        testID="startOrder"
        onPress={startOrder}
        style={styles.button}
      />
    </>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: 24 },
  message: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: 24,
    marginBottom: 70,
    paddingHorizontal: 20,
  },
  messageUnderOffer: { marginTop: 44, marginBottom: 36 },
  text: { marginTop: 5, marginBottom: 26 },
  picture: { width: 200, height: 140 },
  button: { height: MEDIUM_BUTTON_HEIGHT, marginHorizontal: SCREEN_HORIZONTAL_PADDING, marginBottom: 12 },
});

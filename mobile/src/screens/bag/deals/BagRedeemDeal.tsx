/*
 * Renders the bag section from which a customer can redeem a deal, as a carousel with one card per
 * offer. `useDealsToRedeem` supplies the offers, and the store tells whether a reward or a promo
 * code is already applied. Both facts are worked out once here and handed to the cards, which do
 * the redeeming themselves. With no offers the whole section disappears, heading included.
 */
import { Carousel, ParagraphHint, SecondaryLink } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { REDEEM_DEAL_INSTORE_FLAG } from '../../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../../analytics/experiments/useOptimizelyDecision';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { EAppRoutes, EDealsScreens } from '../../../config/navigation/routes';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { openRewards } from '../../../utils/navigation/openTab';
import { BagSectionHeader } from '../BagSectionHeader';
import { redeemedReward } from './dealSelectors';
import { RedeemDealCard } from './RedeemDealCard';
import { useDealsToRedeem } from './useDealsToRedeem';

const isMervos = isBrandIn(BRAND_IDS.Mervos);

/** Shows the usable deals. `BagDealsSection` shows the applied deal. */
export function BagRedeemDeal({ scrollToTop }: { scrollToTop?: () => void }) {
  const navigation = useNavigation();
  const offers = useDealsToRedeem();
  // `redeemedReward` returns `undefined` while a promo code is applied, so `activeReward` alone
  // can't block redeeming in that case. The cards then keep their redeem link, and `isDisabled` is
  // what switches it off.
  const activeReward = useAppSelector(redeemedReward);
  const isPromoCodeApplied = useAppSelector(select.bag.isPromoCodeApplied);
  const isInstoreOn = useOptimizelyDecision(REDEEM_DEAL_INSTORE_FLAG);
  // This return must stay below the hooks above, because React needs the same hooks to run on
  // every render, also when the list is empty.
  if (offers.length === 0) return null;

  function viewAll() {
    if (isMervos) navigation.navigate(EAppRoutes.ROOT_DEALS_STACK, { screen: EDealsScreens.DEALS_LIST });
    else openRewards();
  }

  // The key prefers `userOfferId`, so two entries with the same offer `id` stay distinct as long
  // as their `userOfferId` differs. `position` counts from 1: the card at index 0 gets 1.
  return (
    <View>
      <BagSectionHeader title={t('bag.redeemDeal')}>
        <SecondaryLink text={t('common.viewAll')} testID="viewall" hitSlop={12} onPress={viewAll} />
      </BagSectionHeader>
      <Carousel
        testID="cardsCarouselContainer"
        data={offers}
        keyExtractor={({ id, userOfferId }) => userOfferId ?? id}
        renderItem={({ item, index }) => (
          <RedeemDealCard
            offer={item}
            position={index + 1}
            isDisabled={isPromoCodeApplied}
            canRedeem={!activeReward && !item.isRedeemableInStoreOnly}
            isInstoreOn={isInstoreOn}
            scrollToTop={scrollToTop}
          />
        )}
        contentContainerStyle={styles.cards}
      />
      <ParagraphHint color="grey.6" transform={isBrandIn(BRAND_IDS.Nobix) ? 'none' : 'capitalize'} style={styles.note}>
        {t('deals.note')}
      </ParagraphHint>
    </View>
  );
}

const styles = StyleSheet.create({
  cards: { gap: 10, paddingVertical: 14, paddingRight: 20 },
  note: { marginHorizontal: 20 },
});

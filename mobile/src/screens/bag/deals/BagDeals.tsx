/*
 * Renders one deal of the bag, either applied or merely suggested, with the links that fit and an
 * alert if something stands in the way. `useBagDeals` supplies the deal's state, from which
 * `alertText` picks at most one message. Redeeming and removing also log an analytics event.
 */
import type { Offer } from '@corvane/core';
import { ParagraphHint, ProductTitle } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { logDealsSuggestionRedeem, logRewardsBagRemove } from '../../../analytics/events/deals';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { useRedeemDeal } from '../../../hooks/deals/useRedeemDeal';
import { t } from '../../../locales/t';
import { slices } from '../../../store/appStore';
import { useAppDispatch } from '../../../store/hooks';
import { palette } from '../../../theme/colors/palette';
import { getExpiryText } from '../../../utils/offers/offerLabels';
import { cardStyle, greyBorder } from '../lines/lineLook';
import { BagDealCard, DealAlert, DealLink, SelectItemsLink } from './BagDealCard';
import { useBagDeals } from './useBagDeals';

const isNobix = isBrandIn(BRAND_IDS.Nobix);

/** A deal's card, and under it the reason why the deal does not apply yet. */
export function BagDeals({ offer, isSuggested }: { offer: Offer; isSuggested: boolean }) {
  const dispatch = useAppDispatch();
  const redeem = useRedeemDeal(offer);
  const deal = useBagDeals(offer);

  // The first match wins, so the order matters: at Nobix an expired deal is called expired even if
  // it doesn't apply here either. Other brands skip that check and go on to the next.
  function alertText() {
    if (isNobix && deal.isExpired) return t('bag.rewardIsExpiredMessage');
    if (!deal.appliesHere) return t('bag.rewardIsNotAvailableMessage');
    // Outside Nobix, a suggested deal that applies here gets no message. Nobix ignores
    // `isSuggested` and asks whether a purchase or an eligible line is missing.
    const lacksSomething = isNobix ? deal.asksForPurchase || !deal.hasEligibleLine : !isSuggested;
    return lacksSomething && !deal.isDealFulfilled ? deal.message : undefined;
  }

  function apply() {
    redeem();
    logDealsSuggestionRedeem(offer.name);
  }

  // The store finds the offer by its id, while analytics gets its name.
  function remove() {
    dispatch(slices.bag.actions.removeOfferFromBagAction(offer.id));
    logRewardsBagRemove(offer.name);
  }

  const alert = alertText();
  // A suggestion can just be redeemed. An applied deal can be removed at any time, and outside
  // Nobix its missing items can be selected even if the deal doesn't apply here.
  const links = isSuggested ? (
    <DealLink text={t('deals.redeem')} testID="redeemOfferButton" onPress={apply} textStyle={styles.redeem} />
  ) : (
    <>
      {!deal.areItemsAdded && (deal.appliesHere || !isNobix) ? (
        <SelectItemsLink offer={offer} testID="selectItemsButton" />
      ) : null}
      <DealLink text={t('bag.remove')} testID="removeOfferButton" onPress={remove} />
    </>
  );

  return (
    <>
      <BagDealCard links={links} style={isSuggested ? styles.suggested : cardStyle}>
        <ProductTitle textAlign="left" transform="capitalize" testID="rewardOfferTitle">
          {offer.name}
        </ProductTitle>
        <ParagraphHint testID="expiresOfferRewardLabel">{getExpiryText(offer)}</ParagraphHint>
      </BagDealCard>
      {alert ? <DealAlert messageText={alert} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  suggested: { ...greyBorder, backgroundColor: palette.grey[1] },
  redeem: { color: palette.primary.main },
});

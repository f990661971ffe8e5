/*
 * Decides what the bag shows about discounts: an applied promo code, an applied deal, a suggested
 * deal or nothing. `BagDealsSection` reads the ids and offers from the store, picks one case and
 * passes the offer to `AppliedPromoCodeSection` or `BagDeals`. Both ask `useBagDeals` for the
 * offer's state and share the card, links and alert of `BagDealCard`. Brands with their own promo
 * interface leave this path early and get the certificate section or nothing.
 */
import type { Offer, RootState } from '@corvane/core';
import { announce, ParagraphHint, ParagraphStrong, ProductTitle } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { logDealsSuggestionRedeem, logRewardsBagRemove } from '../../../analytics/events/deals';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { ENABLE_PROMO_UI_BRANDS } from '../../../config/features/offers';
import { useRemovePromoCodeFromBag } from '../../../hooks/bag/useRemovePromoCodeFromBag';
import { useRedeemDeal } from '../../../hooks/deals/useRedeemDeal';
import { t } from '../../../locales/t';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { getExpiryText } from '../../../utils/offers/offerLabels';
import { BagSectionHeader } from '../BagSectionHeader';
import { cardStyle, greyBorder } from '../lines/lineStyles';
import { isPromoFieldShown } from '../promo/PromoCodeSection';
import { BagDealCard, DealAlert, DealLink, SelectItemsLink } from './BagDealCard';
import { RewardCertificateSection } from './RewardCertificateSection';
import { useActiveAutoSuggestion } from './useActiveAutoSuggestion';
import { useBagDeals } from './useBagDeals';

/**
 * The brand is fixed while the app runs, so the selector is chosen once here instead of on each
 * call.
 */
const takesOrders = isBrandIn(BRAND_IDS.Nobix) ? select.user.acceptsAppOrders : select.user.orderAheadAvailable;

/** If no restaurant is selected, the section shows an applied deal, but suggests none. */
const takesDeals = (state: RootState) =>
  select.user.storeId(state) ? takesOrders(state) : select.bag.hasAppliedOffer(state);

const isNobix = isBrandIn(BRAND_IDS.Nobix);

function BagDeals({ offer, isSuggested }: { offer: Offer; isSuggested: boolean }) {
  const dispatch = useAppDispatch();
  const redeem = useRedeemDeal(offer);
  const deal = useBagDeals(offer);

  // Outside Nobix, expiry has no text of its own here, so the result depends on `appliesHere`. The
  // result can be undefined, in which case `DealAlert` gets no message.
  function alertText() {
    if (isNobix && deal.isExpired) return t('bag.rewardIsExpiredMessage');
    return deal.appliesHere ? deal.message : t('bag.rewardIsNotAvailableMessage');
  }

  function apply() {
    redeem();
    logDealsSuggestionRedeem(offer.name);
  }

  // The name is announced together with the removal, because the card that showed it may
  // disappear.
  function remove() {
    dispatch(slices.bag.actions.removeOfferFromBagAction(offer.id));
    announce(`${offer.name} ${t('bag.wasRemoved')}`);
    logRewardsBagRemove(offer.name);
  }

  // A suggestion has a single link, to redeem it. For an applied deal, Nobix hides the link for
  // selecting items when the deal doesn't apply here, whereas other brands keep it.
  const links = isSuggested ? (
    <DealLink text={t('deals.redeem')} testID="redeemOfferButton" onPress={apply} textStyle={styles.redeem} />
  ) : (
    <>
      {deal.offersItems && (deal.appliesHere || !isNobix) ? (
        <SelectItemsLink offer={offer} testID="selectItemsButton" />
      ) : null}
      <DealLink text={t('bag.remove')} testID="removeOfferButton" onPress={remove} />
    </>
  );

  // `DealAlert` stays mounted even without a message and hides itself, so its hook sees the text
  // come and go.
  return (
    <>
      <BagDealCard links={links} style={isSuggested ? styles.suggested : cardStyle}>
        <ProductTitle textAlign="left" transform="capitalize" testID="rewardOfferTitle">
          {offer.name}
        </ProductTitle>
        <ParagraphHint testID="expiresOfferRewardLabel">{getExpiryText(offer)}</ParagraphHint>
      </BagDealCard>
      <DealAlert messageText={alertText()} />
    </>
  );
}

function AppliedPromoCodeSection({ promoCode }: { promoCode: Offer }) {
  const takePromoCodeOut = useRemovePromoCodeFromBag();
  const { appliesHere, isExpired, message, offersItems } = useBagDeals(promoCode);

  // Taking the code out is asynchronous, and `void` marks that nothing here waits for it.
  const links = (
    <>
      {offersItems && appliesHere ? <SelectItemsLink offer={promoCode} testID={t('bag.selectItems')} /> : null}
      <DealLink
        text={t('common.remove')}
        testID={t('common.remove')}
        onPress={() => void takePromoCodeOut(promoCode)}
      />
    </>
  );

  // The two alerts exclude each other, so an expired code doesn't also ask for missing products.
  return (
    <>
      <BagSectionHeader title={t('bag.promoApplied')} />
      <BagDealCard links={links} style={styles.box}>
        <ParagraphStrong testID="appliedPromoCode">
          {t('bag.promocode')}: {promoCode.name}
        </ParagraphStrong>
      </BagDealCard>
      {isExpired ? (
        <DealAlert messageText={t('bag.promoExpired')} testID="promoIsExpiredText" />
      ) : (
        <DealAlert messageText={message} testID="promoInsufficientProducts" />
      )}
    </>
  );
}

export function BagDealsSection() {
  // Just the first applied discount counts. Without one, the id is undefined and the suggestion
  // gets its turn.
  const appliedId = useAppSelector((state) => select.bag.appliedDiscounts(state).at(0)?.id);
  const suggestedId = useActiveAutoSuggestion().metDeal?.offer.id;
  // An applied deal goes before a suggestion: with 7 applied and 9 suggested, offer 7 is looked
  // up. If 7 isn't among the rewards, the result is undefined, and 9 isn't tried instead.
  const offer = useAppSelector((state) =>
    select.user.yourRewardsOffers(state).find(({ id }) => id === (appliedId ?? suggestedId)),
  );
  // A code that is stored but not applied is treated as absent, so it can't push a deal aside.
  const promoCode = useAppSelector((state) =>
    select.bag.isPromoCodeApplied(state) ? select.bag.appliedPromoCode(state) : undefined,
  );
  // Two things must hold: the state allows deals, and there is a code or an offer to show.
  const isShown = useAppSelector(takesDeals) && !!(promoCode ?? offer);
  // Read for all brands, although few need it, because hooks must run before the returns below.
  const hasPromoField = useAppSelector(isPromoFieldShown);

  // These brands show discounts only in checkout, and `RewardCertificateSection` says so.
  if (isBrandIn(ENABLE_PROMO_UI_BRANDS)) return hasPromoField ? <RewardCertificateSection /> : null;
  if (!isShown) return null;
  // A promo code takes precedence, so a deal found at the same time isn't shown.
  if (promoCode) return <AppliedPromoCodeSection promoCode={promoCode} />;
  // The heading speaks of an applied deal, so a suggestion appears without it. The same
  // `appliedId` tells `BagDeals` which of the two it shows.
  return (
    <>
      {appliedId ? <BagSectionHeader title={t('bag.appliedDeal')} /> : null}
      {offer ? <BagDeals offer={offer} isSuggested={!appliedId} /> : null}
    </>
  );
}

const styles = StyleSheet.create({
  suggested: { ...greyBorder, backgroundColor: palette.grey[1] },
  redeem: { color: palette.primary.main },
  box: { ...greyBorder, minHeight: 102 },
});

/*
 * Draws one redeemable deal as a card with up to two links, one to redeem it and one to open its
 * details. The parent decides through `canRedeem` and `isDisabled` what the customer may do, while
 * the brand decides on badges, expiry text, width and what follows a redemption. Both links are
 * built by the same helper, so a disabled card disables them together.
 */
import type { Offer } from '@corvane/core';
import { DividedRow, FlagBadge, ParagraphHint, PromotionBadge, useEventCallback } from '@corvane/ui-kit';
import { StyleSheet, useWindowDimensions } from 'react-native';
import { logDealsRedeem, logDealsViewDeal } from '../../../analytics/events/deals';
import { DealCardFrame, DealCardLink, dealBadgeStyle } from '../../../components/deals/DealCardFrame';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { BRANDS_WITH_TAPPABLE_REWARD_CARD, SCROLL_TO_TOP_AND_TOAST_ENABLED } from '../../../config/features/offers';
import { openDealDetails } from '../../../hooks/deals/openDealDetails';
import { useRedeemDeal } from '../../../hooks/deals/useRedeemDeal';
import { t } from '../../../locales/t';
import { getExpiryText, getOfferBadge } from '../../../utils/offers/offerLabels';

type Props = {
  offer: Offer;
  /** Starts at 1. Only used for the test id. */
  position: number;
  /**
   * Keeps the links visible but disabled, and stops a tap on the card itself.
   */
  isDisabled: boolean;
  /**
   * If false, the redeem link is left out, while the details link stays.
   */
  canRedeem: boolean;
  /**
   * Only passed to `getOfferBadge`, so it has an effect on Mervos alone.
   */
  isInstoreOn: boolean;
  scrollToTop?: () => void;
};

const isMervos = isBrandIn(BRAND_IDS.Mervos);
const isNobix = isBrandIn(BRAND_IDS.Nobix);

export function RedeemDealCard({ offer, position, isDisabled, canRedeem, isInstoreOn, scrollToTop }: Props) {
  const { id, name } = offer;
  const redeemDeal = useEventCallback(useRedeemDeal(offer));
  const { width } = useWindowDimensions();
  // `false` for the other brands, so the checks in the markup below render nothing for them. The
  // same goes for `expiry`.
  const badge = isMervos && getOfferBadge(offer, isInstoreOn);
  const expiry = isMervos && getExpiryText(offer);

  function viewDeal() {
    logDealsViewDeal(offer, 'bag');
    openDealDetails(id);
  }

  function redeem() {
    logDealsRedeem(offer);
    // Brands outside this list redeem without a toast and stay where they are. For the others,
    // `scrollToTop` is optional, so a parent without a scroll view can leave it out.
    if (!isBrandIn(SCROLL_TO_TOP_AND_TOAST_ENABLED)) return redeemDeal();
    redeemDeal({ toast: t('rewards.addedToBag') });
    scrollToTop?.();
  }

  const link = (text: string, testID: string, onPress: () => void) => (
    <DealCardLink text={text} testID={testID} isDisabled={isDisabled} onPress={onPress} />
  );

  const badges = (
    <>
      {isNobix ? (
        <PromotionBadge text={t('deals.reward')} badgeColor="primary.main" containerStyle={dealBadgeStyle} />
      ) : null}
      {badge ? <FlagBadge text={badge} testID={badge} style={dealBadgeStyle} /> : null}
    </>
  );

  // The width leaves a margin on the screen. On Nobix it is also capped: a 390 wide screen gives
  // min(335, 350) = 335, and a 360 wide one gives 320. The other brands get 340 on the 390 wide
  // screen.
  return (
    <DealCardFrame
      displayName={name}
      image={offer.imageUrl}
      testID={`${position} - offerContainer - ${name}`}
      onPress={isBrandIn(BRANDS_WITH_TAPPABLE_REWARD_CARD) && !isDisabled ? viewDeal : undefined}
      badges={badges}
      imageStyle={isNobix && styles.underBadge}
      style={[styles.card, { width: isNobix ? Math.min(335, width - 40) : width - 50 }, isDisabled && styles.disabled]}
    >
      {expiry ? <ParagraphHint color="grey.6">{expiry}</ParagraphHint> : null}
      <DividedRow gap={10} testID={`dealCardButtonsContainer - ${name}`} style={styles.links}>
        {canRedeem ? link(t('deals.redeem'), `Redeem Button - ${name}`, redeem) : null}
        {link(t('deals.viewDeal'), `View Details Button - ${name}`, viewDeal)}
      </DividedRow>
    </DealCardFrame>
  );
}

/**
 * Only Nobix fades a disabled card. On the other brands `disabled` is an empty style, so there the
 * links alone show the state.
 */
const styles = StyleSheet.create({
  card: { flexGrow: 1 },
  underBadge: { marginTop: 24 },
  disabled: isNobix ? { opacity: 0.6 } : {},
  links: { marginTop: 10 },
});

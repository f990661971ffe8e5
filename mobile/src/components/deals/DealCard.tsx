/*
 * Shows a deal as a card with its state and the links that the brand allows. The store tells
 * whether the deal is in the bag and whether it can be redeemed from the list, while the parent
 * tells whether a code for the restaurant is active. Pressing the card or its view link logs an
 * event and opens the details, and the redeem link adds the deal through `useRedeemDeal`. Badge
 * and expiry text appear only for Mervos.
 */
import type { Offer, RootState } from '@corvane/core';
import { DividedRow, FlagBadge, Icon, ParagraphHint, ParagraphHintStrong } from '@corvane/ui-kit';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { logRewardsRedeem } from '../../analytics/events/deals';
import { logDetailedRewardEvent } from '../../analytics/events/rewards';
import {
  RewardEngagementTypes,
  RewardPlacementTypes,
  RewardRedemptionType,
} from '../../analytics/vocabulary/rewardValues';
import { byBrand, isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { openDealDetails } from '../../hooks/deals/openDealDetails';
import { useRedeemDeal } from '../../hooks/deals/useRedeemDeal';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { DealCardFrame, DealCardLink, dealBadgeStyle } from './DealCardFrame';

type Props = {
  offer: Offer;
  /** The text about the expiry date. */
  description?: string;
  badgeLabel?: string;
  /** Counts from 0. Only used for the test id. */
  index?: number;
  /** True while the customer has a valid code for this deal, to show to the cashier. */
  instoreRedemptionInProgress?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

/**
 * The brand is fixed while the app runs, so these checks are done once, when the module loads.
 */
const isMervos = isBrandIn(BRAND_IDS.Mervos);
const isNobix = isBrandIn(BRAND_IDS.Nobix);

/**
 * Looks at the whole bag, not just at this card's deal, so one applied offer removes the redeem
 * link from the other cards too.
 */
const hasNoOffer = (state: RootState) => !select.bag.hasAppliedOffer(state);

/**
 * ZAQ offers the link while the bag has no applied offer. Nobix also requires that
 * `acceptsAppOrders` is true. Other brands get a selector that returns false, so their customers
 * redeem a deal elsewhere than on this card.
 */
const offersDirectRedeem = byBrand<(state: RootState) => boolean>(
  {
    [BRAND_IDS.ZAQ]: hasNoOffer,
    [BRAND_IDS.Nobix]: (state) => hasNoOffer(state) && select.user.acceptsAppOrders(state),
  },
  () => false,
);

export function DealCard({
  offer,
  description,
  badgeLabel,
  index,
  instoreRedemptionInProgress,
  containerStyle,
}: Props) {
  const { id, name } = offer;
  const isInBag = useAppSelector(select.bag.isDiscountApplied(id));
  const canRedeem = useAppSelector(offersDirectRedeem);
  const redeemDeal = useRedeemDeal(offer);

  // Used by both the card and the view link, so either way of opening the details logs the same
  // event.
  function viewDeal() {
    const { DEAL_LIST_PAGE } = RewardPlacementTypes;
    logDetailedRewardEvent(DEAL_LIST_PAGE, RewardEngagementTypes.VIEW_DEAL, RewardRedemptionType.NOT_APPLICABLE, name);
    openDealDetails(id);
  }

  // The event is logged before `redeemDeal` runs, so it records the press and not the outcome.
  function redeem() {
    logRewardsRedeem(name);
    redeemDeal({ toast: t('rewards.addedToBag'), opensItems: true });
  }

  // False only for a Nobix deal that is already in the bag. The whole card then becomes one button
  // for screen readers, because they would otherwise have no control for opening the details.
  const showsViewLink = !(isNobix && isInBag);

  // The test id counts from 1, so index 0 gives "1 - offerContainer - " and the name. The
  // comparison with `undefined` matters, because a check for truthiness would drop the id of the
  // first card.
  return (
    <DealCardFrame
      displayName={name}
      image={offer.imageUrl}
      textTransform="capitalize"
      isButton={!showsViewLink}
      testID={index === undefined ? undefined : `${index + 1} - offerContainer - ${name}`}
      onPress={viewDeal}
      badges={
        isMervos && badgeLabel ? <FlagBadge text={badgeLabel} testID={badgeLabel} style={dealBadgeStyle} /> : null
      }
      style={containerStyle}
    >
      {isMervos && description ? <ParagraphHint color="grey.6">{description}</ParagraphHint> : null}
      <DividedRow gap={7} testID={`dealCardButtonsContainer - ${name}`} style={styles.actions}>
        {isInBag ? <RedeemedDeal name={name} /> : null}
        {instoreRedemptionInProgress ? <RedeemedDeal name={name} instoreRedemptionInProgress /> : null}
        {canRedeem ? (
          <DealCardLink text={t('deals.redeem')} testID={`Redeem Button - ${name}`} onPress={redeem} />
        ) : null}
        {showsViewLink ? (
          <DealCardLink text={t('deals.viewDeal')} testID={`View Details Button - ${name}`} onPress={viewDeal} />
        ) : null}
      </DividedRow>
    </DealCardFrame>
  );
}

/**
 * Shows a check mark with the deal's state. The card can render it twice, once for a deal in the
 * bag and once for an active code, since the two conditions are independent.
 */
function RedeemedDeal({ name, instoreRedemptionInProgress }: { name?: string; instoreRedemptionInProgress?: boolean }) {
  return (
    <View style={styles.state}>
      <Icon name="check" size={isNobix ? 12 : 14} />
      <ParagraphHintStrong testID={`viewReeemedLabel - ${name}`} style={styles.stateText}>
        {instoreRedemptionInProgress ? t('dealDetails.activatedDeal') : t('deals.redeemed')}
      </ParagraphHintStrong>
    </View>
  );
}

const styles = StyleSheet.create({
  actions: { marginTop: 10 },
  state: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  stateText: { textTransform: 'capitalize' },
});

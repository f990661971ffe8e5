import type { Offer, RootState } from '@corvane/core';
import {
  Divider,
  FlagBadge,
  Icon,
  ParagraphHint,
  ParagraphHintStrong,
  PrimaryLink,
  ProductCard,
} from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { logRewardsRedeem } from '../../analytics/events/deals';
import { logDetailedRewardEvent } from '../../analytics/events/rewards';
import {
  RewardEngagementTypes,
  RewardPlacementTypes,
  RewardRedemptionType,
} from '../../analytics/vocabulary/rewardValues';
import { NobixRewardsPlaceholder } from '../../assets/images/pictures';
import { byBrand, isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { EAppRoutes, EDealsScreens } from '../../config/navigation/routes';
import { useRedeemDeal } from '../../hooks/deals/useRedeemDeal';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { palette } from '../../theme/colors/palette';
import { shadows } from '../../theme/shadows';

type Props = {
  offer: Offer;
  /** The expiry text. */
  description?: string;
  badgeLabel?: string;
  /** The position in the list, from 0. */
  index?: number;
  /** This deal's in-store code is running. */
  instoreRedemptionInProgress?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
};

const isMervos = isBrandIn(BRAND_IDS.Mervos);
const isNobix = isBrandIn(BRAND_IDS.Nobix);

const hasNoOffer = (state: RootState) => !select.bag.hasAppliedOffer(state);

/** Mervos redeems its deals from their details. */
const offersDirectRedeem = byBrand<(state: RootState) => boolean>(
  {
    [BRAND_IDS.ZAQ]: hasNoOffer,
    [BRAND_IDS.Nobix]: (state) => hasNoOffer(state) && select.user.isOpenForOrders(state),
  },
  () => false,
);

/** One deal in a list. A press opens its details. */
export function DealCard({
  offer,
  description,
  badgeLabel,
  index,
  instoreRedemptionInProgress,
  containerStyle,
}: Props) {
  const { id, name } = offer;
  const navigation = useNavigation();
  const isInBag = useAppSelector(select.bag.isDiscountApplied(id));
  const canRedeem = useAppSelector(offersDirectRedeem);

  function viewDeal() {
    const { DEAL_LIST_PAGE } = RewardPlacementTypes;
    logDetailedRewardEvent(DEAL_LIST_PAGE, RewardEngagementTypes.VIEW_DEAL, RewardRedemptionType.NOT_APPLICABLE, name);
    navigation.navigate(EAppRoutes.DEALS_STACK, { screen: EDealsScreens.DEAL_DETAILS, params: { id } });
  }

  const showsViewLink = !(isNobix && isInBag);

  // While it has a link that does the same, the card is no button to screen readers, which could not reach its links.
  return (
    <Pressable
      {...(showsViewLink ? { accessible: false, focusable: false } : { role: 'button' })}
      testID={index === undefined ? undefined : `${index + 1} - offerContainer - ${name}`}
      onPress={viewDeal}
      style={({ pressed }) => [styles.card, containerStyle, pressed && styles.pressed]}
    >
      <ProductCard
        displayName={name}
        textTransform="capitalize"
        image={offer.imageUrl}
        source={isNobix ? NobixRewardsPlaceholder : undefined}
        styles={PRODUCT_CARD}
      >
        {isMervos && description ? <ParagraphHint color="grey.6">{description}</ParagraphHint> : null}
        <View testID={`dealCardButtonsContainer - ${name}`} style={styles.actions}>
          {isInBag ? <RedeemedDeal name={name} /> : null}
          {instoreRedemptionInProgress ? <RedeemedDeal name={name} instoreRedemptionInProgress /> : null}
          {canRedeem ? <RedeemLink offer={offer} /> : null}
          {showsViewLink ? (
            <PrimaryLink
              text={t('deals.viewDeal')}
              testID={`View Details Button - ${name}`}
              hitSlop={10}
              onPress={viewDeal}
              textStyle={styles.link}
            />
          ) : null}
        </View>
      </ProductCard>
      {isMervos && badgeLabel ? <FlagBadge text={badgeLabel} testID={badgeLabel} style={styles.badge} /> : null}
    </Pressable>
  );
}

/** A component of its own, since working out where a deal leads follows the whole bag. */
function RedeemLink({ offer }: { offer: Offer }) {
  const redeemDeal = useRedeemDeal(offer);

  function redeem() {
    logRewardsRedeem(offer.name);
    redeemDeal({ toast: t('rewards.addedToBag'), opensItems: true });
  }

  return (
    <>
      <PrimaryLink
        text={t('deals.redeem')}
        testID={`Redeem Button - ${offer.name}`}
        hitSlop={10}
        onPress={redeem}
        textStyle={styles.link}
      />
      <Divider vertical color="grey.4" style={styles.divider} />
    </>
  );
}

function RedeemedDeal({ name, instoreRedemptionInProgress }: { name?: string; instoreRedemptionInProgress?: boolean }) {
  return (
    <>
      <View style={styles.state}>
        <Icon name="check" size={isNobix ? 12 : 14} />
        <ParagraphHintStrong testID={`viewReeemedLabel - ${name}`} style={styles.stateText}>
          {instoreRedemptionInProgress ? t('dealDetails.activatedDeal') : t('deals.redeemed')}
        </ParagraphHintStrong>
      </View>
      {isNobix ? null : <Divider vertical color="grey.4" style={styles.divider} />}
    </>
  );
}

const PRODUCT_CARD = {
  row: { flexBasis: 'auto', alignItems: 'center' },
  image: { resizeMode: 'contain', ...(isNobix && { width: 96, height: 73 }) },
  titleContainer: { flexBasis: 'auto' },
} as const;

const styles = StyleSheet.create({
  card: {
    minHeight: 108,
    backgroundColor: palette.common.white,
    ...(isNobix ? { borderWidth: 1, borderColor: palette.grey[4], borderRadius: 2 } : shadows.secondaryShadow),
  },
  pressed: { opacity: 0.7 },
  badge: { position: 'absolute', top: 0, left: 0 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 7, rowGap: 4, marginTop: 10 },
  link: { fontSize: isMervos ? 12 : 14 },
  divider: { height: 20 },
  state: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  stateText: { textTransform: 'capitalize' },
});

import type { Offer } from '@corvane/core';
import { Divider, FlagBadge, ParagraphHint, PrimaryLink, ProductCard, PromotionBadge } from '@corvane/ui-kit';
import { useNavigation } from '@react-navigation/native';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { logDealsRedeem, logDealsViewDeal } from '../../../analytics/events/deals';
import { NobixRewardsPlaceholder } from '../../../assets/images/pictures';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { BRANDS_WITH_TAPPABLE_REWARD_CARD, SCROLL_TO_TOP_AND_TOAST_ENABLED } from '../../../config/features/offers';
import { EAppRoutes, EDealsScreens } from '../../../config/navigation/routes';
import { useRedeemDeal } from '../../../hooks/deals/useRedeemDeal';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';
import { shadows } from '../../../theme/shadows';
import { getExpiryText, getOfferBadge } from '../../../utils/offers/offerLabels';
import { greyBorder } from '../lines/lineLook';

type Props = {
  offer: Offer;
  /** Counts from 1. */
  position: number;
  isDisabled: boolean;
  canRedeem: boolean;
  isInStoreOn: boolean;
  scrollToTop?: () => void;
};

const isMervos = isBrandIn(BRAND_IDS.Mervos);
const isNobix = isBrandIn(BRAND_IDS.Nobix);

export function RedeemDealCard({ offer, position, isDisabled, canRedeem, isInStoreOn, scrollToTop }: Props) {
  const { id, name } = offer;
  const navigation = useNavigation();
  const redeemDeal = useRedeemDeal(offer);
  const { width } = useWindowDimensions();
  const badge = isMervos && getOfferBadge(offer, isInStoreOn);
  const expiry = isMervos && getExpiryText(offer);

  function viewDeal() {
    logDealsViewDeal(offer, 'bag');
    navigation.navigate(EAppRoutes.DEALS_STACK, { screen: EDealsScreens.DEAL_DETAILS, params: { id } });
  }

  function redeem() {
    logDealsRedeem(offer);
    if (!isBrandIn(SCROLL_TO_TOP_AND_TOAST_ENABLED)) return redeemDeal();
    redeemDeal({ toast: t('rewards.addedToBag') });
    scrollToTop?.();
  }

  const link = (text: string, testID: string, onPress: () => void) => (
    <PrimaryLink
      text={text}
      testID={testID}
      isDisabled={isDisabled}
      hitSlop={10}
      onPress={onPress}
      textStyle={styles.link}
    />
  );

  // The card is no button to screen readers, which could then not reach its links. One of them does the same.
  return (
    <Pressable
      accessible={false}
      focusable={false}
      testID={`${position} - offerContainer - ${name}`}
      onPress={isBrandIn(BRANDS_WITH_TAPPABLE_REWARD_CARD) && !isDisabled ? viewDeal : undefined}
      style={[styles.card, { width: isNobix ? Math.min(335, width - 40) : width - 50 }, isDisabled && styles.disabled]}
    >
      <ProductCard
        displayName={name}
        image={offer.imageUrl}
        source={isNobix ? NobixRewardsPlaceholder : undefined}
        styles={PRODUCT_CARD}
      >
        {expiry ? <ParagraphHint color="grey.6">{expiry}</ParagraphHint> : null}
        <View testID={`dealCardButtonsContainer - ${name}`} style={styles.links}>
          {canRedeem ? link(t('deals.redeem'), `Redeem Button - ${name}`, redeem) : null}
          {canRedeem ? <Divider vertical color="grey.4" /> : null}
          {link(t('deals.viewDeal'), `View Details Button - ${name}`, viewDeal)}
        </View>
      </ProductCard>
      {isNobix ? (
        <PromotionBadge text={t('deals.reward')} badgeColor="primary.main" containerStyle={styles.badge} />
      ) : null}
      {badge ? <FlagBadge text={badge} testID={badge} style={styles.badge} /> : null}
    </Pressable>
  );
}

const PRODUCT_CARD = {
  row: { flexBasis: 'auto', alignItems: 'center' },
  image: { resizeMode: 'contain', ...(isNobix && { width: 96, height: 72, marginTop: 24 }) },
  titleContainer: { flexBasis: 'auto' },
} as const;

const styles = StyleSheet.create({
  card: {
    flexGrow: 1,
    minHeight: 108,
    backgroundColor: palette.common.white,
    ...(isNobix ? { ...greyBorder, borderRadius: 2 } : shadows.secondaryShadow),
  },
  disabled: isNobix ? { opacity: 0.6 } : {},
  badge: { position: 'absolute', top: 0, left: 0 },
  links: { flexDirection: 'row', gap: 14, marginTop: 10 },
  link: { fontSize: isMervos ? 12 : 14 },
});

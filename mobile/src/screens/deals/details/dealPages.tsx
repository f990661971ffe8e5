/*
 * Holds the page layouts among which the deal screen chooses by brand. They take the same props,
 * so they are interchangeable, and share the title, the expiry line and the styles. The Mervos
 * page shows the activation card and the buttons within its scrolled content, the Nobix page puts
 * a single button in the footer, and the plain page just displays the deal. None of them keeps
 * state: what they show follows from `offer`, `redemption` and the store.
 */
import type { Offer } from '@corvane/core';
import { Divider, FlagBadge, HeaderOne, Image, Paragraph, ParagraphHint, ParagraphSmall } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { NobixRewardsPlaceholder } from '../../../assets/images/pictures';
import { Screen } from '../../../components/screen/Screen';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { theme } from '../../../theme/navigationTheme';
import { getExpiryText, getOfferBadge } from '../../../utils/offers/offerLabels';
import { DealActivationCard } from './DealActivationCard';
import { DealDetailsCTAView, RedeemRewardButton } from './DealDetailsCTAView';
import type { DealRedemption } from './useDealRedemption';

type Props = { offer: Offer; redemption: DealRedemption };

function Title({ offer }: { offer: Offer }) {
  return (
    <HeaderOne role="heading" aria-level={1} testID="dealName" style={styles.name}>
      {offer.name}
    </HeaderOne>
  );
}

/**
 * Returning null for a missing text also saves the space, because the container's `gap` applies
 * between rendered children.
 */
function Expiry({ offer }: { offer: Offer }) {
  const text = getExpiryText(offer);
  return text ? <ParagraphHint style={styles.expiry}>{text}</ParagraphHint> : null;
}

export function MervosDealPage({ offer, redemption }: Props) {
  // `isQrCodeShown` is already true while a code is being requested, so the activation card
  // appears at once with its loader and `ownCode` still undefined. The card stays hidden as long
  // as this deal is in the bag.
  const { isInstoreOn, isQrCodeShown, isRequesting, ownCode, active } = redemption;
  const { image } = useAppSelector(select.product.imageById(offer.id));
  // With the in-store feature off, a deal that can be redeemed online gets the online-only badge,
  // even if it is also marked for the counter.
  const isOnlineOnly = offer.isRedeemableOnline && !isInstoreOn;
  const badge = isOnlineOnly ? t('dealDetails.badges.onlineOnly') : getOfferBadge(offer, isInstoreOn);

  // With `tabIndex: 0`, keyboard users can scroll the page even if all its buttons are disabled.
  return (
    <Screen scroll={{ contentContainerStyle: styles.page, tabIndex: 0 }}>
      <Title offer={offer} />
      {badge ? <FlagBadge text={badge} testID={badge} style={styles.badge} /> : null}
      <Expiry offer={offer} />
      <Image fadesIn uri={offer.imageUrl || image} resizeMode="contain" style={styles.picture} />
      {isQrCodeShown && active.bag !== 'this' ? <DealActivationCard code={ownCode} isLoading={isRequesting} /> : null}
      <Paragraph>{offer.description}</Paragraph>
      <DealDetailsCTAView offer={offer} redemption={redemption} />
      <ParagraphSmall style={styles.legalInfo}>{t('dealDetails.legalInfo')}</ParagraphSmall>
      <ParagraphSmall>{offer.terms}</ParagraphSmall>
    </Screen>
  );
}

/**
 * The `page` padding is on an inner view instead of the scroll container, so that the picture
 * above it can span the full width.
 */
export function NobixDealPage({ offer, redemption }: Props) {
  return (
    <Screen scroll footer={<RedeemRewardButton redemption={redemption} />}>
      <Image fadesIn uri={offer.imageUrl} source={NobixRewardsPlaceholder} resizeMode="contain" style={styles.cover} />
      <View style={styles.page}>
        <Title offer={offer} />
        <Expiry offer={offer} />
        <Divider />
        <ParagraphHint color="grey.6">{offer.terms}</ParagraphHint>
      </View>
    </Screen>
  );
}

/** The deal's page at ZAQ. */
export function PlainDealPage({ offer }: Props) {
  return (
    <Screen scroll={{ contentContainerStyle: styles.page }}>
      <Title offer={offer} />
      <Expiry offer={offer} />
      <ParagraphSmall>{offer.terms}</ParagraphSmall>
    </Screen>
  );
}

/**
 * Spreading `false` adds nothing, so `textTransform` is set for Nobix alone. The cover keeps its
 * proportions on any width: at 375 it is 281 high, at 750 it is 562.
 */
const styles = StyleSheet.create({
  page: { gap: 12, paddingHorizontal: 16, paddingTop: 24, paddingBottom: 60 },
  name: {
    fontSize: 32,
    lineHeight: 34,
    color: palette.common.black,
    ...(isBrandIn(BRAND_IDS.Nobix) && { textTransform: 'none' }),
  },
  badge: { alignSelf: 'flex-start' },
  expiry: { color: theme.light.colors.subheader },
  picture: { width: '100%', height: 270 },
  cover: { width: '100%', aspectRatio: 375 / 281 },
  legalInfo: { marginTop: 12, color: theme.light.colors.subheader },
});

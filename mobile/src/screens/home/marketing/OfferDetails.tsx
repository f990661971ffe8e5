import { isEmptyRecord } from '@corvane/core';
import { Divider, HeaderOne, Image, Paragraph, ParagraphHint, PromotionBadge } from '@corvane/ui-kit';
import { useFocusEffect } from '@react-navigation/native';
import { useLayoutEffect } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { logImpressionViewDetailsModalEvent } from '../../../analytics/events/modals';
import { Screen } from '../../../components/screen/Screen';
import { byBrand, isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { brandedCommonStyle } from '../../../theme/brandedCommonStyle';
import { palette } from '../../../theme/colors/palette';
import { size } from '../../../theme/textStyle';
import { shareOfWindowWidth } from '../../../theme/windowLengths';
import { GuestOfferButtons, OfferButtons } from './OfferButtons';
import { normalizedText } from './tileTexts';
import { useIsContentCard } from './useTileAction';

const isNobix = isBrandIn(BRAND_IDS.Nobix);
const logImpression = () => void logImpressionViewDetailsModalEvent();

/** Here, marketing tiles and featured deals are both called offers. */
export function OfferDetails({ route: { params }, navigation }: ScreenProps<'OFFER_DETAILS'>) {
  const hasItem = !isEmptyRecord(params.item);
  const stored = useAppSelector(select.exploreMore.byId(params.cardId));
  const offer = hasItem ? params.item : stored;
  const isContentCard = useIsContentCard(offer);
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);

  useFocusEffect(logImpression);

  useLayoutEffect(() => {
    if (hasItem)
      navigation.setOptions({ title: isContentCard ? t('exploreMore.viewDetails') : t('rewards.dealDetails') });
  }, [navigation, hasItem, isContentCard]);

  // If the latest content from the back end lacks this offer, the page would be empty.
  useFocusEffect(() => {
    if (!offer) navigation.goBack();
  });

  if (!offer) return null;
  const { image, subtitle, title, descriptionDetails, legalText } = offer;
  const isGuestOffer = hasItem && !isLoggedIn && !isContentCard;

  return (
    <Screen
      edges={[]}
      scroll={{ testID: 'offer-details', contentContainerStyle: styles.aboveButtons }}
      footer={isGuestOffer ? <GuestOfferButtons /> : <OfferButtons offer={offer} />}
      style={styles.page}
    >
      {image ? <Image testID="offer-details-image" uri={image} resizeMode="stretch" style={styles.picture} /> : null}
      <View testID="offer-details-content" style={styles.content}>
        {subtitle ? (
          <PromotionBadge
            testID="offer-details-content-badge"
            text={subtitle}
            badgeColor={hasItem ? palette.primary.main : palette.common.black}
            containerStyle={[styles.badge, hasItem && isNobix && styles.roundedBadge]}
            textStyle={hasItem && isBrandIn(BRAND_IDS.ZAQ) ? styles.textOnYellow : styles.whiteText}
          />
        ) : null}
        {title ? (
          <HeaderOne role="heading" testID="offer-details-content-title" style={styles.title}>
            {title}
          </HeaderOne>
        ) : null}
        {descriptionDetails ? (
          <Paragraph testID="offer-details-content-description" style={styles.description}>
            {descriptionDetails}
          </Paragraph>
        ) : null}
        <Divider autoWidth color="grey.3" style={styles.divider} />
        {legalText ? (
          <ParagraphHint testID="offer-details-content-legalInfo" color="grey.6">
            {normalizedText(legalText)}
          </ParagraphHint>
        ) : null}
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: palette.common.white },
  aboveButtons: { paddingBottom: 24 },
  picture: { width: '100%', height: shareOfWindowWidth(0.75, 0) },
  content: { padding: 20, paddingBottom: 10 },
  badge: { position: 'relative', marginBottom: 10 },
  roundedBadge: { borderTopLeftRadius: 5 },
  textOnYellow: { color: palette.common.black },
  whiteText: { color: palette.common.white },
  title: { ...brandedCommonStyle.viewDetailsHeader, marginBottom: 10 },
  description: {
    marginBottom: 24,
    ...byBrand<TextStyle>(
      { [BRAND_IDS.Mervos]: { fontFamily: 'MervosSmoked-Regular', fontWeight: '400', ...size(16, 24) } },
      { color: palette.common.black },
    ),
  },
  divider: { marginBottom: 10 },
});

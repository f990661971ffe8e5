import { CardTitle, ExploreMoreCardSkeleton, Image, PromotionBadge, Subheader1Stylized } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { byBrand, isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { brandedCommonStyle as branded } from '../../../theme/brandedCommonStyle';
import { palette } from '../../../theme/colors/palette';
import { defaultDeviceWidth, PORTRAIT_WIDTH, wideDeviceWidth } from '../../../theme/constants';
import { shadows } from '../../../theme/shadows';
import { FilledButton } from '../../../theme/shared/appButtons';
import { shareOfWindowWidth } from '../../../theme/windowLengths';
import { type MarketingCardProps, MarketingDescription } from './MarketingDescription';

/** The minimum height of a card, and the height of its placeholder. */
const HEIGHT = 250;

const NARROW_TITLE_SIZE = PORTRAIT_WIDTH < defaultDeviceWidth ? 22 : 24;

const isNobix = isBrandIn(BRAND_IDS.Nobix);
const badgeColor = byBrand({ [BRAND_IDS.ZAQ]: palette.primary.main }, palette.common.black);

export function WhatsNewCard({ data, onPressDetails, onPressButton }: MarketingCardProps) {
  const { image, title, subtitle, badge, primaryCTAText } = data;

  return (
    <View testID="Whats New Card" style={[styles.frame, styles.shadow, branded.whatsNewCard]}>
      <View style={[styles.card, branded.whatsNewCard]}>
        <Image testID="Card image" uri={image} resizeMode="contain" style={styles.picture} />
        <View style={[branded.contentWrap, styles.texts]}>
          {/* In larger type, a long word of the title would be split. */}
          <CardTitle testID="Card title" maxFontSizeMultiplier={1} style={[branded.whatsNewCardHeader, styles.title]}>
            {title}
          </CardTitle>
          {subtitle ? (
            <Subheader1Stylized
              maxFontSizeMultiplier={1.5}
              testID="Card label"
              style={[branded.whatsNewSubheader, styles.subtitle]}
            >
              {subtitle}
            </Subheader1Stylized>
          ) : null}
          <MarketingDescription
            data={data}
            onPressDetails={onPressDetails}
            numberOfLines={6}
            style={[branded.cardDescription, styles.description]}
          />
        </View>
        {primaryCTAText ? (
          <FilledButton
            testID="Whats New card CTA"
            text={primaryCTAText}
            hasShadow={false}
            onPress={onPressButton}
            style={[styles.button, branded.exploreMoreButton, isNobix && styles.whiteButton]}
            textStyle={isNobix && styles.whiteButtonText}
          />
        ) : null}
      </View>
      {badge?.title ? (
        <PromotionBadge
          isPromo
          testID="new"
          text={badge.title}
          badgeColor={badgeColor}
          containerStyle={styles.badge}
          textStyle={styles.badgeText}
        />
      ) : null}
    </View>
  );
}

export function WhatsNewPlaceholder() {
  const { borderRadius } = branded.whatsNewCard;

  return (
    <ExploreMoreCardSkeleton
      style={styles.frame}
      styles={{
        container: { width: '100%', height: HEIGHT, marginTop: 0, borderRadius, backgroundColor: palette.common.white },
        image: { height: 80, borderTopLeftRadius: borderRadius, borderTopRightRadius: borderRadius },
        contentContainer: { paddingBottom: 0 },
        buttonContainer: { display: 'none' },
      }}
    />
  );
}

const styles = StyleSheet.create({
  frame: { flexGrow: 1, width: shareOfWindowWidth(1, -40), marginTop: 12, marginHorizontal: 5 },
  // On iOS, `overflow: 'hidden'` would cut off a shadow on `card` itself.
  shadow: shadows.secondaryShadow,
  card: {
    flexGrow: 1,
    minHeight: HEIGHT,
    paddingTop: 26,
    paddingBottom: 20,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: palette.grey[2],
  },
  picture: { position: 'absolute', top: 34, right: '-15%', width: '60%', height: '75%' },
  texts: { flexGrow: 1, width: '56%', gap: 4 },
  // On narrow phones, a long word must fit on one line.
  title: { lineHeight: 26, ...(PORTRAIT_WIDTH < wideDeviceWidth && { fontSize: NARROW_TITLE_SIZE }) },
  subtitle: { width: '90%' },
  description: { width: '92%' },
  button: { alignSelf: 'flex-start', height: 44, marginLeft: 20 },
  // At Nobix, the card has the same color as the brand's other buttons.
  whiteButton: { backgroundColor: palette.common.white },
  whiteButtonText: { color: palette.common.accent },
  badge: { position: 'absolute', top: 0, left: 0 },
  badgeText: { color: byBrand({ [BRAND_IDS.ZAQ]: palette.common.black }, palette.common.white) },
});

/*
 * Draws one marketing card with a picture, texts and an optional button that hangs over the lower
 * edge, and a placeholder with matching measurements. The card keeps no state: the carousel passes
 * the tile's data and the handlers for the details link and the button. Sizes are shared between
 * card and placeholder through constants, while colors and fonts depend on the brand.
 */
import { CardTitle, ExploreMoreCardSkeleton, Image, Subheader2Stylized } from '@corvane/ui-kit';
import { StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { MEDIUM_BUTTON_HEIGHT } from '../../../config/constants/layout';
import { brandedCommonStyle as branded } from '../../../theme/brandedCommonStyle';
import { palette } from '../../../theme/colors/palette';
import { PORTRAIT_WIDTH } from '../../../theme/constants';
import { shadows } from '../../../theme/shadows';
import { FilledButton } from '../../../theme/shared/appButtons';
import { centred, size } from '../../../theme/textStyle';
import { shareOfWindowWidth } from '../../../theme/windowLengths';
import { type MarketingCardProps, MarketingDescription } from './MarketingDescription';

/**
 * The limit takes effect above a screen width of 370. A width of 360 gives a card of 320, while
 * 400 would give 360 and is held at 330.
 */
const WIDEST = 330;
/** On a narrow phone, the next card must be partly visible. */
const width = { width: shareOfWindowWidth(1, -40), maxWidth: WIDEST };
/** The width in portrait orientation, with which `useBannerScrollImpressions` finds the card in view. */
export const CARD_WIDTH = Math.min(WIDEST, PORTRAIT_WIDTH - 40);
/** The minimum height of a card's texts. The loading placeholder reserves exactly this height. */
const TEXTS_HEIGHT = 186;
/**
 * The frame reserves this much space below the card and the button sits at the bottom of the
 * frame, so the card's lower edge runs through the middle of the button.
 */
const BUTTON_OVERLAP = MEDIUM_BUTTON_HEIGHT / 2;

/**
 * Label and button are left out if their texts are missing or empty. The space below the card
 * stays even without a button, so cards with and without one line up.
 */
export function ExploreMoreCard({ data, onPressDetails, onPressButton }: MarketingCardProps) {
  const { image, subtitle, title, primaryCTAText } = data;

  return (
    <View testID="Explore More Card" style={styles.frame}>
      <View style={[styles.card, look.card]}>
        <Image testID="Card image" uri={image} resizeMode="stretch" style={styles.picture} />
        <View style={styles.texts}>
          {subtitle ? (
            <Subheader2Stylized testID="Card label" style={[centred, look.label]}>
              {subtitle}
            </Subheader2Stylized>
          ) : null}
          <CardTitle testID="Card title" style={[centred, branded.exploreMoreSubheader]}>
            {title}
          </CardTitle>
          <MarketingDescription
            data={data}
            onPressDetails={onPressDetails}
            style={[look.description, styles.description]}
          />
        </View>
      </View>
      {primaryCTAText ? (
        <FilledButton
          testID="Explore card CTA"
          text={primaryCTAText}
          hasShadow={false}
          onPress={onPressButton}
          style={[styles.button, branded.exploreMoreButton]}
        />
      ) : null}
    </View>
  );
}

/**
 * The negative margin pulls the button's skeleton up by half a button height, as on the real card.
 * `radius` is declared further down, which works because it is read only when this function runs.
 */
export function ExploreMorePlaceholder() {
  return (
    <ExploreMoreCardSkeleton
      styles={{
        container: { ...width, borderRadius: radius },
        contentContainer: { height: TEXTS_HEIGHT },
        buttonContainer: { top: 0, marginTop: -BUTTON_OVERLAP },
        button: branded.exploreMoreButton,
      }}
    />
  );
}

/**
 * Must stay above `look` and `styles`, which read it while the module loads. The fallback of 6 is
 * used only if the brand sets no radius, so a radius of 0 is kept.
 */
const radius = branded.cardRadius?.borderRadius ?? 6;

/**
 * Chosen once when the module loads. Nobix has a border color and its own fonts, and the other
 * brands take a shadow and the styles of their brand theme.
 */
const look = byBrand<{ card: ViewStyle; label?: TextStyle; description?: TextStyle }>(
  {
    [BRAND_IDS.Nobix]: {
      card: { borderRadius: radius, borderColor: palette.grey[4], backgroundColor: palette.common.white },
      label: { fontFamily: 'TraylaSans2024', fontWeight: '700', fontStyle: 'italic', color: palette.common.accent },
      description: { fontFamily: 'TraylaSans2024', fontWeight: '500' },
    },
  },
  {
    card: { ...branded.cardRadius, ...shadows.secondaryShadow },
    label: branded.exploreMoreHeader,
    description: branded.exploreMoreDescription,
  },
);

/**
 * `flexGrow` on frame and card lets a card with little text fill the height it is given. The card
 * does not clip its content, so the picture rounds its upper corners itself. The larger bottom
 * padding of the texts keeps them clear of the button's upper half. `description` is applied after
 * the brand's look, so its size, alignment and color win.
 */
const styles = StyleSheet.create({
  frame: { ...width, flexGrow: 1, marginTop: 12, marginRight: 12, paddingBottom: BUTTON_OVERLAP },
  card: { flexGrow: 1, borderWidth: 1 },
  picture: { width: '100%', height: 250, borderTopLeftRadius: radius, borderTopRightRadius: radius },
  texts: { minHeight: TEXTS_HEIGHT, justifyContent: 'center', gap: 6, padding: 24, paddingBottom: 42 },
  description: { ...size(16, 20), ...centred, color: palette.common.black },
  button: { position: 'absolute', bottom: 0, alignSelf: 'center', minWidth: 160, height: MEDIUM_BUTTON_HEIGHT },
});

/*
 * Provides the common frame of deal cards: a pressable surface around a `ProductCard`, with
 * optional badges on top. Text, picture and children pass through to the `ProductCard`, while the
 * frame handles presses, brand styles and the name that it shares through `CardNameContext`.
 * `DealCardLink` and `dealBadgeStyle` are the matching parts for callers to put inside.
 */
import {
  type ButtonProps,
  CardNameContext,
  PrimaryLink,
  ProductCard,
  type ProductCardProps,
  SKIPPED_BY_KEYBOARD,
  Touchable,
} from '@corvane/ui-kit';
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { NobixRewardsPlaceholder } from '../../assets/images/pictures';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { palette } from '../../theme/colors/palette';
import { DEFAULT_OPACITY } from '../../theme/constants';
import { shadows } from '../../theme/shadows';

type Props = Pick<ProductCardProps, 'displayName' | 'image' | 'textTransform' | 'imageStyle' | 'children'> & {
  testID?: string;
  /**
   * Without this, the card keeps full opacity when touched, so it doesn't look pressable.
   */
  onPress?: () => void;
  /** Makes the whole card one button for screen readers, which then can't reach links inside the card. */
  isButton?: boolean;
  /** The deal's name, for the buttons' screen reader labels. Set this if `displayName` is another text. */
  dealName?: string;
  /** Give each badge the style `dealBadgeStyle`. */
  badges?: ReactNode;
  titleStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
};

const isNobix = isBrandIn(BRAND_IDS.Nobix);

export function DealCardFrame({
  testID,
  onPress,
  isButton,
  dealName,
  badges,
  imageStyle,
  titleStyle,
  style,
  ...content
}: Props) {
  // Unless the card is one button, the keyboard skips its surface. Callers should then put a link
  // inside that does the same as `onPress`. If `isButton` is true, the spread of `false` adds no
  // props.
  return (
    <Touchable
      {...(!isButton && SKIPPED_BY_KEYBOARD)}
      testID={testID}
      onPress={onPress}
      activeOpacity={onPress ? DEFAULT_OPACITY : 1}
      style={[styles.card, style]}
    >
      <CardNameContext value={dealName ?? content.displayName}>
        <ProductCard
          {...content}
          source={isNobix ? NobixRewardsPlaceholder : undefined}
          styles={{
            row: styles.row,
            image: [styles.image, imageStyle],
            titleContainer: styles.texts,
            title: titleStyle,
          }}
        />
      </CardNameContext>
      {badges}
    </Touchable>
  );
}

/**
 * A caller's `hitSlop` replaces the default of 10, because the props are spread after it. The
 * caller's text style is merged last and can override the font size.
 */
export const DealCardLink = ({ textStyle, ...link }: ButtonProps) => (
  <PrimaryLink hitSlop={10} {...link} textStyle={[styles.link, textStyle]} />
);

/**
 * Takes the badge out of the layout and pins it to the card's top left corner, so it overlaps the
 * content without moving it.
 */
export const dealBadgeStyle: ViewStyle = { position: 'absolute', top: 0, left: 0 };

/**
 * Nobix cards have a thin border and a fixed picture size, other brands a shadow. For those
 * brands, spreading `false` into `image` adds nothing.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 108,
    backgroundColor: palette.common.white,
    ...(isNobix ? { borderWidth: 1, borderColor: palette.grey[4], borderRadius: 2 } : shadows.secondaryShadow),
  },
  row: { flexBasis: 'auto', alignItems: 'center' },
  image: { resizeMode: 'contain', ...(isNobix && { width: 96, height: 72 }) },
  texts: { flexBasis: 'auto' },
  link: { fontSize: isBrandIn(BRAND_IDS.Mervos) ? 12 : 14 },
});

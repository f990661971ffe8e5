/*
 * Draws one pressable category row with a picture, a name, an optional tagline and at most one
 * badge. The row hides itself if it stands for favorites that the customer can't use or doesn't
 * have. Brand checks decide whether it looks like a card, how large its picture is and whether it
 * has a tagline. The press itself is left to the parent.
 */
import type { MenuCategory } from '@corvane/core';
import {
  CardTitle,
  Icon,
  Image,
  LARGEST_SCALE_OF_NAMES,
  ParagraphSmall,
  PromotionBadge,
  Touchable,
} from '@corvane/ui-kit';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { byBrand, isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { FAVORITES_CATEGORY_ID, MENU_TYPES } from '../../../config/constants/menu';
import { useAreFavoritesEnabled } from '../../../hooks/favorites/useRefreshFavorites';
import { useForBadge } from '../../../hooks/menu/useForBadge';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { palette } from '../../../theme/colors/palette';
import { PORTRAIT_WIDTH } from '../../../theme/constants';
import { shadows } from '../../../theme/shadows';
import { size } from '../../../theme/textStyle';

/** In larger letters, a long word would break in the middle on a narrow phone. */
const LARGEST_SCALE = Math.min(LARGEST_SCALE_OF_NAMES, PORTRAIT_WIDTH / 300);

type Props = {
  category: MenuCategory;
  /** Comes from an experiment. Hidden if the menu itself has a badge for the category. */
  categoryBadge?: string;
  onPress: () => void;
};

/**
 * The menu's own badge, from `useForBadge`, takes precedence and brings its own colors.
 * `categoryBadge` appears only without it, in the default colors of `PromotionBadge`.
 */
export function CategoryItem({ category, categoryBadge, onPress }: Props) {
  const { categoryId, categoryName, image, taglineHeading = '', taglineDescription = '' } = category;
  const { badge } = useForBadge(MENU_TYPES.CATEGORIES, categoryId);
  const hasFavorites = useAreFavoritesEnabled();
  const hasSavedAny = useAppSelector((state) => !!select.favoriteItems.favoritedItems(state)?.length);
  // The favorites row needs both the feature and at least one saved item; an undefined list counts
  // as none. The check comes after the hooks, so their order stays the same when a first favorite
  // is saved and the row appears.
  if (categoryId === FAVORITES_CATEGORY_ID && !(hasFavorites && hasSavedAny)) return null;

  // The heading keeps its case and the description is lowercased: "Crispy" and "Hand Breaded" give
  // "Crispy hand breaded". If both are missing, the single space between them is trimmed to an
  // empty string, and the text block below is left out.
  const tagline = isBrandIn(BRAND_IDS.Nobix) ? '' : `${taglineHeading} ${taglineDescription.toLowerCase()}`.trim();

  return (
    <Touchable
      aria-label={categoryName}
      testID={`Category ${categoryName} Container`}
      onPress={onPress}
      style={styles.row}
    >
      {badge ? (
        <PromotionBadge
          testID={`badges-category-${categoryId}`}
          text={badge.displayText}
          badgeColor={badge.backgroundColor}
          textStyle={{ color: badge.textColor }}
          containerStyle={styles.badge}
        />
      ) : null}
      {categoryBadge && !badge ? <PromotionBadge text={categoryBadge} containerStyle={styles.badge} /> : null}
      <Image
        fadesIn
        uri={image}
        resizeMode="contain"
        testID={`categoryImage - ${categoryName}`}
        style={styles.picture}
      />
      <View style={styles.texts}>
        <CardTitle maxFontSizeMultiplier={LARGEST_SCALE} testID={`categoryName - ${categoryName}`} style={styles.name}>
          {categoryName}
        </CardTitle>
        {tagline ? (
          <ParagraphSmall
            maxFontSizeMultiplier={LARGEST_SCALE_OF_NAMES}
            testID={`categoryDescription - ${categoryName}`}
            style={styles.tagline}
          >
            {tagline}
          </ParagraphSmall>
        ) : null}
      </View>
      <Icon name="right-arrow" size={16} color="common.black" testID={`categoryButton - ${categoryName}`} />
    </Touchable>
  );
}

/**
 * Applies to brands other than Nobix, whose rows stay flat and are separated by the dividers of
 * `CategoryRows` instead.
 */
const CARD = { marginBottom: 15, paddingHorizontal: 10, backgroundColor: palette.common.white, ...shadows.cardShadow };

/**
 * The percentage caps keep room for the texts on narrow phones. On a screen 320 points wide, a
 * Nobix row is 280 wide after its margins, so its picture shrinks from 158 to 126. The height
 * stays the same, and `contain` keeps the image undistorted.
 */
const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    marginHorizontal: 20,
    paddingVertical: 10,
    ...byBrand<ViewStyle>({ [BRAND_IDS.Nobix]: {} }, CARD),
  },
  badge: { position: 'absolute', top: byBrand({ [BRAND_IDS.Nobix]: 10 }, 0), left: 0, zIndex: 1 },
  picture: byBrand(
    { [BRAND_IDS.Nobix]: { width: 158, maxWidth: '45%', height: 119 } },
    { width: 132, maxWidth: '42%', height: 100 },
  ),
  texts: { flex: 1, gap: 4 },
  name: { ...size(18, 20), textAlign: 'left' },
  tagline: { ...size(14, 18), color: palette.grey[6] },
});

/*
 * Stacks a product's badges in the upper left corner of its tile. The buy-one-get-one flag and the
 * menu's badge don't affect each other and can appear together. The "new" badge gives way to the
 * menu's badge, and the experiment's text has the lowest rank.
 */
import { FlagBadge, PromotionBadge } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { byBrand, isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { MENU_TYPES } from '../../config/constants/menu';
import { useForBadge } from '../../hooks/menu/useForBadge';
import { useBogoLabel } from '../../hooks/product/useBogoLabel';
import { t } from '../../locales/t';
import { colors } from '../../theme/colors/colors';
import { size } from '../../theme/textStyle';

type Props = { productId: string; isNew?: boolean; experimentText?: string };

export function TileBadge({ productId, isNew, experimentText }: Props) {
  const bogoLabel = useBogoLabel({ productId }).plp;
  const { badge } = useForBadge(MENU_TYPES.PRODUCTS, productId);

  // `isNew` holds back the experiment's text for every brand, not just for the one that draws the
  // "new" badge. With a flag and `isNew` but no menu badge, `Nobix` shows the flag and "new" below
  // it.
  return (
    <View style={styles.corner}>
      {bogoLabel ? <FlagBadge type="triangle" text={bogoLabel} color={colors.primary} textStyle={styles.bogo} /> : null}
      {badge ? (
        <PromotionBadge
          testID={`badges-product-${productId}`}
          text={badge.displayText}
          badgeColor={badge.backgroundColor}
          textStyle={{ color: badge.textColor }}
        />
      ) : null}
      {isNew && !badge && isBrandIn(BRAND_IDS.Nobix) ? (
        <PromotionBadge
          isPromo
          testID="new"
          text={t('promotionBadge.new')}
          badgeColor={colors.secondary5}
          textStyle={styles.new}
        />
      ) : null}
      {experimentText && !bogoLabel && !isNew && !badge ? (
        <PromotionBadge text={experimentText} badgeColor={colors.primary} textStyle={styles.experiment} />
      ) : null}
    </View>
  );
}

/**
 * The absolute position keeps the badges from moving the tile's other content, and -1 shifts them
 * slightly over its edge.
 */
const styles = StyleSheet.create({
  corner: { position: 'absolute', top: -1, left: -1, zIndex: 1, gap: 2 },
  bogo: { ...size(10, 12), color: colors.black },
  new: { color: colors.primary2 },
  experiment: { color: byBrand({ [BRAND_IDS.ZAQ]: colors.black }, colors.white) },
});

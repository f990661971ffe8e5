import { inDollars } from '@corvane/format';
import { ParagraphSmall } from '@corvane/ui-kit';
import { StyleSheet, Text } from 'react-native';
import { t } from '../../../locales/t';

type Props = {
  regularPrice?: number;
  dealPrice: number;
  calories?: number;
  /** Leaves out the struck regular price. */
  onlyDiscountPrice?: boolean;
  /** Leaves out both prices. */
  onlyCalories?: boolean;
  /** "cal" in place of "calories". */
  shortened?: boolean;
};

export function DealPriceCalories({
  regularPrice,
  dealPrice,
  calories: count,
  onlyDiscountPrice,
  onlyCalories,
  shortened,
}: Props) {
  if (!regularPrice) return null;

  const price = dealPrice > 0 ? inDollars(dealPrice) : t('menu.productDetails.free');
  const caloriesKey = shortened ? 'menu.productDetails.caloriesWithCount' : 'components.priceCaloriesString.withCount';
  const calories = count !== undefined && t(caloriesKey, { count });
  const isStruck = !onlyDiscountPrice && !onlyCalories && dealPrice < regularPrice;

  return (
    <ParagraphSmall color="grey.6">
      {isStruck ? <Text style={styles.struck}>{inDollars(regularPrice)}</Text> : null}
      {isStruck ? ' ' : null}
      {[!onlyCalories && price, calories].filter(Boolean).join('  •  ')}
    </ParagraphSmall>
  );
}

const styles = StyleSheet.create({ struck: { textDecorationLine: 'line-through' } });

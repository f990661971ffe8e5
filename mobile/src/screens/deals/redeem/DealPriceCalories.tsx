/*
 * Formats a price and calorie line, optionally with the regular price crossed out before it.
 */
import { inDollars } from '@corvane/format';
import { ParagraphSmall } from '@corvane/ui-kit';
import { StyleSheet, Text } from 'react-native';
import { t } from '../../../locales/t';

type Props = {
  regularPrice?: number;
  dealPrice: number;
  calories?: number;
  /** Hides the crossed-out regular price. */
  onlyDiscountPrice?: boolean;
  onlyCalories?: boolean;
  /** Always shows "cal", even for brands that normally show "calories". */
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
  // A missing regular price and one of 0 both hide the whole line, including the calories.
  if (!regularPrice) return null;

  const price = dealPrice > 0 ? inDollars(dealPrice) : t('menu.productDetails.free');
  const caloriesKey = shortened ? 'menu.productDetails.caloriesWithCount' : 'components.priceCaloriesString.withCount';
  // Comparing with undefined keeps a count of 0 visible.
  const calories = count !== undefined && t(caloriesKey, { count });
  // With 6.28 and 4.29, the first price is struck and screen readers hear "was $6.28, now $4.29",
  // because a crossed-out text alone doesn't tell them which price applies. With equal prices, one
  // price is shown and no label is needed.
  const isStruck = !onlyDiscountPrice && !onlyCalories && dealPrice < regularPrice;

  const was = inDollars(regularPrice);
  const line = (shownPrice: string) => [!onlyCalories && shownPrice, calories].filter(Boolean).join('  •  ');

  return (
    <ParagraphSmall
      color="grey.6"
      accessibilityLabel={isStruck ? line(t('bag.wasAndIsPrice', { price: was, newPrice: price })) : undefined}
    >
      {isStruck ? <Text style={styles.struck}>{was}</Text> : null}
      {isStruck ? ' ' : null}
      {line(price)}
    </ParagraphSmall>
  );
}

const styles = StyleSheet.create({ struck: { textDecorationLine: 'line-through' } });

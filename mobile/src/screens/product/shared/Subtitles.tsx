import { ParagraphHint, ParagraphHintStrong } from '@corvane/ui-kit';
import { StyleSheet, Text, View } from 'react-native';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { ComponentToHideProductPrice, useHideProductPrice } from '../../../hooks/experiments/useHideProductPrice';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';
import { UNAVAILABLE_MARK } from '../../../utils/product/availability';
import { createPriceCaloriesString } from '../../../utils/product/priceAndCalories';

export type SubtitlesProps = {
  /** For a quantity of 1, even if the customer has chosen more. */
  price?: number;
  /** The price with a deal, for a quantity of 1. A price of 0 is shown as "Free". */
  discountPrice?: number;
  calories?: number;
  /** The items chosen in a combo. For a single product at ZAQ, its name and size, such as "Bone-In Wings (6)". */
  selections?: string;
  modifications?: string;
};

const PriceLine = byBrand({ [BRAND_IDS.ZAQ]: ParagraphHintStrong }, ParagraphHint);

export function Subtitles({ price, discountPrice, calories, selections, modifications }: SubtitlesProps) {
  const hidesPrice = useHideProductPrice(ComponentToHideProductPrice.Subtitle);
  const shownPrice = discountPrice === 0 ? t('common.free') : (discountPrice ?? price);
  const priceLine = createPriceCaloriesString(hidesPrice ? undefined : shownPrice, calories).trim();

  return (
    <>
      {selections ? (
        <ParagraphHintStrong numberOfLines={3} testID="productSelections" style={styles.line}>
          {t('bag.selections')} {convertStringToFlavoredText(selections)}
        </ParagraphHintStrong>
      ) : null}
      {modifications ? (
        <ParagraphHintStrong numberOfLines={2} testID="productModifications" style={styles.line}>
          {t('menu.productDetails.modifications')}: {convertStringToFlavoredText(modifications)}
        </ParagraphHintStrong>
      ) : null}
      {priceLine ? (
        <View aria-live="polite" style={styles.prices}>
          {discountPrice === undefined ? null : (
            <ParagraphHintStrong
              accessibilityLabel={t('bag.wasPrice', { price: createPriceCaloriesString(price, undefined) })}
              testID="productPrice"
              style={[styles.line, styles.struck]}
            >
              {createPriceCaloriesString(price, undefined)}
            </ParagraphHintStrong>
          )}
          <PriceLine testID="productPriceCalories" style={styles.line}>
            {priceLine}
          </PriceLine>
        </View>
      ) : null}
    </>
  );
}

/** `summary` is a comma-separated list. The names of unavailable items are struck through. */
function convertStringToFlavoredText(summary: string) {
  return summary.split(',').map((piece, position) => {
    const separator = position > 0 ? ', ' : '';
    const name = piece.replace(UNAVAILABLE_MARK, '').trim();
    if (!piece.includes(UNAVAILABLE_MARK)) return <Text key={position}>{separator + name}</Text>;
    return (
      <Text key={position}>
        {separator}
        <Text style={styles.struck}>{name}</Text> <Text style={styles.unavailable}>{t('bagChanges.notAvailable')}</Text>
      </Text>
    );
  });
}

const styles = StyleSheet.create({
  line: { marginTop: 5, color: palette.grey[6] },
  prices: { flexDirection: 'row', gap: 4 },
  struck: { textDecorationLine: 'line-through' },
  unavailable: { color: palette.error.main },
});

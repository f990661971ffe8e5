import { roundToCents } from '@corvane/core';
import { inDollars } from '@corvane/format';
import { ParagraphHint, ProductTitle } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { t } from '../../locales/t';
import { asWritten } from '../../theme/textStyle';
import { savingColor } from './reviewStyles';

type Props = {
  title: string;
  quantity: number;
  /** Includes the customer's choices, but not `discount`. */
  unitPrice: number;
  /** How much a promotion or happy hour has lowered `unitPrice`. Always 0 at `Nobix`, which hides this saving. */
  menuSaving: number;
  /** The average discount per unit from an offer, such as a deal. Not yet subtracted from `unitPrice`. */
  discount: number;
};

/** Also shows the full price of a discounted line, because the full prices add up to the subtotal. */
export function LinePrices({ title, quantity, unitPrice, menuSaving, discount }: Props) {
  const isNobix = isBrandIn(BRAND_IDS.Nobix);
  const fullPrice = isNobix && unitPrice === 0 ? t('bag.free') : inDollars((unitPrice + menuSaving) * quantity);
  const newPrice = roundToCents((unitPrice - discount) * quantity);
  const isDiscounted = discount !== 0 || menuSaving > 0;

  return (
    <View testID={`${title}-reviewOrderItemPrice`} style={styles.prices}>
      {isDiscounted ? (
        <ProductTitle style={styles.newPrice}>
          {newPrice > 0 ? inDollars(newPrice) : t('menu.productDetails.free')}
        </ProductTitle>
      ) : null}
      {isDiscounted && isNobix ? (
        <ParagraphHint
          color="grey.6"
          numberOfLines={1}
          adjustsFontSizeToFit
          accessibilityLabel={t('bag.wasPrice', { price: fullPrice })}
          style={styles.struck}
        >
          {fullPrice}
        </ParagraphHint>
      ) : (
        <ProductTitle
          accessibilityLabel={isDiscounted ? t('bag.wasPrice', { price: fullPrice }) : undefined}
          style={[asWritten, isDiscounted && styles.struck]}
        >
          {fullPrice}
        </ProductTitle>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  prices: { alignItems: 'flex-end', gap: 2 },
  newPrice: { color: savingColor, textTransform: 'uppercase' },
  struck: { textDecorationLine: 'line-through' },
});

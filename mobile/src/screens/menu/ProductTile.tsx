/*
 * Draws a product as a half-width tile with its picture, name and a line of facts. The facts are
 * the price and calories, or a notice if the product is sold out. The props identify the product,
 * while price, availability and happy hour come from the store.
 */
import { type CategoryProduct, getLowestPrice } from '@corvane/core';
import { Image, ParagraphHint, ParagraphSmallStrong } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { palette } from '../../theme/colors/palette';
import { createPriceCaloriesString } from '../../utils/priceAndCalories';

/**
 * `displayName` from the category wins over the product's own name, which fills in only when the
 * former is null or undefined.
 */
export function ProductTile({ id, displayName, image }: CategoryProduct) {
  const product = useAppSelector(select.product.byId(id));
  const base = useAppSelector(select.product.basePriceAndCalories(id));
  const isHappyHour = useAppSelector(select.menu.isHappyHour);
  const hasStore = useAppSelector((state) => !!select.user.store(state));

  // `defaultPrice` stands after the spread so that the base price replaces a field of that name in
  // the product.
  const { price } = getLowestPrice({ ...product, defaultPrice: base.price }, isHappyHour);
  // Only an explicit `false` means sold out. A product whose availability is undefined is shown as
  // available.
  const isSoldOut = product.isAvailable === false;

  return (
    <View style={styles.tile}>
      <Image uri={image} style={[styles.picture, isSoldOut && styles.soldOut]} />
      <ParagraphSmallStrong style={styles.name}>{displayName ?? product.displayName}</ParagraphSmallStrong>
      <ParagraphHint style={styles.facts}>
        {isSoldOut
          ? t('menu.productDetails.temporarilyUnavailable')
          : createPriceCaloriesString(hasStore ? price : undefined, base.calories)}
      </ParagraphHint>
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { width: '50%', paddingHorizontal: 6, paddingVertical: 10 },
  picture: { width: '100%', aspectRatio: 1 },
  soldOut: { opacity: 0.4 },
  name: { marginTop: 8, lineHeight: 18 },
  facts: { color: palette.grey[6] },
});

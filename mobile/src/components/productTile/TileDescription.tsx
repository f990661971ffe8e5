/*
 * Builds the small text of a product tile: a price and calorie line, a favorite's saved choices
 * and a note for a product that isn't available. The price text is prepared first, because a happy
 * hour at `Nobix` returns early with the struck-through price alone. In the other cases up to
 * three lines follow, each with its own condition. The product facts and the favorite come in as
 * props; the component itself reads just the price experiment and the brand.
 */
import { PriceType } from '@corvane/core';
import { roundPriceToString } from '@corvane/format';
import { ParagraphHint, StrikethroughPrice } from '@corvane/ui-kit';
import { StyleSheet } from 'react-native';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { useHideProductPrice } from '../../hooks/experiments/useHideProductPrice';
import { t } from '../../locales/t';
import { palette } from '../../theme/colors/palette';
import {
  compactPriceAndCalories,
  createPriceCaloriesString,
  getPriceCaloriesStrings,
} from '../../utils/product/priceAndCalories';
import type { ProductTileProps } from './ProductTileProps';
import { tileTextStyle } from './tileStyles';
import type { TileFavorite } from './useTileFavorite';
import type { TileProduct } from './useTileProduct';

type Props = {
  tile: ProductTileProps;
  facts: TileProduct;
  favorite?: TileFavorite;
  isAvailable: boolean;
  /**
   * Picks the wording of the unavailable note and is read only when `isAvailable` is false: true
   * gives "temporarily unavailable", false gives "only at certain hours".
   */
  isServed: boolean;
};

export function TileDescription({ tile, facts, favorite, isAvailable, isServed }: Props) {
  const hidesPrice = useHideProductPrice();
  const isNobix = isBrandIn(BRAND_IDS.Nobix);
  // A hidden price becomes undefined before any text is made, while the calories are still passed
  // on. Both the product's line and the favorite's line must go through this function, or the
  // price would show in spite of the experiment.
  const shown = (price: number) => (hidesPrice ? undefined : price);
  const isDoubled = !!facts.product.bogoType;
  const { priceString, caloriesString } = getPriceCaloriesStrings(shown(facts.price), facts.calories, {
    isDoubleCalories: isDoubled,
  });

  // `priceString` is missing for hidden prices and for products that can't be ordered.
  if (isNobix && !tile.hideDescription && facts.priceType === PriceType.HAPPY_HOUR && priceString) {
    return (
      <StrikethroughPrice
        // Don't use `facts.basePrice`, which can leave out a combo's side and drink.
        oldPrice={roundPriceToString(facts.product.defaultPrice)}
        newPrice={priceString}
        calories={caloriesString}
        style={styles.happyHour}
      />
    );
  }

  // A favorite is priced with its own choices, so its line replaces the product's line instead of
  // joining it.
  const priceLine = favorite
    ? createPriceCaloriesString(shown(favorite.price), favorite.calories)
    : compactPriceAndCalories(priceString, caloriesString);

  return (
    <>
      {favorite?.choices ? (
        <ParagraphHint numberOfLines={2} style={tileTextStyle}>
          {favorite.choices}
        </ParagraphHint>
      ) : null}
      {priceLine && (!isNobix || tile.isFavoriteItem) ? (
        <ParagraphHint style={tileTextStyle}>{priceLine}</ParagraphHint>
      ) : null}
      {isAvailable ? null : (
        <ParagraphHint
          testID={`${facts.product.displayName} - unavailable`}
          style={[tileTextStyle, styles.unavailable]}
        >
          {isServed ? t('menu.productDetails.temporarilyUnavailable') : t('menu.productDetails.onlyAtCertainHours')}
        </ParagraphHint>
      )}
    </>
  );
}

const styles = StyleSheet.create({
  happyHour: { justifyContent: 'center', marginTop: 4 },
  unavailable: { color: palette.error.main },
});

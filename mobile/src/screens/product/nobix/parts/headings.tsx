/*
 * Draws the top of a product page: the name with its sodium icon, and under it the price and
 * calories. The title takes the area from the store, which decides where the icon stands. The
 * subtitles take their numbers from the caller, turn them into strings in one call, and then show
 * either a struck-through old price or one plain line. Two experiments act on the subtitles: one
 * hides the price, the other enlarges the discounted price.
 */
import { PriceType, SodiumWarningAreaEnum } from '@corvane/core';
import { HeaderOne, ParagraphHint, roundPriceToString, StrikethroughPrice } from '@corvane/ui-kit';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { OPTIMIZELY_ENHANCE_DISCOUNTED_PRICE_DISPLAY } from '../../../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../../../analytics/experiments/useOptimizelyDecision';
import { ComponentToHideProductPrice, useHideProductPrice } from '../../../../hooks/experiments/useHideProductPrice';
import { t } from '../../../../locales/t';
import { useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';
import { asWritten, size } from '../../../../theme/textStyle';
import {
  type Calories,
  compactPriceAndCalories,
  getPriceCaloriesStrings,
} from '../../../../utils/product/priceAndCalories';
import { SodiumWarningIconNobix } from './sodium';

type TitleProps = { displayName?: string; shouldShowSodiumWarning: boolean };

export function ProductTitleNobix({ displayName, shouldShowSodiumWarning }: TitleProps) {
  const { area } = useAppSelector(select.store.sodiumWarningDataByArea);
  // Dropping the area when no warning is due makes both icon tests below fail at once. New York's
  // small square fits in the row before the name, while Philadelphia's wide banner gets a line of
  // its own under it.
  const warnedArea = shouldShowSodiumWarning ? area : undefined;

  return (
    <View testID="productNameContainer" style={styles.title}>
      <View style={styles.nameRow}>
        {warnedArea === SodiumWarningAreaEnum.NYC ? <SodiumWarningIconNobix /> : null}
        <HeaderOne role="heading" testID="productName" style={styles.name}>
          {displayName}
        </HeaderOne>
      </View>
      {warnedArea === SodiumWarningAreaEnum.Philadelphia ? <SodiumWarningIconNobix /> : null}
    </View>
  );
}

export type SubtitlesNobixProps = {
  price?: number;
  /** A number, or a range for some combos. */
  calories: Calories;
  /** The regular price, which is only shown during happy hour. */
  defaultPrice?: number;
  priceType?: PriceType;
  isStoreSelected?: boolean;
};

const NARROW_WIDTH = 350;

export function SubtitlesNobix({ price, calories, defaultPrice, priceType, isStoreSelected }: SubtitlesNobixProps) {
  const hidesPrice = useHideProductPrice(ComponentToHideProductPrice.Subtitle);
  const isEnlarged = useOptimizelyDecision(OPTIMIZELY_ENHANCE_DISCOUNTED_PRICE_DISPLAY);
  const { width } = useWindowDimensions();

  // Without a chosen store there is no warning, neither in the main line nor on a line of its own.
  const warning = isStoreSelected ? t('menu.productDetails.variousCaloriesWarning') : undefined;
  // The limit is inclusive: a window 350 wide is narrow, 351 is not. A missing or zero price, or
  // missing calories, leaves the line short enough to keep the warning in it.
  const isNarrow = !!price && calories !== undefined && width <= NARROW_WIDTH;
  // The warning takes one of two routes. On a narrow window it is withheld here and drawn as a
  // separate line below; otherwise it goes in with the calories. Change both places together, or
  // it will show twice or not at all.
  const { priceString, caloriesString, caloriesWarnText } = getPriceCaloriesStrings(
    hidesPrice ? undefined : price,
    calories,
    {
      warnText: isNarrow ? undefined : warning,
      emptyCaloriesText: t('menu.productDetails.caloriesIsNotAvailable'),
    },
  );

  // The old price needs happy hour, a price string and a regular price that is not zero. If one of
  // them is missing, the plain line is used.
  return (
    <View aria-live="polite" style={styles.subtitles}>
      {priceType === PriceType.HAPPY_HOUR && priceString && defaultPrice ? (
        <StrikethroughPrice
          testID="productPriceCalories"
          newPrice={priceString}
          oldPrice={roundPriceToString(defaultPrice)}
          calories={caloriesString}
          caloriesWarnText={caloriesWarnText}
          styles={isEnlarged ? ENLARGED : undefined}
        />
      ) : (
        <ParagraphHint color="grey.6" testID="productPriceCalories">
          {compactPriceAndCalories(priceString, caloriesString, caloriesWarnText)}
        </ParagraphHint>
      )}
      {isNarrow && warning ? (
        <ParagraphHint color="grey.6" testID="calories disclaimer separate line">
          {warning}
        </ParagraphHint>
      ) : null}
    </View>
  );
}

/**
 * Kept outside the component so that each render passes the same object.
 */
const ENLARGED = { container: { alignItems: 'flex-end' }, newPrice: size(20, 20) } as const;

const styles = StyleSheet.create({
  title: { gap: 12, marginTop: 20 },
  nameRow: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { ...asWritten, flex: 1, textAlign: 'left' },
  subtitles: { flexShrink: 1, marginTop: 8 },
});

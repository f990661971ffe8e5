/*
 * Draws the bag's title with the total beside it. `BagTotalHeader` reads the experiment's variant
 * once and hands it to `Amount`, so the label and the price follow the same decision. The price
 * comes from `bagTotals`, the selector that also feeds the list of totals, and `look` adds each
 * brand's text styles.
 */
import { roundPriceToString } from '@corvane/core';
import {
  LARGEST_SCALE_OF_NAMES,
  LargestTextScale,
  LayoutHeader,
  ParagraphHint,
  ProductTitle,
  StrikethroughPrice,
  SubtotalSkeletonPlaceholder,
} from '@corvane/ui-kit';
import { useContext } from 'react';
import { StyleSheet, type TextStyle, View } from 'react-native';
import { OPTIMIZELY_STRIKE_THROUGH_PRICE_IN_BAG } from '../../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../../analytics/experiments/useOptimizelyDecision';
import { byBrand, isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { TOTAL_IN_TITLE } from '../../../config/features/bag';
import { ENABLE_PROMO_UI_BRANDS } from '../../../config/features/offers';
import { useTimeDependentSelector } from '../../../hooks/time/useTimeDependentValue';
import { t } from '../../../locales/t';
import { brandedCommonStyle } from '../../../theme/brandedCommonStyle';
import { colors } from '../../../theme/colors/colors';
import { palette } from '../../../theme/colors/palette';
import { font, size, upper } from '../../../theme/textStyle';
import { ArePricesLoading } from '../ArePricesLoading';
import { bagTotals } from './bagTotals';

/**
 * Nobix has a small hint as its label; the other brands use the same component as for the price.
 */
const Label = byBrand({ [BRAND_IDS.Nobix]: ParagraphHint }, ProductTitle);

function Amount({ variant }: { variant: string }) {
  const { subtotal, total } = useTimeDependentSelector(bagTotals);
  const isLoading = useContext(ArePricesLoading);
  // A skeleton stands in for the price, so no total shows that may be about to change.
  if (isLoading) return <SubtotalSkeletonPlaceholder />;
  if (variant === 'variant2') return null;

  // The regular price appears just when something is saved: a subtotal of 20.10 and a total of 14
  // show both, while equal amounts show one price. The dollar sign before the braces is plain JSX
  // text, not part of a template string.
  return (
    <View style={styles.amount}>
      {variant === 'variant1' && total !== subtotal ? (
        <StrikethroughPrice oldPrice={roundPriceToString(subtotal)} styles={{ oldPrice: look.struckValue }} />
      ) : null}
      <ProductTitle testID="price" style={[brandedCommonStyle.bagSubtotalValue, look.value]}>
        ${roundPriceToString(total)}
      </ProductTitle>
    </View>
  );
}

/** An experiment shows the crossed-out regular price ("variant1"), or hides the total ("variant2"). */
export function BagTotalHeader() {
  // Lowercased because the comparisons below use lowercase names. A value other than "variant1" or
  // "variant2" gives the plain header with label and total.
  const variant = useOptimizelyDecision(OPTIMIZELY_STRIKE_THROUGH_PRICE_IN_BAG).toLowerCase();

  // The label disappears together with the price in "variant2", so it never stands there alone.
  // Brands in `ENABLE_PROMO_UI_BRANDS` get no divider.
  return (
    <LayoutHeader
      testID="yourBag"
      showDivider={!isBrandIn(ENABLE_PROMO_UI_BRANDS)}
      customContainerStyle={styles.row}
      rightView={
        <View testID="subTotalContainer" style={styles.right}>
          <LargestTextScale value={LARGEST_SCALE_OF_NAMES}>
            {variant === 'variant2' ? null : (
              <Label testID="subtotal" style={[styles.label, look.label]}>
                {isBrandIn(TOTAL_IN_TITLE) ? t('bag.totalTitle') : t('bag.subtotalTitle')}
              </Label>
            )}
            <Amount variant={variant} />
          </LargestTextScale>
        </View>
      }
    >
      {t('bag.yourBagTitle')}
    </LayoutHeader>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  right: { alignItems: 'flex-end' },
  label: { ...font('paragraph'), ...upper },
  amount: { flexDirection: 'row', alignItems: 'center', gap: 6 },
});

/**
 * Shared by two brands in `look`, and declared first because `look` reads it while the module
 * loads.
 */
const commonLabel = { ...brandedCommonStyle.bagSubtotalTitle, color: palette.common.black };

/**
 * All parts are optional. A missing part is `undefined` and leaves the shared style as it is, like
 * Nobix's label. Brand styles come last in the style arrays and so win over the shared ones.
 * Within an entry, `size` follows `font` for the same reason.
 */
const look = byBrand<{ label?: TextStyle; value?: TextStyle; struckValue?: TextStyle }>(
  {
    [BRAND_IDS.Mervos]: {
      label: commonLabel,
      value: { ...font('header'), lineHeight: 24, color: colors.black },
      struckValue: { ...font('header'), ...size(15, 17), color: palette.common.black },
    },
    [BRAND_IDS.ZAQ]: { label: commonLabel, value: { lineHeight: 36, color: colors.black } },
    [BRAND_IDS.Nobix]: {
      value: size(26, 28),
      struckValue: { ...font('subheader'), ...size(18, 28), color: colors.primary2 },
    },
  },
  {},
);

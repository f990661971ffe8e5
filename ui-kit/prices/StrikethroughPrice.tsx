/*
 * Shows a price line such as "$2.50 $4.99 • 540 Cal • High", with the $4.99 struck through. Each
 * part is a text of its own in a wrapping row, so that it can have its own color and style. From
 * the theme the component reads only base styles, which are combined with the defaults and the
 * caller's `styles`.
 */
import { View, type ViewProps } from 'react-native';
import type { StylesOf } from '../styles/Style';
import { useComponent } from '../theme/themeHooks';
import { defineStyles, useThemedStyles } from '../theme/useThemed';
import { ParagraphHint, ParagraphHintStrong } from '../typography/variants';

export enum EStrikethroughPriceComponents {
  StrikethroughPrice = 'StrikethroughPrice',
}

const defaultStyles = defineStyles({
  container: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  newPrice: { marginRight: 3 },
  oldPrice: { textDecorationLine: 'line-through' },
  caloriesInfo: {},
});

export interface StrikethroughPriceProps extends Omit<ViewProps, 'children'> {
  /** Without a currency sign. The component adds the "$". */
  oldPrice: string | number;
  /** Already formatted, such as "$4.99". */
  newPrice?: string;
  /**
   * Printed as given, so a unit must be included, as in "540 Cal". A value of 0 is left out like
   * an empty one.
   */
  calories?: string | number;
  caloriesWarnText?: string;
  styles?: StylesOf<typeof defaultStyles>;
}

/** A struck-through price, between the optional reduced price and the calories. */
export function StrikethroughPrice(props: StrikethroughPriceProps) {
  // `styles` is taken out so that it doesn't reach the `View` with `rest`.
  const { oldPrice, newPrice, calories, caloriesWarnText, style, styles: ownStyles, ...rest } = props;
  const { baseStyles } = useComponent(EStrikethroughPriceComponents.StrikethroughPrice);
  const styles = useThemedStyles(defaultStyles, baseStyles, ownStyles);
  // Filtering before joining avoids stray bullets: "540 Cal" and "High" give "540 Cal • High", and
  // 0 and "High" give just "High". If both are empty, so is the result, and the last text isn't
  // drawn.
  const caloriesInfo = [calories, caloriesWarnText].filter(Boolean).join(' • ');

  // Screen readers can't be relied on to announce the line through the price, so its label says
  // "was $4.99".
  return (
    <View testID="AutoDiscounts - priceInfo" {...rest} style={[styles.container, style]}>
      <ParagraphHintStrong color="primary.main" testID="AutoDiscounts - newPrice" style={styles.newPrice}>
        {newPrice}
      </ParagraphHintStrong>
      {/* A text of its own, because the line through the old price would continue to the new one. */}
      <ParagraphHint aria-hidden> </ParagraphHint>
      <ParagraphHint
        color="grey.6"
        accessibilityLabel={`was $${oldPrice}`}
        testID="AutoDiscounts - oldPrice"
        style={styles.oldPrice}
      >
        {`$${oldPrice}`}
      </ParagraphHint>
      {caloriesInfo ? (
        <ParagraphHint color="grey.6" testID="AutoDiscounts - caloriesInfo" style={styles.caloriesInfo}>
          {` • ${caloriesInfo}`}
        </ParagraphHint>
      ) : null}
    </View>
  );
}

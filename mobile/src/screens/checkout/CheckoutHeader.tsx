/*
 * Draws a section's title as a row of number, text and optional asterisk. Number and text also go
 * into the test IDs, by which tests read the steps in their order.
 */
import { CardTitle } from '@corvane/ui-kit';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { palette } from '../../theme/colors/palette';

type Props = {
  /** The section's number, such as "2". */
  order: string;
  text: string;
  isRequired?: boolean;
  /**
   * Applied after the row's own style, so it can override the bottom margin of 16.
   */
  style?: StyleProp<ViewStyle>;
};

/** The numbered title of a section, not the header of the screen. */
export function CheckoutHeader({ order, text, isRequired, style }: Props) {
  return (
    <View style={[styles.header, style]}>
      <CardTitle testID={`step - ${order}`} style={styles.orderNumber}>{`${order} `}</CardTitle>
      <CardTitle role="heading" testID={`title - ${text}`} style={styles.headerTextStyle}>
        {text}
      </CardTitle>
      {isRequired ? <CardTitle style={styles.requiredMark}> *</CardTitle> : null}
    </View>
  );
}

/**
 * `flexShrink` lets a long title wrap instead of pushing the asterisk out of the row. The empty
 * objects leave ZAQ and Nobix with the font of `CardTitle`.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'baseline', marginBottom: 16 },
  orderNumber: { marginRight: 3, color: byBrand({ [BRAND_IDS.ZAQ]: palette.secondary.brown }, palette.primary.main) },
  headerTextStyle: {
    flexShrink: 1,
    ...byBrand<TextStyle>({ [BRAND_IDS.ZAQ]: {}, [BRAND_IDS.Nobix]: {} }, { fontFamily: 'MervosSirloin-Regular' }),
  },
  requiredMark: { color: palette.error.main },
});

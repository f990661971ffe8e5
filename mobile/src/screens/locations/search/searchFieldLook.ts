/*
 * Decides how the search field looks for each brand. One export is a function that turns focus and
 * text into icon colors and the visibility of the clear button, and the other is a fixed set of
 * styles for the row, the icon and the input. Both go through `byBrand`, with a general value
 * beside the entries for ZAQ and Nobix.
 */
import { os } from '@corvane/platform';
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { byBrand } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { colors } from '../../../theme/colors/colors';
import { getFont } from '../../../theme/fonts/fontRegistry';
import { theme } from '../../../theme/navigationTheme';

type FieldState = { focused: boolean; hasText: boolean };
type Look = { iconColor: string | undefined; clearColor: string | undefined; showsClear: boolean };

const { accent, black, primary, primary2 } = theme.light.colors;

export const getSearchFieldLook = byBrand<(state: FieldState) => Look>(
  {
    // ZAQ's accent color, a pale grey, is almost invisible on white.
    [BRAND_IDS.ZAQ]: ({ hasText }) => ({ iconColor: black, clearColor: black, showsClear: hasText }),
    // With text but no focus, Nobix gets a `primary` icon and no clear button, while the other
    // looks still show the button.
    [BRAND_IDS.Nobix]: ({ focused, hasText }) => ({
      iconColor: focused || hasText ? primary : primary2,
      clearColor: primary2,
      showsClear: hasText && focused,
    }),
  },
  ({ focused, hasText }) => ({ iconColor: focused ? accent : black, clearColor: black, showsClear: hasText }),
);

const commonTheme = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', borderWidth: 1, backgroundColor: colors.white },
  icon: { paddingVertical: 16, paddingLeft: 19 },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: 44,
    paddingLeft: 10,
    paddingRight: 17,
    fontSize: 16,
    lineHeight: 22,
    color: colors.black,
    // The browser's focus outline would cross the search icon. Without `solid`, browsers can ignore the width of 0.
    outlineStyle: 'solid',
    outlineWidth: 0,
  },
});

type FieldStyles = Record<keyof typeof commonTheme, StyleProp<TextStyle>>;

const mervosTheme: FieldStyles = {
  ...commonTheme,
  input: [commonTheme.input, { fontFamily: 'MervosSmoked-Regular', fontWeight: '400' }],
};

const zaqTheme: FieldStyles = { ...commonTheme, input: [commonTheme.input, { fontFamily: getFont('form') }] };

/**
 * The later entry of a style array wins, so the vertical padding of 0 replaces the common 16, and
 * a line height of 15 or 20 replaces 22. The icon's left padding of 19 stays.
 */
const nobixTheme: FieldStyles = {
  ...commonTheme,
  icon: [commonTheme.icon, { paddingVertical: 0 }],
  input: [
    commonTheme.input,
    { lineHeight: os === 'ios' ? 15 : 20, color: colors.primary2, fontFamily: getFont('form') },
  ],
};

export const searchFieldStyles = byBrand({ [BRAND_IDS.ZAQ]: zaqTheme, [BRAND_IDS.Nobix]: nobixTheme }, mervosTheme);

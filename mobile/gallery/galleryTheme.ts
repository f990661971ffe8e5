/*
 * Builds one theme for the brand that `byBrand` picks, from that brand's palette, its fonts and a
 * set of widget entries. Small factories make the button entries, so buttons of one kind differ
 * only in colour and text size. All of this runs once, when the module loads. In `components`,
 * later keys replace earlier ones whole, without merging, so the inline entries win over the two
 * spread sets.
 */
import { type ButtonThemeEntry, type CheckboxThemeEntry, createTheme, type Palette } from '@corvane/ui-kit';
import { byBrand } from '../src/config/brand';
import { BRAND_IDS } from '../src/config/brandIds';
import { mervosPalette } from '../src/theme/colors/mervos';
import { nobixPalette } from '../src/theme/colors/nobix';
import { zaqPalette } from '../src/theme/colors/zaq';
import { commerceEntries } from './commerceEntries';
import { layoutEntries } from './layoutEntries';

/**
 * Mervos has no key in the map, so it gets the second argument, the fallback. The same holds for
 * the other `byBrand` calls here.
 */
const palette = byBrand<Palette>({ [BRAND_IDS.ZAQ]: zaqPalette, [BRAND_IDS.Nobix]: nobixPalette }, mervosPalette);
/**
 * The colour of text and icons on a `primary.main` background. It must change together with the
 * palette, or labels may become hard to read.
 */
const onPrimary = byBrand({ [BRAND_IDS.ZAQ]: 'common.black' }, 'common.white');

/**
 * `heaviest` sets both `extraBold` and `black`, while `semiBold` and `bold` stay at 700. For
 * example, Barlow gets 400, 500, 700, 700, 800 and 800. Without `as const`, the fixed weights
 * would widen to `string`, which is no valid font weight type.
 */
const fontRole = (fontFamily: string, heaviest: '700' | '800' | '900', medium: '400' | '500') =>
  ({
    main: { fontFamily, fontWeight: '400' },
    medium: { fontFamily, fontWeight: medium },
    semiBold: { fontFamily, fontWeight: '700' },
    bold: { fontFamily, fontWeight: '700' },
    extraBold: { fontFamily, fontWeight: heaviest },
    black: { fontFamily, fontWeight: heaviest },
  }) as const;

const smoked = fontRole('MervosSmoked', '700', '400');
const barlow = fontRole('Barlow', '800', '500');
const trayla = fontRole('TraylaSans2024', '800', '500');
/**
 * The keys here are the first half of font paths: `primary.bold` means the `bold` entry of
 * `primary`. Each brand needs the same three roles, because the entries below don't know the
 * brand.
 */
const typography = byBrand(
  {
    [BRAND_IDS.ZAQ]: { primary: fontRole('BarlowSemiCondensed', '900', '400'), secondary: barlow, text: barlow },
    [BRAND_IDS.Nobix]: { primary: trayla, secondary: trayla, text: trayla },
  },
  { primary: smoked, secondary: fontRole('MervosSirloin', '900', '400'), text: smoked },
);

/**
 * When disabled, only the background changes, and the text keeps its colour. The font size doesn't
 * affect the height, so small and large variants are 50 high too.
 */
const filled = (backgroundColor: string, color: string, fontSize = 16): ButtonThemeEntry => ({
  containerStyle: { height: 50, paddingHorizontal: 12, backgroundColor },
  containerDisabledStyle: { backgroundColor: 'grey.4' },
  textStyle: { font: 'primary.bold', fontSize, color },
});

/**
 * React Native counts the border as part of the height, so 4 above and 4 below leave 42 of the 50
 * for the content. Disabling greys both the border and the text.
 */
const outlined = (borderColor: string, fontSize = 16): ButtonThemeEntry => ({
  containerStyle: { height: 50, paddingHorizontal: 12, backgroundColor: 'common.white', borderWidth: 4, borderColor },
  containerDisabledStyle: { borderColor: 'grey.4' },
  textStyle: { font: 'primary.bold', fontSize },
  textDisabledStyle: { color: 'grey.4' },
});

const link = (fontSize: number): ButtonThemeEntry => ({
  textStyle: { font: 'primary.bold', fontSize, textDecorationLine: 'underline' },
  textDisabledStyle: { color: 'grey.4' },
});

/**
 * Three entries share this object, so a change affects them all. The inner `baseProps` is itself a
 * prop that the widget receives.
 */
const checkbox: CheckboxThemeEntry = {
  baseStyles: {
    container: { alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
    active: { backgroundColor: 'primary.main', borderColor: 'primary.main' },
    inactive: { backgroundColor: 'common.white', borderColor: 'grey.6' },
    disabled: { opacity: 0.4 },
  },
  baseProps: { baseProps: { iconRatio: 0.66, iconColor: 'common.white', iconActiveColor: onPrimary } },
};

/** The brand's palette with just enough entries to see the kit by. */
export const galleryTheme = createTheme({
  palette,
  defaultOpacity: 0.8,
  typography,
  components: {
    ...layoutEntries,
    ...commerceEntries,
    Text: { baseProps: { defaultTextColor: 'common.black' } },
    Primary: filled('primary.main', onPrimary),
    PrimaryBlack: filled('common.black', 'common.white'),
    PrimarySmall: filled('primary.main', onPrimary, 12),
    Large: filled('primary.main', onPrimary, 22),
    FilledButton: filled('primary.main', onPrimary),
    Secondary: outlined('primary.main'),
    SecondaryBlack: outlined('common.black'),
    SecondarySmall: outlined('primary.main', 12),
    OutlinedButton: outlined('primary.main'),
    PrimaryLink: link(16),
    SecondaryLink: link(11),
    UtilityLink: link(14),
    LocationTitleLink: link(20),
    HintLink: link(12),
    UnderlinedButton: link(11),
    BaseLegacy: { containerStyle: { minHeight: 44 }, textStyle: { font: 'primary.bold', fontSize: 16 } },
    ToTop: { containerStyle: { width: 50, height: 50, borderRadius: 25, backgroundColor: 'common.black' } },
    PriceButton: {
      baseStyles: {
        btnStyle: { flexDirection: 'row-reverse' },
        priceStyle: { marginRight: 4, color: onPrimary },
        totalDiscountPriceContainer: { flexDirection: 'row' },
      },
      baseProps: {
        freePriceLabel: 'Free',
        // Numbers get two decimals, so 4.5 becomes `$4.50` and 0 becomes `$0.00`. Anything else,
        // such as a ready-made string, passes through unchanged.
        createPriceCaloriesString: (price: unknown) => (typeof price === 'number' ? `$${price.toFixed(2)}` : price),
      },
    },
    Checkbox: checkbox,
    CheckboxLarge: checkbox,
    FilledCheckbox: checkbox,
    SpinnerLoader: {
      baseStyles: { content: { flex: 1, alignSelf: 'stretch' }, spinner: { width: '100%', height: '100%' } },
    },
    Dropdown: { baseProps: { title: 'Select a value' } },
    PickupDate: { baseProps: { todayLabel: 'Today' } },
  },
});

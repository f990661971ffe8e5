/*
 * Chooses the brand's look of the order bar once, when the module loads. `OrderButton` places
 * these styles after its own, so they win over its basic layout, but its extra styles for a
 * restaurant's page come later still.
 */
import type { TextStyle, ViewStyle } from 'react-native';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { MEDIUM_BUTTON_HEIGHT, TAB_BAR_PADDING_BOTTOM } from '../../config/constants/layout';
import { size, upper } from '../../theme/textStyle';

/** `pairedLabel` makes the labels smaller, so that two buttons fit. */
type Look = { bar: ViewStyle; button: ViewStyle; label?: TextStyle; pairedLabel?: TextStyle };

/**
 * The absolute position takes Mervos's bar out of the layout and pins it to the parent's bottom
 * edge at full width. Brands without an entry get the plain row and a button of medium height.
 */
export const orderButtonStyles = byBrand<Look>(
  {
    [BRAND_IDS.Mervos]: {
      bar: {
        position: 'absolute',
        left: 0,
        right: 0,
        bottom: 0,
        paddingTop: 30,
        paddingHorizontal: 16,
        paddingBottom: TAB_BAR_PADDING_BOTTOM,
      },
      button: { height: 60 },
      label: { fontFamily: 'MervosSmoked-Bold', fontWeight: '700', ...size(16, 26), ...upper },
    },
    [BRAND_IDS.ZAQ]: {
      bar: { paddingHorizontal: 16, paddingBottom: 10 },
      button: { height: MEDIUM_BUTTON_HEIGHT },
      label: { fontFamily: 'BarlowSemiCondensed', fontWeight: '800', ...size(18, 26), ...upper },
    },
    [BRAND_IDS.Nobix]: {
      bar: { paddingTop: 30, paddingHorizontal: 16, paddingBottom: 10 },
      button: { height: MEDIUM_BUTTON_HEIGHT, borderRadius: 24, gap: 6 },
      pairedLabel: { fontSize: 16 },
    },
  },
  { bar: {}, button: { height: MEDIUM_BUTTON_HEIGHT } },
);

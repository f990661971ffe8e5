import { StyleSheet, type TextStyle } from 'react-native';
import { byBrand, isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { capitalized, centred, font, underlined } from '../../theme/textStyle';

const isNobix = isBrandIn(BRAND_IDS.Nobix);

/** For the map in checkout, which shows the restaurant or the delivery address. */
export const mapStyles = StyleSheet.create({
  container: { height: isNobix ? 260 : 250 },
  map: { flex: 1 },
  focusedPin: isNobix ? { width: 76, height: 100 } : { width: 85, height: 114 },
});

/** For the card over the map in checkout. */
export const locationStyle = StyleSheet.create({
  cardContainer: { marginTop: 20, paddingHorizontal: isNobix ? 20 : 16 },
  // Moves the card up over the map's lower part, so that customers scroll less and still see the pin.
  overMap: { marginTop: -115 },
});

/** Overrides the default styles of the ui-kit's `StoreLocationCard`. */
export const overrideStyles = byBrand<Record<string, TextStyle>>(
  {
    [BRAND_IDS.Mervos]: {
      storeName: { marginTop: 10, lineHeight: 22, fontFamily: 'MervosSirloin-Regular' },
      storeAddress: centred,
      addressLinkText: centred,
      text: { lineHeight: 13 },
    },
    [BRAND_IDS.ZAQ]: { storeAddress: centred },
    [BRAND_IDS.Nobix]: {
      storeAddress: { ...font('subheader'), ...centred, ...capitalized },
      storeName: { ...capitalized, ...underlined },
      addressLinkText: centred,
      locationTitle: font('subheaderItalic'),
      cancelOrderLocationTitle: font('subheaderItalic'),
      defaultCard: { paddingHorizontal: 12 },
    },
  },
  {},
);

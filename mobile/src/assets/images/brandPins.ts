/*
 * Chooses the map pins of the current brand once, when the module loads, and exports them under
 * names that are the same for every brand. PNG pins exist for each brand, drawn ones only where a
 * brand has an entry.
 */
import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';
import { byBrand } from '../../config/brand';
import { BRAND_IDS, type BrandId } from '../../config/brandIds';
import { NobixStorePin } from './drawings/NobixStorePin';
import nobixCheckout from './MapPins/checkout_pin_Nobix.png';
import nobixFavorite from './MapPins/favorite_pin_Nobix.png';
import zaqFavorite from './MapPins/favorite_pin_ZAQ.png';
import mervosFocused from './MapPins/store_focused_pin_Mervos.png';
import nobixFocused from './MapPins/store_focused_pin_Nobix.png';
import zaqFocused from './MapPins/store_focused_pin_ZAQ.png';
import mervosPin from './MapPins/store_pin_Mervos.png';
import nobixPin from './MapPins/store_pin_Nobix.png';
import zaqPin from './MapPins/store_pin_ZAQ.png';

/**
 * ZAQ and Mervos show their focused pin at the checkout, and Mervos borrows ZAQ's favorite pin.
 */
export const {
  pin: StorePin,
  focused: StoreFocusedPin,
  checkout: StoreCheckoutPin,
  favorite: FavoritePin,
} = byBrand(
  {
    [BRAND_IDS.ZAQ]: { pin: zaqPin, focused: zaqFocused, checkout: zaqFocused, favorite: zaqFavorite },
    [BRAND_IDS.Nobix]: { pin: nobixPin, focused: nobixFocused, checkout: nobixCheckout, favorite: nobixFavorite },
  },
  { pin: mervosPin, focused: mervosFocused, checkout: mervosFocused, favorite: zaqFavorite },
);

type SvgPins = { pin?: ComponentType<SvgProps>; focused?: ComponentType<SvgProps> };

/** The map shows PNG files for all other pins. */
export const brandedSvgPins: Partial<Record<BrandId, SvgPins>> = { [BRAND_IDS.Nobix]: { pin: NobixStorePin } };

/**
 * The empty object keeps the destructuring from failing for brands without drawn pins. Both
 * exports can be undefined, and `StoreFocusedPinSVG` is so even for Nobix.
 */
export const { pin: StorePinSVG, focused: StoreFocusedPinSVG } = byBrand(brandedSvgPins, {});

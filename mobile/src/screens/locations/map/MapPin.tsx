import { HeaderThree } from '@corvane/ui-kit';
import { Image, StyleSheet, View } from 'react-native';
import {
  FavoritePin,
  StoreFocusedPin,
  StoreFocusedPinSVG,
  StorePin,
  StorePinSVG,
} from '../../../assets/images/brandPins';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';

const isNumbered = isBrandIn(BRAND_IDS.Nobix);

export function MapPin({ isFocused, number }: { isFocused: boolean; number: number }) {
  const Drawing = isFocused ? StoreFocusedPinSVG : StorePinSVG;
  const pinSize = isFocused ? styles.focused : styles.normal;

  return (
    <View testID="mapPin" style={pinSize}>
      {/* Leaflet gives an SVG a `z-index`. Without this `View`, the pin would cover the number in browsers. */}
      <View>{Drawing ? <Drawing /> : <Image source={isFocused ? StoreFocusedPin : StorePin} style={pinSize} />}</View>
      {isNumbered && !isFocused ? (
        <HeaderThree color="common.white" allowFontScaling={false} style={styles.number}>
          {number}
        </HeaderThree>
      ) : null}
    </View>
  );
}

export const DeliveryPin = () => <Image source={FavoritePin} resizeMode="contain" style={styles.focused} />;

const styles = StyleSheet.create({
  normal: isNumbered ? { width: 34, height: 42 } : { width: 24, height: 32 },
  focused: { width: isNumbered ? 59 : 57, height: 76 },
  number: { position: 'absolute', top: 6, left: 0, right: 0, fontSize: 17, lineHeight: 22, textAlign: 'center' },
});

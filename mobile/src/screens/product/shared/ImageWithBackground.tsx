import { isEmptyRecord } from '@corvane/core';
import { Image, type ImageProps } from '@corvane/ui-kit';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export type ImageWithBackgroundProps = ImageProps & {
  /** The position and color of a shape behind the picture. */
  backgroundStyle?: StyleProp<ViewStyle>;
};

export function ImageWithBackground({ backgroundStyle, ...image }: ImageWithBackgroundProps) {
  return (
    <View style={styles.container}>
      {!isEmptyRecord(StyleSheet.flatten(backgroundStyle)) && <View testID="imageBackground" style={backgroundStyle} />}
      <Image {...image} />
    </View>
  );
}

const styles = StyleSheet.create({ container: { alignItems: 'center' } });

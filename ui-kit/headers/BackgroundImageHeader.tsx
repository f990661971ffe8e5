import { type ImageSourcePropType, View, type ViewProps } from 'react-native';
import { Image } from '../elements/Image';
import type { AnyStyle, StylesOf } from '../styles/Style';
import { useComponent } from '../theme/themeHooks';
import { defineStyles, useThemedStyles } from '../theme/useThemed';

export enum EBackgroundImageHeaderComponents {
  BackgroundImageHeader = 'BackgroundImageHeader',
}

const defaultStyles = defineStyles({
  container: { flex: 1 },
  backgroundContainer: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  backgroundImage: { width: '100%', height: '100%' },
});

export interface BackgroundImageHeaderProps extends ViewProps {
  imageUri?: string;
  imageSource?: ImageSourcePropType;
  imageStyle?: AnyStyle;
  styles?: StylesOf<typeof defaultStyles>;
}

/** Despite its name, not only for headers. */
export function BackgroundImageHeader(props: BackgroundImageHeaderProps) {
  const { imageUri, imageSource, imageStyle, children, styles: ownStyles, style, ...rest } = props;
  const { baseStyles } = useComponent(EBackgroundImageHeaderComponents.BackgroundImageHeader);
  const styles = useThemedStyles(defaultStyles, baseStyles, ownStyles);

  return (
    <View {...rest} style={[styles.container, style]}>
      <View style={styles.backgroundContainer}>
        <Image uri={imageUri} source={imageSource} resizeMode="cover" style={[styles.backgroundImage, imageStyle]} />
      </View>
      {children}
    </View>
  );
}

import type { ReactNode } from 'react';
import { type ImageSourcePropType, type TextStyle, View, type ViewProps } from 'react-native';
import type { AccessibilityPropsWithTestID } from '../accessibility/accessibilityProps';
import { Image } from '../elements/Image';
import { LARGEST_SCALE_OF_NAMES } from '../elements/Text';
import { composeStyles } from '../styles/composeStyles';
import { definedOnly } from '../styles/definedOnly';
import type { AnyStyle, StylesOf } from '../styles/Style';
import type { ColorToken } from '../theme/ThemeObject';
import { useColor, useComponent } from '../theme/themeHooks';
import { defineStyles, useThemedStyles } from '../theme/useThemed';
import { ProductTitle } from '../typography/variants';

export enum EProductCardComponents {
  ProductCard = 'ProductCard',
}

const defaultStyles = defineStyles({
  row: { flex: 1, flexDirection: 'row' },
  image: { width: 93, height: 93, marginLeft: 10, marginVertical: 10, resizeMode: 'center' },
  componentsContainer: { flex: 1, paddingBottom: 10 },
  titleContainer: { flex: 1, paddingHorizontal: 16, marginTop: 10 },
  title: {},
  footer: { paddingHorizontal: 16 },
});

export interface ProductCardProps extends ViewProps {
  displayName?: string;
  image?: string | null;
  source?: ImageSourcePropType;
  textTransform?: TextStyle['textTransform'];
  titleColor?: ColorToken;
  imageStyle?: AnyStyle;
  containerStyle?: AnyStyle;
  contentContainerStyle?: AnyStyle;
  /** The column beside the picture. */
  infoContainer?: AnyStyle;
  accessibleContainerProps?: AccessibilityPropsWithTestID;
  accessibleImageProps?: AccessibilityPropsWithTestID;
  accessibleTextProps?: AccessibilityPropsWithTestID;
  footer?: ReactNode;
  styles?: StylesOf<typeof defaultStyles>;
}

const capitalizeWords = (text: string) => text.replace(/(^|\s)\w/g, (start) => start.toUpperCase());

/** A product or a deal. */
export function ProductCard({
  displayName = '',
  image,
  source,
  textTransform = 'none',
  titleColor,
  imageStyle,
  containerStyle,
  contentContainerStyle,
  infoContainer,
  accessibleContainerProps,
  accessibleImageProps,
  accessibleTextProps,
  children,
  footer,
  styles: ownStyles,
  style,
  ...rest
}: ProductCardProps) {
  const { baseStyles } = useComponent(EProductCardComponents.ProductCard);
  const singleStyles = {
    row: containerStyle,
    titleContainer: contentContainerStyle,
    componentsContainer: infoContainer,
    image: imageStyle,
  };
  const styles = useThemedStyles(defaultStyles, baseStyles, composeStyles(singleStyles, ownStyles));
  const titleColorValue = useColor(titleColor, true);

  return (
    <View {...accessibleContainerProps} {...rest} style={[styles.row, style]}>
      <Image
        fadesIn
        uri={image}
        source={source}
        testID={`offerImage - ${displayName}`}
        {...accessibleImageProps}
        style={styles.image}
      />
      <View style={styles.componentsContainer}>
        <View testID={`${displayName}-container`} style={styles.titleContainer}>
          <ProductTitle
            transform={textTransform}
            textAlign="left"
            // A deal's condition can be at the end of its name.
            numberOfLines={0}
            maxFontSizeMultiplier={LARGEST_SCALE_OF_NAMES}
            testID={`offerName - ${capitalizeWords(displayName)}`}
            {...accessibleTextProps}
            style={[styles.title, definedOnly({ color: titleColorValue })]}
          >
            {displayName}
          </ProductTitle>
          {children}
        </View>
        {footer ? <View style={styles.footer}>{footer}</View> : null}
      </View>
    </View>
  );
}

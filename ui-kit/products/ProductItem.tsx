import type { ReactNode } from 'react';
import { type ImageSourcePropType, View, type ViewProps } from 'react-native';
import { getPressAreaProps } from '../accessibility/getPressAreaProps';
import { Image } from '../elements/Image';
import { LARGEST_SCALE_OF_NAMES } from '../elements/Text';
import { Touchable } from '../elements/Touchable';
import { Icon } from '../icon/Icon';
import { composeStyles } from '../styles/composeStyles';
import type { AnyStyle, FlatStyles, StyleMap } from '../styles/Style';
import type { ComponentThemeEntry } from '../theme/ThemeObject';
import { useComponent, useTransformConfigStyle } from '../theme/themeHooks';
import { ParagraphHint, ProductTitle } from '../typography/variants';

export enum EProductItemComponents {
  ProductItem = 'ProductItem',
}

const PRODUCT_ITEM_DEFAULT_ICON_SIZE = 11;

type Slot =
  | 'wrapper'
  | 'container'
  | 'image'
  | 'info'
  | 'smallTitle'
  | 'cardSubheader'
  | 'subtitleContainer'
  | 'icon'
  | 'subtitle'
  | 'footer';

export interface ProductItemProps extends Omit<ViewProps, 'children'> {
  onPress?: () => void;
  image?: string | null;
  fallbackImage?: ImageSourcePropType;
  displayName?: string;
  /** Such as price and calories. A string gets the tile's text style, and an element keeps its own. */
  description?: ReactNode;
  /** Shows a padlock, for example if the customer has too few points for a reward. */
  showLockedTitle?: boolean;
  iconSize?: number;
  upperContent?: ReactNode;
  subtitleContent?: ReactNode;
  footerContent?: ReactNode;
  showFooter?: boolean;
  /** Ignores presses on the tile, but not on buttons in `footerContent`. To also dim the tile, set `cardStyle`. */
  disabled?: boolean;
  cardStyle?: AnyStyle;
  contentStyle?: AnyStyle;
  footerStyle?: AnyStyle;
  /** Each of these replaces the theme's style with the same name. `styles` only changes some properties. */
  productStyles?: StyleMap<Slot>;
  styles?: StyleMap<Slot>;
}

/** The tile of a product or a reward. */
export function ProductItem(ownProps: ProductItemProps) {
  const entry = useComponent<ComponentThemeEntry<ProductItemProps>>(EProductItemComponents.ProductItem);
  const {
    onPress,
    image,
    fallbackImage,
    displayName = '',
    description,
    showLockedTitle,
    iconSize = PRODUCT_ITEM_DEFAULT_ICON_SIZE,
    upperContent,
    subtitleContent,
    footerContent,
    showFooter = true,
    disabled,
    cardStyle,
    contentStyle,
    footerStyle,
    productStyles,
    styles: ownStyles,
    style,
    ...rest
  } = { ...entry.baseProps, ...ownProps };
  const styles = composeStyles(
    { ...useTransformConfigStyle(entry.baseStyles), ...productStyles },
    { wrapper: cardStyle, container: contentStyle, footer: footerStyle },
    ownStyles,
  );
  // `upperContent` can contain buttons, which screen readers couldn't reach inside another button.
  const infoButton = upperContent
    ? ({ accessible: true, role: 'button', 'aria-disabled': disabled } as const)
    : undefined;

  return (
    <View {...rest} style={[styles.wrapper, style]}>
      <Touchable
        {...getPressAreaProps(displayName, { hasOwnControl: Boolean(infoButton) })}
        testID={`productContainer - ${displayName}`}
        disabled={disabled}
        // Presses on the tile's text also reach this `Touchable`.
        onPress={() => onPress?.()}
        style={styles.container}
      >
        {upperContent}
        <Image fadesIn uri={image} source={fallbackImage} style={styles.image} />
        <View {...infoButton} style={styles.info}>
          <ProductTitle
            maxFontSizeMultiplier={LARGEST_SCALE_OF_NAMES}
            testID={`productName - ${displayName}`}
            style={styles.smallTitle}
          >
            {displayName}
          </ProductTitle>
          {subtitleContent}
          {showLockedTitle ? (
            <LockedLine description={description} iconSize={iconSize} styles={styles} />
          ) : (
            <PriceLine description={description} styles={styles} />
          )}
        </View>
      </Touchable>
      {showFooter && (
        <View testID={`productButtonContainer - ${displayName}`} style={styles.footer}>
          {footerContent}
        </View>
      )}
    </View>
  );
}

interface LineProps {
  description: ReactNode;
  styles: FlatStyles<Slot>;
}

function PriceLine({ description, styles }: LineProps) {
  if (!description) return null;
  if (typeof description !== 'string') return description;
  return (
    <ParagraphHint textAlign="center" testID={`productPriceCalories - ${description}`} style={styles.cardSubheader}>
      {description}
    </ParagraphHint>
  );
}

function LockedLine({ description, iconSize, styles }: LineProps & { iconSize: number }) {
  return (
    <View style={styles.subtitleContainer}>
      <Icon name="lock" size={iconSize} role="img" accessibilityLabel="Locked" testID="lockIcon" style={styles.icon} />
      {description && typeof description === 'string' ? (
        <ParagraphHint numberOfLines={2} style={styles.subtitle}>
          {description}
        </ParagraphHint>
      ) : (
        description || null
      )}
    </View>
  );
}

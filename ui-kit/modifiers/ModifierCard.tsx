import type { ReactNode } from 'react';
import { View } from 'react-native';
import { getPressAreaProps } from '../accessibility/getPressAreaProps';
import { Image } from '../elements/Image';
import { LARGEST_SCALE_IN_SMALL_SPACES } from '../elements/Text';
import { Touchable, type TouchableProps } from '../elements/Touchable';
import { Checkbox } from '../selection/Checkbox';
import type { StylesOf } from '../styles/Style';
import type { ColorToken } from '../theme/ThemeObject';
import { defineStyles, useThemed } from '../theme/useThemed';
import { ParagraphHint, ProductTitleSmall } from '../typography/variants';

export enum EModifierCardComponents {
  ModifierCard = 'ModifierCard',
}

const DEFAULT_MODIFIER_CARD_SUBTITLE_COLOR = 'grey.6';

const defaultStyles = defineStyles({
  wrapper: {},
  container: {},
  disabledContainer: {},
  checkboxContainer: {},
  imageContainer: {},
  image: {},
  content: {},
  title: {},
  footer: {},
});

export interface ModifierCardProps extends Omit<TouchableProps, 'children' | 'onPress'> {
  title?: string;
  subtitle?: string;
  subtitleColor?: ColorToken;
  imageUri?: string | null;
  isSelected?: boolean;
  showCheckbox?: boolean;
  /** The check box' key in the theme. */
  checkboxVariant?: string;
  onPress?: () => void;
  /** Replaces title and subtitle. */
  content?: ReactNode;
  footer?: ReactNode;
  styles?: StylesOf<typeof defaultStyles>;
}

/** A tile for a choice, such as an ingredient. */
export function ModifierCard(ownProps: ModifierCardProps) {
  const [props, styles] = useThemed(EModifierCardComponents.ModifierCard, ownProps, defaultStyles);
  const {
    title = '',
    subtitle,
    subtitleColor = DEFAULT_MODIFIER_CARD_SUBTITLE_COLOR,
    imageUri,
    isSelected = false,
    showCheckbox = true,
    checkboxVariant,
    onPress,
    content,
    footer,
    style,
    ...rest
  } = props;
  const handlePress = () => onPress?.();

  return (
    <Touchable
      {...getPressAreaProps(title, { hasOwnControl: showCheckbox, hasOtherControls: Boolean(footer) })}
      activeOpacity={1}
      testID={`container - ${title}`}
      {...rest}
      onPress={handlePress}
      style={[styles.wrapper, style]}
    >
      <View style={[styles.container, rest.disabled && styles.disabledContainer]}>
        {showCheckbox && (
          <View testID={`modifierCheckbox - ${title}:${isSelected}`} style={styles.checkboxContainer}>
            <Checkbox
              variant={checkboxVariant}
              itemName={title}
              isActive={isSelected}
              disabled={rest.disabled}
              onPress={handlePress}
            />
          </View>
        )}
        <View testID={`image - ${title}`} style={styles.imageContainer}>
          <Image fadesIn uri={imageUri} style={styles.image} />
        </View>
        <View style={styles.content}>
          {content || (
            <>
              {title ? (
                <ProductTitleSmall
                  textAlign="center"
                  numberOfLines={2}
                  maxFontSizeMultiplier={LARGEST_SCALE_IN_SMALL_SPACES}
                  testID={`title - ${title}`}
                  style={styles.title}
                >
                  {title}
                </ProductTitleSmall>
              ) : null}
              {subtitle ? (
                <ParagraphHint
                  textAlign="center"
                  maxFontSizeMultiplier={LARGEST_SCALE_IN_SMALL_SPACES}
                  color={subtitleColor}
                  testID={`priceCalories - ${subtitle}`}
                >
                  {subtitle}
                </ParagraphHint>
              ) : null}
            </>
          )}
        </View>
        <View style={styles.footer}>{footer}</View>
      </View>
    </Touchable>
  );
}

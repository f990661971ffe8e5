import { isBrowser } from '@corvane/platform';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Image } from '../elements/Image';
import { Touchable } from '../elements/Touchable';
import { RadioButton } from '../selection/RadioButton';
import type { StylesOf } from '../styles/Style';
import { useComponent } from '../theme/themeHooks';
import { defineStyles, useThemedStyles } from '../theme/useThemed';
import { ParagraphHint, ProductTitle } from '../typography/variants';

export enum EOptionItemComponents {
  OptionItem = 'OptionItem',
}

const defaultStyles = defineStyles({
  container: {},
  optionItem: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 10,
    paddingVertical: 15,
    marginBottom: 10,
    borderWidth: 1,
    borderColor: 'grey.4',
    borderRadius: 5,
  },
  active: {},
  icon: { width: 44, height: 44, marginRight: 15 },
  descriptionContainer: { width: '70%', flexGrow: 1, flexShrink: 1 },
  title: { marginBottom: 5, font: 'primary.bold' },
  description: { color: 'grey.6' },
  radioBtn: { marginLeft: 15 },
});

const UNAVAILABLE = { opacity: 0.5 };

export interface OptionItemProps {
  option: {
    title?: string;
    description?: string;
    image?: { url?: string };
    /** If false, the option is dimmed and can't be pressed. */
    featureFlag?: boolean | null;
  };
  handleSelect?: () => void;
  isActive?: boolean;
  showRadioButton?: boolean;
  /** Ignores presses. To also dim the option, set `option.featureFlag` to false. */
  disabled?: boolean;
  descriptionLines?: number;
  /** Below the description. */
  children?: ReactNode;
  styles?: StylesOf<typeof defaultStyles>;
}

/** One option in a list, such as a pickup option or a time. */
export function OptionItem(props: OptionItemProps) {
  const {
    option,
    handleSelect,
    isActive = false,
    showRadioButton = true,
    disabled,
    descriptionLines = 2,
    children,
  } = props;
  const { title = '', description, image, featureFlag } = option;
  const isAvailable = featureFlag !== false;
  const { baseStyles } = useComponent(EOptionItemComponents.OptionItem);
  const styles = useThemedStyles(defaultStyles, baseStyles, props.styles);
  // On phones, a row with `children` isn't one accessible element, so that links in them can be reached.
  const isOneElement = isBrowser || !children;

  return (
    <Touchable
      role="radio"
      aria-checked={isActive}
      accessible={isOneElement}
      activeOpacity={1}
      testID={`option-${title}-container`}
      disabled={disabled || !isAvailable}
      onPress={() => handleSelect?.()}
      style={styles.container}
    >
      <View style={[styles.optionItem, isActive && styles.active, !isAvailable && UNAVAILABLE]}>
        {image && <Image uri={image.url} testID={`Icon-${title}`} style={styles.icon} />}
        <View style={styles.descriptionContainer}>
          {title ? (
            <ProductTitle textAlign="left" testID={`title-${title}`} style={styles.title}>
              {title}
            </ProductTitle>
          ) : null}
          <ParagraphHint
            textAlign="left"
            numberOfLines={descriptionLines}
            testID={`description-${title}`}
            style={styles.description}
          >
            {description}
          </ParagraphHint>
          {children}
        </View>
        {showRadioButton && (
          <RadioButton
            accessible={!isOneElement}
            aria-hidden={isOneElement}
            isActive={isActive}
            itemName={title}
            size={20}
            iconRatio={0.44}
            styles={{ container: styles.radioBtn }}
          />
        )}
      </View>
    </Touchable>
  );
}

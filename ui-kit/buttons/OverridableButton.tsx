/*
 * Renders a touchable with optional text and children, and is where the styles of a button come
 * together. They are laid in order: built-in defaults, the theme's styles for `variant`, the
 * `styles` map, then `style` or `textStyle`. Within the theme and the map, the disabled styles
 * follow the normal ones, so they win only over their own and earlier layers. The finished
 * container style passes through `growing` last, when its height is settled.
 */
import type { ComponentType, ReactNode } from 'react';
import { StyleSheet } from 'react-native';
import { useTextWithCardName } from '../accessibility/CardNameContext';
import { LARGEST_SCALE_IN_SMALL_SPACES, LargestTextScale, Text } from '../elements/Text';
import { Touchable, type TouchableProps } from '../elements/Touchable';
import { useThrottle } from '../hooks/useThrottle';
import type { AnyStyle, StyleMap } from '../styles/Style';
import { useTransformConfigStyle } from '../theme/themeHooks';
import { defineStyles } from '../theme/useThemed';
import { type ButtonSlot, type ButtonVariant, useTransformedButtonProps } from './useTransformedButtonProps';

const defaultStyles = defineStyles({
  container: { alignItems: 'center', justifyContent: 'center' },
  text: { textAlign: 'center', flexShrink: 1 },
  withShadow: { shadow: 'basicShadow' },
  withoutShadow: { shadow: 'disableShadow' },
});

/** A fixed `height` would cut off a label with two lines. */
function growing(style: AnyStyle) {
  // Flattened first, because the height can come from any layer and only the last one counts.
  const { height, ...rest } = StyleSheet.flatten(style);
  // `minHeight` stands before the rest, so an explicit one wins: a height of 44 with a `minHeight`
  // of 60 gives 60. Heights that aren't numbers, such as "50%", stay as they are.
  return typeof height === 'number' ? { minHeight: height, ...rest } : { height, ...rest };
}

export interface ButtonProps extends Omit<TouchableProps, 'children'> {
  text?: string;
  textStyle?: AnyStyle;
  styles?: StyleMap<ButtonSlot>;
  /**
   * Has the same effect as `disabled`; either one is enough.
   */
  isDisabled?: boolean;
  numberOfLines?: number;
  throttleMS?: number;
  /** By default, the variant decides. */
  hasShadow?: boolean;
  /** Shown after the text. */
  children?: ReactNode;
}

/** For a theme or a caller that chooses the button. */
export type ButtonComponent = ComponentType<ButtonProps>;

/** The base of `PrimaryButton` and the others. `variant` is its key in the theme. */
export function OverridableButton(props: ButtonProps & { variant: ButtonVariant }) {
  const {
    variant,
    text,
    style,
    textStyle,
    styles,
    isDisabled,
    disabled,
    numberOfLines,
    throttleMS = 0,
    hasShadow,
    onPress,
    children,
    ...rest
  } = props;
  const defaults = useTransformConfigStyle(defaultStyles);
  const themed = useTransformedButtonProps(variant);
  const handlePress = useThrottle(onPress, throttleMS);
  // Where a card names its subject, "View Deal" becomes "View Deal, Free Fries".
  const nameWithSubject = useTextWithCardName(text);
  // One flag drives both the touchable and the disabled styles, so look and behaviour agree.
  const isOff = Boolean(isDisabled || disabled);

  // The computed label comes before `rest`, so a caller's own `accessibilityLabel` replaces it.
  // `disabled` and `onPress` come after, so the combined flag and the throttled handler stay in
  // force.
  return (
    <Touchable
      {...(nameWithSubject && { accessibilityLabel: nameWithSubject })}
      {...rest}
      disabled={isOff}
      onPress={handlePress}
      style={growing([
        defaults.container,
        themed.container,
        isOff && themed.containerDisabled,
        hasShadow !== undefined && (hasShadow ? defaults.withShadow : defaults.withoutShadow),
        styles?.container,
        isOff && styles?.containerDisabled,
        style,
      ])}
    >
      <LargestTextScale value={LARGEST_SCALE_IN_SMALL_SPACES}>
        {text ? (
          <Text
            numberOfLines={numberOfLines}
            style={[
              defaults.text,
              themed.text,
              isOff && themed.textDisabled,
              styles?.text,
              isOff && styles?.textDisabled,
              textStyle,
            ]}
          >
            {text}
          </Text>
        ) : null}
        {children}
      </LargestTextScale>
    </Touchable>
  );
}

/*
 * Renders a `BaseButton` in the look of the theme's `ToTop` entry. That entry's styles travel in
 * `styles`, so they lie over those of the `Base` variant. The caller's `containerStyle` and
 * `textStyle` follow, and the caller's own `styles` map comes last.
 */
import { composeStyles } from '../styles/composeStyles';
import type { AnyStyle } from '../styles/Style';
import { BaseButton } from './namedButtons';
import type { ButtonProps } from './OverridableButton';
import { useTransformedButtonProps } from './useTransformedButtonProps';

export interface ToTopButtonProps
  extends Pick<ButtonProps, 'onPress' | 'textStyle' | 'styles' | 'children' | 'accessibilityLabel'> {
  /** While pressed. */
  opacity?: number;
  containerStyle?: AnyStyle;
}

/** The caller scrolls the page in `onPress`. */
export function ToTopButton({ opacity, containerStyle, textStyle, styles, ...rest }: ToTopButtonProps) {
  const themed = useTransformedButtonProps('ToTop');
  return (
    <BaseButton
      {...rest}
      testID="toTopButton"
      activeOpacity={opacity}
      styles={composeStyles(themed, { container: containerStyle, text: textStyle }, styles)}
    />
  );
}

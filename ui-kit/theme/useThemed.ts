import { composeStyles } from '../styles/composeStyles';
import type { FlatStyles, StyleMap } from '../styles/Style';
import type { ComponentThemeEntry, ThemeStyle, ThemeStyles } from './ThemeObject';
import { useComponent, useTransformConfigStyle } from './themeHooks';

/** A component's `defaultStyles`. They name every part of it; a part without defaults is `{}`. */
export const defineStyles = <Slot extends string>(styles: Record<Slot, ThemeStyle>) => styles;

/** The defaults, then the theme's styles, both with their tokens resolved, then the caller's. */
export function useThemedStyles<Slot extends string>(
  defaultStyles: Record<Slot, ThemeStyle>,
  baseStyles?: ThemeStyles,
  styles?: StyleMap,
): FlatStyles<Slot> {
  const defaults: StyleMap = useTransformConfigStyle(defaultStyles);
  return composeStyles(defaults, useTransformConfigStyle(baseStyles), styles);
}

/**
 * What a themeable component draws with: the caller's properties over the entry's `baseProps` (a property passed
 * without a value wins too), and its named styles.
 */
export function useThemed<Props extends { styles?: StyleMap }, Slot extends string>(
  key: string,
  ownProps: Props,
  defaultStyles: Record<Slot, ThemeStyle>,
): [props: Omit<Props, 'styles'>, styles: FlatStyles<Slot>] {
  const { baseProps, baseStyles } = useComponent<ComponentThemeEntry<Props>>(key);
  const merged: Props = { ...baseProps, ...ownProps };
  const { styles, ...props } = merged;
  return [props, useThemedStyles(defaultStyles, baseStyles, styles)];
}

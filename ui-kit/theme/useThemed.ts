import { composeStyles } from '../styles/composeStyles';
import type { FlatStyles, StyleMap } from '../styles/Style';
import type { ComponentThemeEntry, ThemeStyle, ThemeStyles } from './ThemeObject';
import { useComponent, useTransformConfigStyle } from './themeHooks';

/** Defines a component's `defaultStyles`. Name each part of the component, with `{}` for a part without defaults. */
export const defineStyles = <Slot extends string>(styles: Record<Slot, ThemeStyle>) => styles;

/**
 * Merges a component's default styles, the theme's and the caller's. Later ones override earlier ones. Theme tokens
 * such as "primary.main" work in the first two, but not in the caller's styles.
 */
export function useThemedStyles<Slot extends string>(
  defaultStyles: Record<Slot, ThemeStyle>,
  baseStyles?: ThemeStyles,
  styles?: StyleMap,
): FlatStyles<Slot> {
  const defaults: StyleMap = useTransformConfigStyle(defaultStyles);
  return composeStyles(defaults, useTransformConfigStyle(baseStyles), styles);
}

/**
 * Returns a component's props and styles, merged from the theme and the caller. The caller's props override the theme's
 * `baseProps`, even if they are `undefined`.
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

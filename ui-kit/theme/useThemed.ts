import { composeStyles } from '../styles/composeStyles';
import type { FlatStyles, StyleMap } from '../styles/Style';
import type { ComponentThemeEntry, ThemeStyle, ThemeStyles } from './ThemeObject';
import { useComponent, useTransformConfigStyle } from './themeHooks';

/** List every part, if necessary as `{}`, so that TypeScript allows uses such as `styles.title`. */
export const defineStyles = <Slot extends string>(styles: Record<Slot, ThemeStyle>) => styles;

/** The theme's styles override the defaults, and the caller's override both. */
export function useThemedStyles<Slot extends string>(
  defaultStyles: Record<Slot, ThemeStyle>,
  baseStyles?: ThemeStyles,
  /** With CSS colors, because theme tokens aren't converted here. */
  styles?: StyleMap,
): FlatStyles<Slot> {
  const defaults: StyleMap = useTransformConfigStyle(defaultStyles);
  return composeStyles(defaults, useTransformConfigStyle(baseStyles), styles);
}

/** Merges a component's props and styles. The caller's props win, even if they are `undefined`. */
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

import type { FlatStyle, FlatStyles } from '../styles/Style';
import { FALLBACK_COLOR, transformColor } from './colors';
import { populateFontInTextView } from './fonts';
import { getThemeEntry } from './getThemeEntry';
import type { ColorToken, ComponentThemeEntry, FontToken, ThemeObject, ThemeStyle, ThemeStyles } from './ThemeObject';
import { transformStyles } from './transformStyles';
import { useConfig } from './UIComponentsProvider';

const NOTHING = {};

/** Returns the styles and default props that the theme sets for all components, by the component's key. */
export const useComponents = () => useConfig().components;
/** Returns the theme's colors. */
export const usePalette = () => useConfig().palette;
/** Returns the theme's fonts. */
export const useTypography = () => useConfig().typography;
/** Returns the functions that name the theme's font files, by font family. */
export const useTypographyFontMappers = () => useConfig().typographyMappers;
/** Returns the opacity of pressed controls. */
export const useDefaultOpacity = () => useConfig().defaultOpacity;
/** Returns the theme's shadow with this name. */
export const useShadow = (name: string) => useConfig().shadows?.[name];
/** Returns the text style for a font token, such as "primary.bold". */
export const useFont = (token?: FontToken) => populateFontInTextView(useConfig(), token);

/** Returns a component's theme entry, with its styles and default props. */
export function useComponent<Entry = ComponentThemeEntry>(key: string): Entry {
  return getThemeEntry<Entry>(useConfig(), key);
}

/** Returns the theme's settings for a hook, such as `useToastOptions`. */
export function useHookConfig<Settings extends object>(name: string): Partial<Settings> {
  return useConfig().hooks?.[name] ?? NOTHING;
}

/**
 * Returns the CSS color of a theme token, such as "primary.main". If `color` is missing, returns the bright green
 * `FALLBACK_COLOR`, or `undefined` with `noFallback`.
 */
export function useColor(color?: ColorToken | null, noFallback = false): string | undefined {
  return transformColor(useConfig(), color ?? (noFallback ? undefined : FALLBACK_COLOR));
}

// Caches the converted styles. Otherwise, each row of a long list would convert the same styles again.
const resolvedByTheme = new WeakMap<ThemeObject, WeakMap<ThemeStyles, FlatStyles>>();

function resolveOnce(theme: ThemeObject, styles: ThemeStyles): FlatStyles {
  const resolved = resolvedByTheme.get(theme) ?? new WeakMap<ThemeStyles, FlatStyles>();
  resolvedByTheme.set(theme, resolved);
  const result = resolved.get(styles) ?? transformStyles(theme, styles);
  resolved.set(styles, result);
  return result;
}

/**
 * Converts a component's theme styles to React Native styles, with real colors and fonts instead of theme tokens such
 * as "primary.main".
 */
export function useTransformConfigStyle<Slot extends string>(styles: Record<Slot, ThemeStyle>): FlatStyles<Slot>;
export function useTransformConfigStyle(styles?: ThemeStyles): Partial<Record<string, FlatStyle>>;
export function useTransformConfigStyle(styles?: ThemeStyles) {
  return resolveOnce(useConfig(), styles ?? NOTHING);
}

/** Like `useTransformConfigStyle`, but converts the styles with your own function. */
export function useTransformConfigStylesExtended<Styles, Result>(
  transform: (theme: ThemeObject, styles: Styles) => Result,
  styles: Styles,
): Result {
  return transform(useConfig(), styles);
}

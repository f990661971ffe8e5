import type { FlatStyle, FlatStyles } from '../styles/Style';
import { FALLBACK_COLOR, transformColor } from './colors';
import { populateFontInTextView } from './fonts';
import { getThemeEntry } from './getThemeEntry';
import type { ColorToken, ComponentThemeEntry, FontToken, ThemeObject, ThemeStyle, ThemeStyles } from './ThemeObject';
import { transformStyles } from './transformStyles';
import { useConfig } from './UIComponentsProvider';

const NOTHING = {};

/** Returns the theme's entries (styles and default props), keyed by component name, such as "Tip". */
export const useComponents = () => useConfig().components;
export const usePalette = () => useConfig().palette;
/** Returns the theme's fonts, by the names that styles use, such as `primary.bold`. */
export const useTypography = () => useConfig().typography;
/** Returns the theme's functions that build font names, keyed by font family, then by font weight. */
export const useTypographyFontMappers = () => useConfig().typographyMappers;
/** Returns the default opacity of pressed controls. */
export const useDefaultOpacity = () => useConfig().defaultOpacity;
/** Returns the style of one of the theme's shadows, such as "cardShadow". */
export const useShadow = (name: string) => useConfig().shadows?.[name];
/** Returns the text style for a font token, such as "primary.bold". */
export const useFont = (token?: FontToken) => populateFontInTextView(useConfig(), token);

/** Returns a component's entry in the theme (its styles and default props), not the component itself. */
export function useComponent<Entry = ComponentThemeEntry>(key: string): Entry {
  return getThemeEntry<Entry>(useConfig(), key);
}

/** Returns the theme's settings for a hook, such as `useToastOptions`. */
export function useHookConfig<Settings extends object>(name: string): Partial<Settings> {
  return useConfig().hooks?.[name] ?? NOTHING;
}

/**
 * Returns the CSS color of a theme token, such as "primary.main". Without a `color`, returns bright green to warn
 * developers, unless `noFallback` is set.
 */
export function useColor(color?: ColorToken | null, noFallback = false): string | undefined {
  return transformColor(useConfig(), color ?? (noFallback ? undefined : FALLBACK_COLOR));
}

// Caches the React Native styles that were made from theme styles. Otherwise, each row of a long list would convert the
// theme styles again.
const resolvedByTheme = new WeakMap<ThemeObject, WeakMap<ThemeStyles, FlatStyles>>();

function resolveOnce(theme: ThemeObject, styles: ThemeStyles): FlatStyles {
  const resolved = resolvedByTheme.get(theme) ?? new WeakMap<ThemeStyles, FlatStyles>();
  resolvedByTheme.set(theme, resolved);
  const result = resolved.get(styles) ?? transformStyles(theme, styles);
  resolved.set(styles, result);
  return result;
}

/**
 * Converts theme styles to React Native styles, for example "primary.main" to a CSS color. Unlike `transformStyles`,
 * uses the current theme and caches the result.
 */
export function useTransformConfigStyle<Slot extends string>(styles: Record<Slot, ThemeStyle>): FlatStyles<Slot>;
export function useTransformConfigStyle(styles?: ThemeStyles): Partial<Record<string, FlatStyle>>;
export function useTransformConfigStyle(styles?: ThemeStyles) {
  return resolveOnce(useConfig(), styles ?? NOTHING);
}

/**
 * An extended `useTransformConfigStyle`: converts theme styles with your own `transform` function, which also gets the
 * current theme.
 */
export function useTransformConfigStylesExtended<Styles, Result>(
  transform: (theme: ThemeObject, styles: Styles) => Result,
  styles: Styles,
): Result {
  return transform(useConfig(), styles);
}

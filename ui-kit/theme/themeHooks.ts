import type { FlatStyle, FlatStyles } from '../styles/Style';
import { FALLBACK_COLOR, transformColor } from './colors';
import { populateFontInTextView } from './fonts';
import { getThemeEntry } from './getThemeEntry';
import type { ColorToken, ComponentThemeEntry, FontToken, ThemeObject, ThemeStyle, ThemeStyles } from './ThemeObject';
import { transformStyles } from './transformStyles';
import { useConfig } from './UIComponentsProvider';

const NOTHING = {};

/** The theme's entries, by component name, such as "Tip". */
export const useComponents = () => useConfig().components;
export const usePalette = () => useConfig().palette;
export const useTypography = () => useConfig().typography;
export const useTypographyFontMappers = () => useConfig().typographyMappers;
export const useDefaultOpacity = () => useConfig().defaultOpacity;
export const useShadow = (name: string) => useConfig().shadows?.[name];
/** The text style for a font token, such as "primary.bold". */
export const useFont = (token?: FontToken) => populateFontInTextView(useConfig(), token);

/** Despite its name, returns a component's entry in the theme. */
export function useComponent<Entry = ComponentThemeEntry>(key: string): Entry {
  return getThemeEntry<Entry>(useConfig(), key);
}

/** The theme's settings for a hook, such as `useToastOptions`. */
export function useHookConfig<Settings extends object>(name: string): Partial<Settings> {
  return useConfig().hooks?.[name] ?? NOTHING;
}

/** Without a `color`, returns bright green to warn developers, unless `noFallback` is set. */
export function useColor(color?: ColorToken | null, noFallback = false): string | undefined {
  return transformColor(useConfig(), color ?? (noFallback ? undefined : FALLBACK_COLOR));
}

// Otherwise, each row of a long list would convert the theme's styles again.
const resolvedByTheme = new WeakMap<ThemeObject, WeakMap<ThemeStyles, FlatStyles>>();

function resolveOnce(theme: ThemeObject, styles: ThemeStyles): FlatStyles {
  const resolved = resolvedByTheme.get(theme) ?? new WeakMap<ThemeStyles, FlatStyles>();
  resolvedByTheme.set(theme, resolved);
  const result = resolved.get(styles) ?? transformStyles(theme, styles);
  resolved.set(styles, result);
  return result;
}

/** Converts theme styles to React Native's, for example "primary.main" to a CSS color, and caches the result. */
export function useTransformConfigStyle<Slot extends string>(styles: Record<Slot, ThemeStyle>): FlatStyles<Slot>;
export function useTransformConfigStyle(styles?: ThemeStyles): Partial<Record<string, FlatStyle>>;
export function useTransformConfigStyle(styles?: ThemeStyles) {
  return resolveOnce(useConfig(), styles ?? NOTHING);
}

export function useTransformConfigStylesExtended<Styles, Result>(
  transform: (theme: ThemeObject, styles: Styles) => Result,
  styles: Styles,
): Result {
  return transform(useConfig(), styles);
}

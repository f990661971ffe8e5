import { baseTheme } from './baseTheme';
import type { ThemeObject } from './ThemeObject';
import { transformEachStyle, transformShadows, transformViewStyle } from './transformStyles';

// Only plain objects are merged key by key.
const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' &&
  value !== null &&
  Object.getPrototypeOf(value) === Object.prototype &&
  // React elements and `memo` components are plain objects too, but must stay unchanged.
  !('$$typeof' in value);

function deepMerge<Value>(under: Value, over: Value): Value;
function deepMerge(under: unknown, over: unknown): unknown {
  if (over === undefined) return under === undefined ? undefined : deepMerge(undefined, under);
  if (Array.isArray(over)) {
    const list = Array.isArray(under) ? under : [];
    return Array.from({ length: Math.max(list.length, over.length) }, (_, at) => deepMerge(list[at], over[at]));
  }
  if (!isRecord(over)) return over;
  const record = isRecord(under) ? under : {};
  return Object.fromEntries(Object.keys({ ...record, ...over }).map((key) => [key, deepMerge(record[key], over[key])]));
}

/** Merges a brand's theme into the base theme. Shadows and overlays with the same name are replaced. */
export function createTheme({ shadows, overlays, ...brand }: ThemeObject): ThemeObject {
  const { shadows: baseShadows, overlays: baseOverlays, ...base } = baseTheme;
  const merged = deepMerge(base, brand);
  const theme = { ...merged, shadows: transformShadows(merged, { ...baseShadows, ...shadows }) };
  return {
    ...theme,
    overlays: transformEachStyle({ ...baseOverlays, ...overlays }, (overlay) => transformViewStyle(theme, overlay)),
  };
}

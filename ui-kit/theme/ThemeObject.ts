import type { TextProps, TextStyle } from 'react-native';
import type { FlatStyle } from '../styles/Style';
import type { TypographyVariant } from '../typography/typographyStandardValues';

/** A theme color such as "primary.main" or "grey.6", or a CSS color. */
export type ColorToken = string;

/** A font such as "primary.bold": a role in the theme's typography, a point and a weight. */
export type FontToken = string;

export interface FontEntry {
  fontFamily?: string;
  fontWeight?: TextStyle['fontWeight'];
  fontStyle?: TextStyle['fontStyle'];
}

type FaceName = (family: string, style?: string) => string;

/**
 * The names of a font's files by weight. `defaultFont` is for weights without an entry, and `universalFont` for all
 * weights on iOS.
 */
export type WeightMapper = Partial<Record<string, FaceName>>;

/**
 * A style in a theme or in a component's defaults. Its colors can be theme tokens, and fonts, shadows and overlays are
 * names from the theme.
 */
export interface ThemeStyle extends FlatStyle {
  font?: FontToken;
  /** The typography variant that this style extends. */
  typography?: TypographyVariant;
  shadow?: string;
  overlay?: string;
}

export type ThemeStyles = Partial<Record<string, ThemeStyle>>;

export interface TypographyStyle extends Omit<ThemeStyle, 'transform'> {
  size?: number;
  transform?: TextStyle['textTransform'];
}

/** A component's entry in the theme. Pass the component's props as type argument, so that `baseProps` is checked. */
export interface ComponentThemeEntry<Props = object> {
  baseStyles?: ThemeStyles;
  baseProps?: Partial<Props>;
}

export interface TypographyThemeEntry {
  baseStyles?: TypographyStyle;
  propsBase?: TextProps;
}

export interface ButtonThemeEntry extends ComponentThemeEntry {
  containerStyle?: ThemeStyle;
  containerDisabledStyle?: ThemeStyle;
  textStyle?: ThemeStyle;
  textDisabledStyle?: ThemeStyle;
}

export interface PromotionBadgeThemeEntry extends ComponentThemeEntry {
  basePromoStyles?: ThemeStyles;
}

export interface SwitchThemeEntry {
  baseStyles?: { trackColor?: { false?: ColorToken; true?: ColorToken }; thumbColor?: ColorToken };
}

type AnyThemeEntry =
  ComponentThemeEntry | TypographyThemeEntry | ButtonThemeEntry | PromotionBadgeThemeEntry | SwitchThemeEntry;

export type ThemeComponents = Partial<Record<string, AnyThemeEntry>>;

export type Palette = Partial<Record<string, string | Partial<Record<string, string>>>>;

export interface ThemeObject {
  readonly palette?: Palette;
  readonly typography?: Partial<Record<string, Partial<Record<string, FontEntry>>>>;
  readonly typographyMappers?: Partial<Record<string, WeightMapper>>;
  readonly components?: ThemeComponents;
  readonly shadows?: Partial<Record<string, FlatStyle>>;
  readonly overlays?: ThemeStyles;
  readonly hooks?: Partial<Record<string, object>>;
  readonly defaultOpacity?: number;
  readonly defaultGradientColors?: readonly string[];
}

import type { TextProps, TextStyle } from 'react-native';
import type { FlatStyle } from '../styles/Style';
import type { TypographyVariant } from '../typography/typographyStandardValues';

/** A path in the palette ("primary.main", "grey.6") or a literal colour. */
export type ColorToken = string;

/** A path in the theme's typography: a font role, a point and a weight key ("primary.bold"). */
export type FontToken = string;

export interface FontEntry {
  fontFamily?: string;
  fontWeight?: TextStyle['fontWeight'];
  fontStyle?: TextStyle['fontStyle'];
}

type FaceName = (family: string, style?: string) => string;

/** The face of a family for each weight. `defaultFont` serves other weights; `universalFont` all of them on iOS. */
export type WeightMapper = Partial<Record<string, FaceName>>;

/** A style as themes and component defaults write it: colours may be tokens, and a few things go by name. */
export interface ThemeStyle extends FlatStyle {
  font?: FontToken;
  /** A variant whose text style lies under this style's own values. */
  typography?: TypographyVariant;
  shadow?: string;
  overlay?: string;
}

export type ThemeStyles = Partial<Record<string, ThemeStyle>>;

export interface TypographyStyle extends Omit<ThemeStyle, 'transform'> {
  size?: number;
  transform?: TextStyle['textTransform'];
}

/** What one component reads from the theme. Name its properties to have `baseProps` checked. */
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

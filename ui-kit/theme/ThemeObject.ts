import type { TextProps, TextStyle } from 'react-native';
import type { FlatStyle } from '../styles/Style';
import type { TypographyVariant } from '../typography/typographyStandardValues';

/** A theme color such as "primary.main", or a CSS color. */
export type ColorToken = string;

/** "primary.bold" is the font `typography.primary.bold`. */
export type FontToken = string;

export interface FontEntry {
  fontFamily?: string;
  fontWeight?: TextStyle['fontWeight'];
  fontStyle?: TextStyle['fontStyle'];
}

/** Returns the `fontFamily` of a style: "Roboto" and "italic" may become "Roboto-BoldItalic". */
type FaceName = (family: string, style?: string) => string;

/** By font weight, such as "700". `defaultFont` is for all others. On iOS, a `universalFont` replaces them all. */
export type WeightMapper = Partial<Record<string, FaceName>>;

/** Its colors can be theme tokens, such as "primary.main". */
export interface ThemeStyle extends FlatStyle {
  font?: FontToken;
  /** Adds the theme's style of a text component, such as "HeaderOne". Other properties win. */
  typography?: TypographyVariant;
  /** A shadow of the theme, such as "cardShadow". */
  shadow?: string;
  /** A style in the theme's `overlays`. With "basic", the element covers its parent. */
  overlay?: string;
}

/** By name. In `baseStyles`, the names are a component's parts, such as "container". */
export type ThemeStyles = Partial<Record<string, ThemeStyle>>;

/** `size` sets the `fontSize`, and `transform` the `textTransform`. */
export interface TypographyStyle extends Omit<ThemeStyle, 'transform'> {
  size?: number;
  transform?: TextStyle['textTransform'];
}

export interface ComponentThemeEntry<Props = object> {
  baseStyles?: ThemeStyles;
  baseProps?: Partial<Props>;
}

export interface TypographyThemeEntry {
  baseStyles?: TypographyStyle;
  propsBase?: TextProps;
}

/** The fields below, such as `containerStyle`, override those in `baseStyles`. */
export interface ButtonThemeEntry extends ComponentThemeEntry {
  containerStyle?: ThemeStyle;
  containerDisabledStyle?: ThemeStyle;
  textStyle?: ThemeStyle;
  textDisabledStyle?: ThemeStyle;
}

/** `basePromoStyles` are only added to badges with the prop `isPromo`. */
export interface PromotionBadgeThemeEntry extends ComponentThemeEntry {
  basePromoStyles?: ThemeStyles;
}

export interface SwitchThemeEntry {
  baseStyles?: { trackColor?: { false?: ColorToken; true?: ColorToken }; thumbColor?: ColorToken };
}

type AnyThemeEntry =
  ComponentThemeEntry | TypographyThemeEntry | ButtonThemeEntry | PromotionBadgeThemeEntry | SwitchThemeEntry;

/** The keys are names such as "Tip". */
export type ThemeComponents = Partial<Record<string, AnyThemeEntry>>;

/** The token "grey.6" is the color `palette.grey[6]`. */
export type Palette = Partial<Record<string, string | Partial<Record<string, string>>>>;

/** The design of a brand. */
export interface ThemeObject {
  readonly palette?: Palette;
  readonly typography?: Partial<Record<string, Partial<Record<string, FontEntry>>>>;
  /** By font family. Others get names such as "Roboto-Bold". */
  readonly typographyMappers?: Partial<Record<string, WeightMapper>>;
  readonly components?: ThemeComponents;
  readonly shadows?: Partial<Record<string, FlatStyle>>;
  /** Lay an element over its parent. `overlay: 'basic'` uses the style "basic". */
  readonly overlays?: ThemeStyles;
  /** The settings of hooks, by their names, such as "useToastOptions". */
  readonly hooks?: Partial<Record<string, object>>;
  /** The opacity of `Touchable`s while they are pressed. */
  readonly defaultOpacity?: number;
  readonly defaultGradientColors?: readonly string[];
}

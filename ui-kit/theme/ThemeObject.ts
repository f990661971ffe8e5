import type { TextProps, TextStyle } from 'react-native';
import type { FlatStyle } from '../styles/Style';
import type { TypographyVariant } from '../typography/typographyStandardValues';

/** A theme color such as "primary.main" or "grey.6", or a CSS color. */
export type ColorToken = string;

/** A font such as "primary.bold": "primary" is a role in the theme's typography, and "bold" a weight. */
export type FontToken = string;

/** A font in the theme's `typography`. */
export interface FontEntry {
  fontFamily?: string;
  fontWeight?: TextStyle['fontWeight'];
  fontStyle?: TextStyle['fontStyle'];
}

type FaceName = (family: string, style?: string) => string;

/**
 * Functions that return the name of a font's file, by weight. `defaultFont` is for weights without an entry, and
 * `universalFont` for all weights on iOS.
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

/** The styles of a component's parts, by name. */
export type ThemeStyles = Partial<Record<string, ThemeStyle>>;

/** The style of a text component. `size` is the font size, and `transform` the `textTransform`. */
export interface TypographyStyle extends Omit<ThemeStyle, 'transform'> {
  size?: number;
  transform?: TextStyle['textTransform'];
}

/**
 * The styles and the default props that a theme sets for a component. Pass the component's props as type argument, so
 * that `baseProps` is checked.
 */
export interface ComponentThemeEntry<Props = object> {
  baseStyles?: ThemeStyles;
  baseProps?: Partial<Props>;
}

/** The theme entry of a text component, such as `HeaderOne`. */
export interface TypographyThemeEntry {
  baseStyles?: TypographyStyle;
  propsBase?: TextProps;
}

/** The theme entry of a button. The single styles override those in `baseStyles`. */
export interface ButtonThemeEntry extends ComponentThemeEntry {
  containerStyle?: ThemeStyle;
  containerDisabledStyle?: ThemeStyle;
  textStyle?: ThemeStyle;
  textDisabledStyle?: ThemeStyle;
}

/** The theme entry of `PromotionBadge`. `basePromoStyles` only apply to badges with `isPromo`. */
export interface PromotionBadgeThemeEntry extends ComponentThemeEntry {
  basePromoStyles?: ThemeStyles;
}

/** The theme entry of `Switch`. `trackColor` has a color for off (`false`) and one for on (`true`). */
export interface SwitchThemeEntry {
  baseStyles?: { trackColor?: { false?: ColorToken; true?: ColorToken }; thumbColor?: ColorToken };
}

type AnyThemeEntry =
  ComponentThemeEntry | TypographyThemeEntry | ButtonThemeEntry | PromotionBadgeThemeEntry | SwitchThemeEntry;

/** The styles and default props that a theme sets for the components, by the component's key. */
export type ThemeComponents = Partial<Record<string, AnyThemeEntry>>;

/** The theme's colors. The token "grey.6" is the color `palette.grey[6]`. */
export type Palette = Partial<Record<string, string | Partial<Record<string, string>>>>;

/** The design of a brand: its colors, fonts and shadows, and an entry for each component. */
export interface ThemeObject {
  readonly palette?: Palette;
  readonly typography?: Partial<Record<string, Partial<Record<string, FontEntry>>>>;
  /** The names of the font files, by font family. */
  readonly typographyMappers?: Partial<Record<string, WeightMapper>>;
  readonly components?: ThemeComponents;
  readonly shadows?: Partial<Record<string, FlatStyle>>;
  /**
   * Styles for elements that cover their parent, by name. A component's style selects one by the property `overlay`.
   */
  readonly overlays?: ThemeStyles;
  /** The settings of hooks such as `useToastOptions`, by the hook's name. */
  readonly hooks?: Partial<Record<string, object>>;
  readonly defaultOpacity?: number;
  readonly defaultGradientColors?: readonly string[];
}

import type { TextProps, TextStyle } from 'react-native';
import type { FlatStyle } from '../styles/Style';
import type { TypographyVariant } from '../typography/typographyStandardValues';

/** A theme color such as "primary.main" or "grey.6", or a CSS color. */
export type ColorToken = string;

/** The name of a font in the theme. The token "primary.bold" is the font `typography.primary.bold`. */
export type FontToken = string;

/** A font in the theme's `typography`. */
export interface FontEntry {
  fontFamily?: string;
  fontWeight?: TextStyle['fontWeight'];
  fontStyle?: TextStyle['fontStyle'];
}

/**
 * Returns the `fontFamily` to use in a text style. For example, the function for bold text turns "Roboto" and "italic"
 * into "Roboto-BoldItalic".
 */
type FaceName = (family: string, style?: string) => string;

/**
 * Maps font weights, such as "700", to functions that return font names. `defaultFont` is for all other weights. If
 * there is a `universalFont`, iOS uses it for all weights.
 */
export type WeightMapper = Partial<Record<string, FaceName>>;

/**
 * A style in a theme or in a component's `defaultStyles`. Text, background and border colors can be theme tokens such
 * as "primary.main".
 */
export interface ThemeStyle extends FlatStyle {
  font?: FontToken;
  /**
   * Adds the theme's style of a text component, such as "HeaderOne". Other properties, such as `color`, override the
   * added style.
   */
  typography?: TypographyVariant;
  /** The name of a shadow in the theme, such as "cardShadow". */
  shadow?: string;
  /** The name of a style in the theme's `overlays`. With "basic", the element covers its parent. */
  overlay?: string;
}

/** Theme styles, keyed by name. In a component's `baseStyles`, the keys name its parts, such as "container". */
export type ThemeStyles = Partial<Record<string, ThemeStyle>>;

/**
 * The style of a text component, such as `HeaderOne`. `size` sets the `fontSize`, and `transform` sets the
 * `textTransform`.
 */
export interface TypographyStyle extends Omit<ThemeStyle, 'transform'> {
  size?: number;
  transform?: TextStyle['textTransform'];
}

/** The styles and default props that a theme sets for a component. */
export interface ComponentThemeEntry<Props = object> {
  baseStyles?: ThemeStyles;
  baseProps?: Partial<Props>;
}

/** The theme entry of a text component, such as `HeaderOne`. */
export interface TypographyThemeEntry {
  baseStyles?: TypographyStyle;
  propsBase?: TextProps;
}

/** The theme entry of a button. The fields below, such as `containerStyle`, override the styles in `baseStyles`. */
export interface ButtonThemeEntry extends ComponentThemeEntry {
  containerStyle?: ThemeStyle;
  containerDisabledStyle?: ThemeStyle;
  textStyle?: ThemeStyle;
  textDisabledStyle?: ThemeStyle;
}

/**
 * The theme entry of `PromotionBadge`. `basePromoStyles` are only added to badges with the prop `isPromo`, such as
 * "New".
 */
export interface PromotionBadgeThemeEntry extends ComponentThemeEntry {
  basePromoStyles?: ThemeStyles;
}

/** The theme entry of `Switch`. `trackColor` has a color for off (`false`) and one for on (`true`). */
export interface SwitchThemeEntry {
  baseStyles?: { trackColor?: { false?: ColorToken; true?: ColorToken }; thumbColor?: ColorToken };
}

type AnyThemeEntry =
  ComponentThemeEntry | TypographyThemeEntry | ButtonThemeEntry | PromotionBadgeThemeEntry | SwitchThemeEntry;

/** The styles and default props that a theme sets for the components. The keys are names such as "Tip". */
export type ThemeComponents = Partial<Record<string, AnyThemeEntry>>;

/** The theme's colors. The token "grey.6" is the color `palette.grey[6]`. */
export type Palette = Partial<Record<string, string | Partial<Record<string, string>>>>;

/** The design of a brand: its colors, fonts and shadows, and the styles and default props of its components. */
export interface ThemeObject {
  readonly palette?: Palette;
  readonly typography?: Partial<Record<string, Partial<Record<string, FontEntry>>>>;
  /**
   * Functions that return font names, keyed by font family, then by weight. For families without an entry, the kit uses
   * names such as "Roboto-Bold".
   */
  readonly typographyMappers?: Partial<Record<string, WeightMapper>>;
  readonly components?: ThemeComponents;
  readonly shadows?: Partial<Record<string, FlatStyle>>;
  /**
   * Styles that lay an element over its parent, keyed by name. To use the style "basic", write `overlay: 'basic'` in a
   * component's style.
   */
  readonly overlays?: ThemeStyles;
  /** The settings of hooks. The keys are the hooks' names, such as "useToastOptions". */
  readonly hooks?: Partial<Record<string, object>>;
  /** The default opacity of buttons and other `Touchable`s while they are pressed. */
  readonly defaultOpacity?: number;
  readonly defaultGradientColors?: readonly string[];
}

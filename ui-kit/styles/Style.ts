import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';

/**
 * The type of a `style` prop: one style or a list. Use CSS colors, because theme tokens such as "primary.main" don't
 * work here.
 */
export type AnyStyle = StyleProp<ViewStyle | TextStyle | ImageStyle>;

/** A single style object for a view, a text or a picture. Unlike `AnyStyle`, it is never a list. */
export type FlatStyle = TextStyle & ImageStyle;

/**
 * Styles for the parts of a component, such as `{ title: { fontSize: 12 } }`. For a component with `defaultStyles`, use
 * `StylesOf` instead.
 */
export type StyleMap<Slot extends string = string> = { [Name in Slot]?: AnyStyle };

/**
 * The type of a component's `styles` prop. The caller can only style the parts that the component's `defaultStyles`
 * lists.
 */
export type StylesOf<Defaults> = StyleMap<keyof Defaults & string>;

/**
 * The styles of a component's parts, merged from sources such as the theme and the caller. Each part has one style
 * object, not a list.
 */
export type FlatStyles<Slot extends string = string> = Record<Slot, FlatStyle>;

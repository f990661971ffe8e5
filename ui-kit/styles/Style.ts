import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';

/** A style that a caller passes: one style or a list, with CSS colors. */
export type AnyStyle = StyleProp<ViewStyle | TextStyle | ImageStyle>;

/** A resolved style for a view, a text or a picture. */
export type FlatStyle = TextStyle & ImageStyle;

/** The styles that a caller passes for the parts of a component. */
export type StyleMap<Slot extends string = string> = { [Name in Slot]?: AnyStyle };

/** The type of a component's `styles` prop, from its `defaultStyles`. */
export type StylesOf<Defaults> = StyleMap<keyof Defaults & string>;

/** The resolved styles of a component's parts, by name. */
export type FlatStyles<Slot extends string = string> = Record<Slot, FlatStyle>;

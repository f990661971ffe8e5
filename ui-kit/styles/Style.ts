import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';

/** What a caller passes as a style: one style or a list of them, with literal colours. */
export type AnyStyle = StyleProp<ViewStyle | TextStyle | ImageStyle>;

/** One finished style. It fits a view, a text and a picture alike. */
export type FlatStyle = TextStyle & ImageStyle;

/** A caller's styles for the parts of a component. */
export type StyleMap<Slot extends string = string> = { [Name in Slot]?: AnyStyle };

/** The `styles` property of the component whose `defaultStyles` are given. */
export type StylesOf<Defaults> = StyleMap<keyof Defaults & string>;

export type FlatStyles<Slot extends string = string> = Record<Slot, FlatStyle>;

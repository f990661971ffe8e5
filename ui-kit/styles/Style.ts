import type { ImageStyle, StyleProp, TextStyle, ViewStyle } from 'react-native';

/** One style or a list, with CSS colors. Theme tokens such as "primary.main" don't work here. */
export type AnyStyle = StyleProp<ViewStyle | TextStyle | ImageStyle>;

/** One style for a view, a text or a picture, never a list. */
export type FlatStyle = TextStyle & ImageStyle;

/** For a component with `defaultStyles`, use `StylesOf`, which only allows the parts that it has. */
export type StyleMap<Slot extends string = string> = { [Name in Slot]?: AnyStyle };

/** A component's `styles` prop: only the parts in its `defaultStyles`. */
export type StylesOf<Defaults> = StyleMap<keyof Defaults & string>;

/** Merged styles, one object for each part. */
export type FlatStyles<Slot extends string = string> = Record<Slot, FlatStyle>;

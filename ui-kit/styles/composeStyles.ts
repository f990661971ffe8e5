import { StyleSheet } from 'react-native';
import type { AnyStyle, FlatStyles, StyleMap } from './Style';

type MaybeMap = StyleMap | false | null | undefined;
type SlotsOf<Map> = Map extends object ? keyof Map & string : never;

/** Merges maps of named styles. Properties of later maps win. */
export function composeStyles<Maps extends MaybeMap[]>(...maps: Maps): FlatStyles<SlotsOf<Maps[number]>>;
export function composeStyles(...maps: MaybeMap[]): Record<string, AnyStyle> {
  const composed: Record<string, object> = {};
  for (const map of maps) {
    for (const [slot, style] of Object.entries(map || {})) {
      composed[slot] = { ...composed[slot], ...StyleSheet.flatten(style) };
    }
  }
  return composed;
}

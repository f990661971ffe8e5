import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View, type ViewProps } from 'react-native';
import type { StylesOf } from '../styles/Style';
import { transformColor } from '../theme/colors';
import type { ColorToken } from '../theme/ThemeObject';
import { useConfig } from '../theme/UIComponentsProvider';
import { defineStyles, useThemed } from '../theme/useThemed';

const defaultStyles = defineStyles({ wrapper: {} });

export interface GradientWrapperProps extends ViewProps {
  colors?: readonly ColorToken[];
  /** Where each color is, from 0 to 1. */
  locations?: readonly number[];
  /** In degrees: 0 is up, 90 is right. Ignored without `useAngle`. */
  angle?: number;
  useAngle?: boolean;
  styles?: StylesOf<typeof defaultStyles>;
}

const hasTwo = <Item,>(list?: readonly Item[]): list is readonly [Item, Item, ...Item[]] => (list?.length ?? 0) >= 2;

function lineAt(degrees: number) {
  const x = Math.sin((degrees * Math.PI) / 180) / 2;
  const y = -Math.cos((degrees * Math.PI) / 180) / 2;
  return { start: { x: 0.5 - x, y: 0.5 - y }, end: { x: 0.5 + x, y: 0.5 + y } };
}

export function GradientWrapper(ownProps: GradientWrapperProps) {
  const [props, styles] = useThemed('GradientWrapper', ownProps, defaultStyles);
  const { colors, locations, angle = 180, useAngle: isAngled, style, children, ...rest } = props;
  const theme = useConfig();
  const stops = (colors ?? theme.defaultGradientColors)?.map((color) => transformColor(theme, color) ?? 'transparent');

  return (
    <View {...rest} style={[touches.passFade, styles.wrapper, style]}>
      <LinearGradient
        {...(isAngled && lineAt(angle))}
        colors={hasTwo(stops) ? stops : ['transparent', 'transparent']}
        locations={hasTwo(locations) && locations.length === stops?.length ? locations : undefined}
        style={[StyleSheet.absoluteFill, touches.pass]}
      />
      {/* Takes the touches where the gradient hides the page. */}
      <View style={[StyleSheet.absoluteFill, { top: `${100 * (locations?.[1] ?? 0)}%` }]} />
      {children}
    </View>
  );
}

// In browsers, `pointerEvents: 'box-none'` only works in `StyleSheet.create`.
const touches = StyleSheet.create({ passFade: { pointerEvents: 'box-none' }, pass: { pointerEvents: 'none' } });

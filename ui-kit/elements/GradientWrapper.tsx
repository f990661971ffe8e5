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
  locations?: readonly number[];
  /**
   * The gradient's direction in degrees, if `useAngle` is set: 0 is to the top, 90 to the right. Otherwise, the
   * gradient goes down.
   */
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

/**
 * A gradient behind its children. Its top is usually transparent, so touches above the second color (`locations[1]`) go
 * to the page behind.
 */
export function GradientWrapper(ownProps: GradientWrapperProps) {
  const [props, styles] = useThemed('GradientWrapper', ownProps, defaultStyles);
  const { colors, locations, angle = 180, useAngle: isAngled, style, children, ...rest } = props;
  const theme = useConfig();
  const stops = (colors ?? theme.defaultGradientColors)?.map((color) => transformColor(theme, color) ?? 'transparent');

  return (
    <View {...rest} style={[touches.passFade, styles.wrapper, style]}>
      {/* Let touches pass through the gradient. Otherwise, Android would block them for the page behind it. */}
      <LinearGradient
        {...(isAngled && lineAt(angle))}
        colors={hasTwo(stops) ? stops : ['transparent', 'transparent']}
        locations={hasTwo(locations) && locations.length === stops?.length ? locations : undefined}
        style={[StyleSheet.absoluteFill, touches.pass]}
      />
      <View style={[StyleSheet.absoluteFill, { top: `${100 * (locations?.[1] ?? 0)}%` }]} />
      {children}
    </View>
  );
}

const touches = StyleSheet.create({ passFade: { pointerEvents: 'box-none' }, pass: { pointerEvents: 'none' } });

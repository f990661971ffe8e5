/*
 * Draws payment icons as lines on a 24 by 24 grid. Callers can set only the color and the size.
 */
import Svg, { Circle, Path, Rect } from 'react-native-svg';

type DrawingProps = { color?: string; width?: number; height?: number };

/**
 * `as const` keeps "round" a literal, as the SVG props require. The width counts in grid units: an
 * icon of 48 by 48 has lines of 3.2.
 */
const LINE = { fill: 'none', strokeWidth: 1.6, strokeLinecap: 'round', strokeLinejoin: 'round' } as const;

export function GiftCardIcon({ color = '#2A221C', width = 24, height = 24 }: DrawingProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" stroke={color} {...LINE}>
      <Rect x={2} y={7} width={20} height={13} rx={2} />
      <Path d="M2 15.5h20M12 7C10.5 2.5 6.5 2.5 6.5 5c0 1.6 2.5 2 5.5 2 3 0 5.5-.4 5.5-2 0-2.5-4-2.5-5.5 2l-3 4.5M12 7l3 4.5" />
    </Svg>
  );
}

/** Unused. @public */
export function RemoveAction({ color = '#595F6E', width = 24, height = 24 }: DrawingProps) {
  return (
    <Svg width={width} height={height} viewBox="0 0 24 24" stroke={color} {...LINE}>
      <Circle cx={12} cy={12} r={10} />
      <Path d="m8.5 8.5 7 7m0-7-7 7" />
    </Svg>
  );
}

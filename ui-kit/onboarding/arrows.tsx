import { Animated } from 'react-native';
import { Path, type PathProps } from 'react-native-svg';
import type { Spot } from './markedPlaces';

export interface ArrowProps {
  /** The circle that the arrow points at. */
  target: Spot;
  /** From 0, nothing drawn, to 1. */
  progress: Animated.Value;
  color?: string;
  testID?: string;
}

const GAP = 6;
/** No arrow is longer than this. */
const LENGTH = 120;

// Animated components are handed `collapsable`, which a browser's path does not know.
function PlainPath({ collapsable: _collapsable, ...props }: PathProps & { collapsable?: boolean }) {
  return <Path {...props} />;
}

const AnimatedPath = Animated.createAnimatedComponent(PlainPath);

function AnimatedPathBase({ d, progress, color, testID }: Omit<ArrowProps, 'target'> & { d: string }) {
  return (
    <AnimatedPath
      testID={testID}
      d={d}
      fill="none"
      stroke={color}
      strokeWidth={2}
      strokeLinecap="round"
      strokeLinejoin="round"
      strokeDasharray={[LENGTH, LENGTH + GAP]}
      strokeDashoffset={progress.interpolate({ inputRange: [0, 1], outputRange: [LENGTH + GAP / 2, 0] })}
    />
  );
}

// The heads are drawn without lifting the pen, so that they appear last.
const HEAD_UP = 'l-5 7 l5 -7 l5 7';
const HEAD_DOWN = 'l-5 -7 l5 7 l5 -7';

export function RightArrow({ target: { cx, cy, r }, ...rest }: ArrowProps) {
  return <AnimatedPathBase {...rest} d={`M${cx - 18} ${cy + r + GAP + 44} q18 -4 18 -44 ${HEAD_UP}`} />;
}

export function PrimaryBottomArrow({ target: { cx, cy, r }, ...rest }: ArrowProps) {
  return <AnimatedPathBase {...rest} d={`M${cx - 48} ${cy - r - GAP - 36} q48 -4 48 36 ${HEAD_DOWN}`} />;
}

export function SecondaryBottomArrow({ target: { cx, cy, r }, ...rest }: ArrowProps) {
  return <AnimatedPathBase {...rest} d={`M${cx - 22} ${cy - r - GAP - 50} q22 10 22 50 ${HEAD_DOWN}`} />;
}

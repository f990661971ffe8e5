import { Animated } from 'react-native';
import { Path, type PathProps } from 'react-native-svg';
import type { Spot } from './hintSpots';

export interface ArrowProps {
  /** The circle that the arrow points at. */
  target: Spot;
  /** How much of the arrow is drawn, from 0 to 1. */
  progress: Animated.Value;
  color?: string;
  testID?: string;
}

const GAP = 6;
/** The animation draws one dash of this length, so a longer arrow would be cut off. */
const LENGTH = 120;

// Animated components add `collapsable`, which an SVG path in a browser doesn't support.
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

// Part of the line's path, so that the animation draws the heads last.
const HEAD_UP = 'l-5 7 l5 -7 l5 7';
const HEAD_DOWN = 'l-5 -7 l5 7 l5 -7';

/** Points up at the profile button. */
export function RightArrow({ target: { cx, cy, r }, ...rest }: ArrowProps) {
  return <AnimatedPathBase {...rest} d={`M${cx - 18} ${cy + r + GAP + 44} q18 -4 18 -44 ${HEAD_UP}`} />;
}

/** Points down at the rewards tab. */
export function PrimaryBottomArrow({ target: { cx, cy, r }, ...rest }: ArrowProps) {
  return <AnimatedPathBase {...rest} d={`M${cx - 48} ${cy - r - GAP - 36} q48 -4 48 36 ${HEAD_DOWN}`} />;
}

/** Points down at the bag tab. */
export function SecondaryBottomArrow({ target: { cx, cy, r }, ...rest }: ArrowProps) {
  return <AnimatedPathBase {...rest} d={`M${cx - 22} ${cy - r - GAP - 50} q22 10 22 50 ${HEAD_DOWN}`} />;
}

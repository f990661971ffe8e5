import { Animated, StyleSheet, View } from 'react-native';
import { GradientWrapper } from '../elements/GradientWrapper';
import { LARGEST_SCALE_IN_SMALL_SPACES } from '../elements/Text';
import type { StylesOf } from '../styles/Style';
import { defineStyles, useThemed } from '../theme/useThemed';
import { Subheader2 } from '../typography/variants';
import type { Progress } from './progressLayout';
import { StatusCircle } from './StatusCircle';
import { useProgressAnimation } from './useProgressAnimation';

export enum EProgressBarComponents {
  ProgressBar = 'ProgressBar',
}

const defaultStyles = defineStyles({
  progressContainer: { flexDirection: 'row', alignItems: 'center' },
  progressInactive: {
    flex: 1,
    overflow: 'hidden',
    backgroundColor: 'grey.1',
    borderTopLeftRadius: 26,
    borderBottomLeftRadius: 26,
  },
  progressActive: { position: 'absolute', top: 0, left: 0, width: '100%' },
  scoreContainer: { width: '100%', height: '100%', alignItems: 'center', justifyContent: 'center', paddingTop: 3 },
  scoreText: { textTransform: 'uppercase', fontSize: 16, paddingHorizontal: 8 },
  innerScoreText: { color: 'common.white', textTransform: 'uppercase', fontSize: 16 },
});

export interface ProgressBarProps extends Progress {
  message?: string;
  /** The round badge at the bar's end is twice as high. */
  height?: number;
  gradientColors?: readonly string[];
  /** The badge's color while the bonus is locked. A CSS color, because theme tokens can't be animated. */
  inactiveColor?: string;
  /** The badge's CSS color after the bonus is unlocked. */
  activeColor?: string;
  styles?: StylesOf<typeof defaultStyles>;
}

const LEFT_TO_RIGHT = 90;

/** Shows a member's progress toward a bonus, such as a higher tier. */
export function ProgressBar(ownProps: ProgressBarProps) {
  const [props, styles] = useThemed(EProgressBarComponents.ProgressBar, ownProps, defaultStyles);
  const { message, height = 25, gradientColors, inactiveColor, activeColor, isBonusUnlocked = false } = props;
  const { setTrackWidth, setTextWidth, target, fill, innerShift, innerOpacity, plainOpacity } =
    useProgressAnimation(props);

  return (
    <View
      accessible
      role="progressbar"
      aria-label={message}
      aria-valuemin={0}
      aria-valuemax={100}
      aria-valuenow={Math.floor(target * 100)}
      style={styles.progressContainer}
    >
      <View
        onLayout={({ nativeEvent }) => setTrackWidth(nativeEvent.layout.width)}
        style={[styles.progressInactive, { height }]}
      >
        {/* The native driver can't animate a width. */}
        <Animated.View
          style={[styles.progressActive, { height, transformOrigin: 'left', transform: [{ scaleX: fill }] }]}
        >
          <GradientWrapper
            colors={gradientColors}
            useAngle
            angle={LEFT_TO_RIGHT}
            style={[styles.progressActive, { height }]}
          />
        </Animated.View>
        <Animated.View
          style={[
            StyleSheet.absoluteFill,
            styles.scoreContainer,
            { opacity: innerOpacity, transform: [{ translateX: innerShift }] },
          ]}
        >
          <Subheader2
            numberOfLines={1}
            maxFontSizeMultiplier={LARGEST_SCALE_IN_SMALL_SPACES}
            style={styles.innerScoreText}
          >
            {message}
          </Subheader2>
        </Animated.View>
        <Animated.View style={[styles.scoreContainer, { opacity: plainOpacity }]}>
          <Subheader2
            numberOfLines={1}
            maxFontSizeMultiplier={LARGEST_SCALE_IN_SMALL_SPACES}
            onLayout={({ nativeEvent }) => setTextWidth(nativeEvent.layout.width)}
            style={styles.scoreText}
          >
            {message}
          </Subheader2>
        </Animated.View>
      </View>
      <StatusCircle
        height={height}
        needFill={isBonusUnlocked}
        inactiveColor={inactiveColor}
        activeColor={activeColor}
      />
    </View>
  );
}

import LottieView from 'lottie-react-native';
import type { AnimationPlayerProps } from './AnimationPlayerProps';

const FILL = { width: '100%', height: '100%' } as const;

/** Plays a Lottie animation that fills its parent. */
export function AnimationPlayer({ source, loop = false, resizeMode, onLoaded, onFinish }: AnimationPlayerProps) {
  return (
    <LottieView
      source={source}
      autoPlay
      loop={loop}
      resizeMode={resizeMode}
      onAnimationLoaded={onLoaded}
      onAnimationFinish={() => onFinish?.()}
      onAnimationFailure={() => onFinish?.()}
      style={FILL}
    />
  );
}

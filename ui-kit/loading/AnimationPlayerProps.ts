import type { AnimationObject } from 'lottie-react-native';

export interface AnimationPlayerProps {
  source: AnimationObject;
  loop?: boolean;
  resizeMode?: 'contain' | 'cover';
  onLoaded?: () => void;
  /** Called when an animation without `loop` ends, or when an animation can't be played. */
  onFinish?: () => void;
}

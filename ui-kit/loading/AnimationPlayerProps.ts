import type { AnimationObject } from 'lottie-react-native';

export interface AnimationPlayerProps {
  source: AnimationObject;
  loop?: boolean;
  resizeMode?: 'contain' | 'cover';
  onLoaded?: () => void;
  /** Called at the end of an animation that does not loop, and when one cannot be played. */
  onFinish?: () => void;
}

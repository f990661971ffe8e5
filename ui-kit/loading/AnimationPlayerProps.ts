import type { AnimationObject } from 'lottie-react-native';

export interface AnimationPlayerProps {
  source: AnimationObject;
  loop?: boolean;
  resizeMode?: 'contain' | 'cover';
  onLoaded?: () => void;
  /** Also called if the animation can't be played. Never called with `loop`. */
  onFinish?: () => void;
}

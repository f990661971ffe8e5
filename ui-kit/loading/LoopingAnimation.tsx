import { View, type ViewProps } from 'react-native';
import { AnimationPlayer } from './AnimationPlayer';
import type { AnimationPlayerProps } from './AnimationPlayerProps';

export interface LoopingAnimationProps extends ViewProps, Pick<AnimationPlayerProps, 'source' | 'resizeMode'> {}

export function LoopingAnimation({ source, resizeMode, ...rest }: LoopingAnimationProps) {
  return (
    <View aria-hidden {...rest}>
      <AnimationPlayer source={source} resizeMode={resizeMode} loop />
    </View>
  );
}

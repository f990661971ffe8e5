import './hostPlayer';
import LottieView, { type LottieViewProps } from 'lottie-react-native';
import { View, type ViewProps } from 'react-native';

export interface LoopingAnimationProps extends ViewProps {
  source: LottieViewProps['source'];
  resizeMode?: LottieViewProps['resizeMode'];
}

const FILL = { width: '100%', height: '100%' } as const;

/** Plays a vector animation over and over in the box of its `style`. */
export function LoopingAnimation({ source, resizeMode, ...rest }: LoopingAnimationProps) {
  return (
    <View aria-hidden {...rest}>
      <LottieView source={source} resizeMode={resizeMode} autoPlay loop style={FILL} webStyle={FILL} />
    </View>
  );
}

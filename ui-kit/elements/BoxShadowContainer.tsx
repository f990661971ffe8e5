import { Animated, View, type ViewProps } from 'react-native';
import { useComponent } from '../theme/themeHooks';
import { defineStyles, useThemedStyles } from '../theme/useThemed';

const defaultStyles = defineStyles({
  container: { shadow: 'cardShadow', flexDirection: 'column', backgroundColor: 'common.white' },
});

function useContainerStyle() {
  return useThemedStyles(defaultStyles, useComponent('BoxShadowContainer').baseStyles).container;
}

export function BoxShadowContainer({ style, ...rest }: ViewProps) {
  return <View {...rest} style={[useContainerStyle(), style]} />;
}

/** Like `BoxShadowContainer`, for animated styles. */
export function AnimatedBoxShadowContainer({ style, ...rest }: Animated.AnimatedProps<ViewProps>) {
  return <Animated.View {...rest} style={[useContainerStyle(), style]} />;
}

import { Animated, View, type ViewProps } from 'react-native';
import { useComponent } from '../theme/themeHooks';
import { defineStyles, useThemedStyles } from '../theme/useThemed';

const defaultStyles = defineStyles({
  container: { shadow: 'cardShadow', flexDirection: 'column', backgroundColor: 'common.white' },
});

function useContainerStyle() {
  return useThemedStyles(defaultStyles, useComponent('BoxShadowContainer').baseStyles).container;
}

/** A white box with the theme's card shadow. */
export function BoxShadowContainer({ style, ...rest }: ViewProps) {
  return <View {...rest} style={[useContainerStyle(), style]} />;
}

/** A white box with the theme's card shadow. Its style can contain animated values. */
export function AnimatedBoxShadowContainer({ style, ...rest }: Animated.AnimatedProps<ViewProps>) {
  return <Animated.View {...rest} style={[useContainerStyle(), style]} />;
}

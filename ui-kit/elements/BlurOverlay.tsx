import { BlurView } from 'expo-blur';
import type { ViewProps } from 'react-native';
import type { StylesOf } from '../styles/Style';
import { defineStyles, useThemed } from '../theme/useThemed';

const defaultStyles = defineStyles({
  container: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
});

export interface BlurOverlayProps extends ViewProps {
  blurAmount?: number;
  styles?: StylesOf<typeof defaultStyles>;
}

// From a blur radius to expo-blur's intensity (0 to 100). It starts at 30, so that a dialog stands out.
const intensityOf = (blurAmount: number) => Math.min(100, 30 + blurAmount * 5);

/**
 * Blurs and darkens everything behind it. Android only darkens, because blurring needs a `BlurTargetView` around the
 * page.
 */
export function BlurOverlay(ownProps: BlurOverlayProps) {
  const [{ blurAmount = 2, style, ...rest }, styles] = useThemed('BlurOverlay', ownProps, defaultStyles);
  return <BlurView tint="dark" intensity={intensityOf(blurAmount)} {...rest} style={[styles.container, style]} />;
}

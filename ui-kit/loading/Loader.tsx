import type { ComponentType } from 'react';
import { ActivityIndicator, View, type ViewProps } from 'react-native';
import { LOADING_PROPS } from '../accessibility/loadingProps';
import type { StylesOf } from '../styles/Style';
import { useColor } from '../theme/themeHooks';
import { defineStyles, useThemed } from '../theme/useThemed';
import { LoopingAnimation, type LoopingAnimationProps } from './LoopingAnimation';
import { useInertSiblings } from './useInertSiblings';

/** The key of the theme entry that styles a `Loader` without a `variant`. */
export const DEFAULT_LOADER_VARIANT = 'Loader';

const defaultStyles = defineStyles({
  container: { overlay: 'basic', alignItems: 'center', justifyContent: 'center' },
  content: { alignItems: 'center', justifyContent: 'center' },
  spinner: { width: 128, height: 128 },
});

export interface LoaderProps extends ViewProps {
  isActive?: boolean;
  /** Use `Loader` to cover a page, and `SpinnerLoader` for a small spinner. Set the spinner's size in `style`. */
  variant?: 'Loader' | 'SpinnerLoader';
  spinnerAnimation?: LoopingAnimationProps['source'];
  resizeMode?: LoopingAnimationProps['resizeMode'];
  logoComponent?: ComponentType;
  styles?: StylesOf<typeof defaultStyles>;
}

/** Shows a loading animation while `isActive` is true. */
export function Loader({ variant = DEFAULT_LOADER_VARIANT, ...ownProps }: LoaderProps) {
  const [props, styles] = useThemed(variant, ownProps, defaultStyles);
  const { isActive, spinnerAnimation, resizeMode, logoComponent: Logo, style, ...rest } = props;
  const color = useColor('primary.main');
  const coversSiblings = variant === 'Loader';
  // In browsers, stop keyboards and screen readers from reaching the elements behind the loader.
  const id = useInertSiblings(!!isActive && coversSiblings);
  if (!isActive) return null;

  return (
    <View id={id} {...LOADING_PROPS} {...rest} style={[styles.container, style]}>
      <View aria-hidden style={styles.content}>
        {Logo && <Logo />}
        {spinnerAnimation ? (
          <LoopingAnimation source={spinnerAnimation} resizeMode={resizeMode} style={styles.spinner} />
        ) : (
          <ActivityIndicator size={variant === 'Loader' ? 'large' : 'small'} color={color} style={styles.spinner} />
        )}
      </View>
    </View>
  );
}

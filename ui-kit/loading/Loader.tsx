import type { ComponentType } from 'react';
import { ActivityIndicator, View, type ViewProps } from 'react-native';
import { LOADING_PROPS } from '../accessibility/loadingProps';
import type { StylesOf } from '../styles/Style';
import { useColor } from '../theme/themeHooks';
import { defineStyles, useThemed } from '../theme/useThemed';
import { LoopingAnimation, type LoopingAnimationProps } from './LoopingAnimation';
import { useInertSiblings } from './useInertSiblings';

export const DEFAULT_LOADER_VARIANT = 'Loader';

const defaultStyles = defineStyles({
  container: { overlay: 'basic', alignItems: 'center', justifyContent: 'center' },
  content: { alignItems: 'center', justifyContent: 'center' },
  spinner: { width: 128, height: 128 },
});

export interface LoaderProps extends ViewProps {
  isActive?: boolean;
  /** `Loader` covers a page. For a part of a page, use `SpinnerLoader`, which leaves the rest usable. */
  variant?: 'Loader' | 'SpinnerLoader';
  spinnerAnimation?: LoopingAnimationProps['source'];
  resizeMode?: LoopingAnimationProps['resizeMode'];
  logoComponent?: ComponentType;
  styles?: StylesOf<typeof defaultStyles>;
}

export function Loader({ variant = DEFAULT_LOADER_VARIANT, ...ownProps }: LoaderProps) {
  const [props, styles] = useThemed(variant, ownProps, defaultStyles);
  const { isActive, spinnerAnimation, resizeMode, logoComponent: Logo, style, ...rest } = props;
  const color = useColor('primary.main');
  const coversSiblings = variant === 'Loader';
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

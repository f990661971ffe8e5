import { View, type ViewProps } from 'react-native';
import { Text } from '../elements/Text';
import { useDialog } from '../modals/useDialog';
import type { StylesOf } from '../styles/Style';
import { defineStyles, useThemed } from '../theme/useThemed';
import { LoopingAnimation, type LoopingAnimationProps } from './LoopingAnimation';

export enum ELoadingOverlayComponents {
  LoadingOverlay = 'LoadingOverlay',
}

const defaultStyles = defineStyles({
  overlay: { overlay: 'basic', top: 0, left: 0, backgroundColor: 'common.white', opacity: 0.8 },
  textContainer: {
    overlay: 'basic',
    top: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 20,
  },
  spinner: {},
  title: { font: 'primary.bold', fontSize: 28, lineHeight: 28, textTransform: 'uppercase', textAlign: 'center' },
  subtitle: { font: 'primary.main', textTransform: 'uppercase', textAlign: 'center' },
});

export interface LoadingOverlayProps {
  isActive?: boolean;
  title?: string;
  subtitle?: string;
  lottieViewSource?: LoopingAnimationProps['source'];
  styles?: StylesOf<typeof defaultStyles>;
}

// Takes the focus in browsers, so that Enter doesn't press the button behind the overlay again.
function Cover(props: ViewProps) {
  const dialogProps = useDialog();
  return <View aria-live="polite" {...dialogProps} {...props} />;
}

/** Covers its parent with a message, for example during a payment. */
export function LoadingOverlay(ownProps: LoadingOverlayProps) {
  const [props, styles] = useThemed(ELoadingOverlayComponents.LoadingOverlay, ownProps, defaultStyles);
  const { isActive, title, subtitle, lottieViewSource } = props;
  if (!isActive) return null;

  return (
    <>
      <View style={styles.overlay} />
      <Cover testID={`LoadingOverlay - isActive:${isActive}`} style={styles.textContainer}>
        {lottieViewSource ? (
          <LoopingAnimation testID="NobixSpinner" source={lottieViewSource} style={styles.spinner} />
        ) : null}
        <Text role="heading" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.subtitle}>{subtitle}</Text>
      </Cover>
    </>
  );
}

import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import { Text } from '../elements/Text';
import { Loader } from '../loading/Loader';
import type { StylesOf } from '../styles/Style';
import { defineStyles, useThemed } from '../theme/useThemed';

export enum EActivationCodeCardComponents {
  ActivationCodeCard = 'ActivationCodeCard',
}

const defaultStyles = defineStyles({
  cardContent: { width: '100%', height: 166, alignItems: 'center', justifyContent: 'center', gap: 24 },
  title: { font: 'primary.bold', fontSize: 14, lineHeight: 14, textAlign: 'center' },
  code: { font: 'primary.bold', fontSize: 36, lineHeight: 36, fontWeight: '900' },
  reactivateDealWrapper: { flexDirection: 'row', gap: 4 },
  reactivateDealText: { font: 'primary.main', fontSize: 14, lineHeight: 18 },
  countDown: { font: 'primary.bold', fontWeight: '700', fontSize: 14, lineHeight: 18, width: 50 },
  lastMinuteCountdown: { width: 50, top: 2 },
  loaderWrapper: { width: 32, height: 32 },
  loaderStyle: { width: 32, height: 32 },
});

export interface ActivationCodeCardProps extends Omit<ViewProps, 'children'> {
  activeCode?: string;
  /** Shows `timeLeft` without waiting for `activeCode`. */
  instoreRedemption?: boolean;
  isLoading?: boolean;
  timerBannerTitle?: string;
  /** The text before `timeLeft`, such as "The code remains active for". */
  reactivateTitle?: string;
  timeLeft?: ReactNode;
  isLastMinute?: boolean;
  loaderTitle?: string;
  styles?: StylesOf<typeof defaultStyles>;
}

/** Shows the code that redeems a deal in the restaurant, or a spinner while it loads. */
export function ActivationCodeCard(ownProps: ActivationCodeCardProps) {
  const [props, styles] = useThemed(EActivationCodeCardComponents.ActivationCodeCard, ownProps, defaultStyles);
  const {
    activeCode,
    instoreRedemption,
    isLoading,
    timerBannerTitle,
    reactivateTitle,
    timeLeft,
    isLastMinute,
    loaderTitle,
    style,
    ...rest
  } = props;
  const isReady = (instoreRedemption || activeCode) && !isLoading;

  return (
    <View testID="ActivationCodeCard - CardContent" {...rest} style={[styles.cardContent, style]}>
      {isReady ? (
        <>
          <Text testID="ActivationCodeCard - Title" style={styles.title}>
            {timerBannerTitle}
          </Text>
          <Text testID="ActivationCodeCard - Code" style={styles.code}>
            {activeCode}
          </Text>
          <View style={styles.reactivateDealWrapper}>
            <Text testID="ActivationCodeCard - ReactivateDealText" style={styles.reactivateDealText}>
              {reactivateTitle}
            </Text>
            <Text
              testID="ActivationCodeCard - Countdown"
              style={isLastMinute ? styles.lastMinuteCountdown : styles.countDown}
            >
              {timeLeft}
            </Text>
          </View>
        </>
      ) : (
        <>
          <Text testID="ActivationCodeCard - Loader" style={styles.title}>
            {loaderTitle}
          </Text>
          <View style={styles.loaderWrapper}>
            <Loader variant="SpinnerLoader" isActive aria-label={loaderTitle} style={styles.loaderStyle} />
          </View>
        </>
      )}
    </View>
  );
}

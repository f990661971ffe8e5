// Simple stand-ins for the animations of Visa and Mastercard. To show the real ones, call their SDKs here.
import { type Ref, useImperativeHandle, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { isBrowser } from '../device/os';
import { haptics } from '../haptics/haptics';
import { createCallRecorder } from '../standIn/serviceCalls';

export type ConfirmationViewHandle = {
  /** Resolves with false if the animation was interrupted, and rejects if it can't be played. */
  startAnimation: (isSoundEnabled?: boolean) => Promise<boolean>;
};

export type ConfirmationViewProps = {
  isSoundEnabled: boolean;
  isHapticFeedbackEnabled: boolean;
  checkmarkMode: 'checkmark' | 'none';
  merchant: {
    merchantName: string;
    merchantId: string;
    countryCode: string;
    city: string;
    merchantCategoryCodes: string[];
  };
  style?: StyleProp<ViewStyle>;
  ref?: Ref<ConfirmationViewHandle>;
};

const record = createCallRecorder('cardNetworks');

const DURATION_MS = 1000;

let failsNext = false;

/** For tests, because the SDKs of Visa and Mastercard can fail, too. */
export function failNextCardAnimation(): void {
  failsNext = true;
}

function ConfirmationView({ network, colour, style, ref, ...settings }: ConfirmationViewProps & Look) {
  const [progress] = useState(() => new Animated.Value(0));

  useImperativeHandle(ref, () => ({ startAnimation: () => play(progress, network, settings) }));

  const scale = progress.interpolate({ inputRange: [0, 0.35, 0.5, 1], outputRange: [0.3, 1.1, 1, 1] });
  const opacity = progress.interpolate({ inputRange: [0, 0.3, 1], outputRange: [0, 1, 1] });
  return (
    <Animated.View aria-hidden style={[styles.view, style, { opacity }]}>
      {settings.checkmarkMode === 'checkmark' ? (
        <Animated.View style={[styles.disc, { backgroundColor: colour, transform: [{ scale }] }]}>
          <View style={styles.tick} />
        </Animated.View>
      ) : null}
      <Text style={[styles.network, { color: colour }]}>{network}</Text>
    </Animated.View>
  );
}

type Look = { network: string; colour: string };

function play(progress: Animated.Value, network: string, settings: ConfirmationViewProps): Promise<boolean> {
  record('startAnimation', network, settings);
  if (failsNext) {
    failsNext = false;
    return Promise.reject(new Error(`The ${network} animation could not be played`));
  }
  if (settings.isHapticFeedbackEnabled) void haptics.trigger('notificationSuccess');
  const timing = { toValue: 1, duration: DURATION_MS, easing: Easing.linear, useNativeDriver: !isBrowser };
  return new Promise((resolve) => Animated.timing(progress, timing).start(({ finished }) => resolve(finished)));
}

export const VisaView = (props: ConfirmationViewProps) => (
  <ConfirmationView {...props} network="Visa" colour="#1A3FA8" />
);

/** Silent. Mastercard's own animation also plays a short sound, the chime. */
export const MastercardChimeView = (props: ConfirmationViewProps) => (
  <ConfirmationView {...props} network="Mastercard" colour="#C8441C" />
);

const styles = StyleSheet.create({
  view: { alignItems: 'center', justifyContent: 'center', gap: 16 },
  disc: { width: 120, height: 120, borderRadius: 60, alignItems: 'center', justifyContent: 'center' },
  tick: {
    width: 56,
    height: 30,
    marginTop: -12,
    borderColor: 'white',
    borderLeftWidth: 9,
    borderBottomWidth: 9,
    transform: [{ rotate: '-45deg' }],
  },
  network: { fontSize: 28, fontWeight: '800' },
});

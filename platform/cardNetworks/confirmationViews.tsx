// Simple stand-ins for the animations with which Visa and Mastercard confirm a payment. To show the original
// animations, call the native SDKs here.
import { type Ref, useImperativeHandle, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { isBrowser } from '../device/os';
import { haptics } from '../haptics/haptics';
import { createCallRecorder } from '../standIn/serviceCalls';

/** The methods of the `ref` of `VisaView` and `MastercardChimeView`, the animations after a payment. */
export type ConfirmationViewHandle = {
  /** Resolves with true after the animation, or with false if it was interrupted. Rejects if it can't be played. */
  startAnimation: (isSoundEnabled?: boolean) => Promise<boolean>;
};

/** The props of `VisaView` and `MastercardChimeView`, which show an animation after a payment. */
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

/** Makes the next card animation fail. Tests use this, because the SDKs of Visa and Mastercard can fail, too. */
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

/** Shows a simple animation after a payment with a Visa card. */
export const VisaView = (props: ConfirmationViewProps) => (
  <ConfirmationView {...props} network="Visa" colour="#1A3FA8" />
);

/**
 * Shows a simple, silent animation after a payment with a Mastercard. Mastercard's own animation also plays a short
 * sound, the chime.
 */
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

import { isBrowser } from '@corvane/platform';
import {
  AnimatedBoxShadowContainer,
  HeaderButton,
  Input,
  KeyboardAvoidingView,
  Overlay,
  OverridableButton,
  Paragraph,
} from '@corvane/ui-kit';
import { useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { LONG_TEXT, Page, Sample } from '../Sample';

/** Small components that mostly serve as parts of larger ones, such as `Overlay` in modals. */
export function BuildingBlocksPage() {
  const [note, setNote] = useState('');
  const [presses, setPresses] = useState(0);
  const [opacity] = useState(() => new Animated.Value(1));

  function fadeIn() {
    opacity.setValue(0);
    Animated.timing(opacity, { toValue: 1, useNativeDriver: !isBrowser }).start();
  }

  return (
    <KeyboardAvoidingView style={styles.fill}>
      <Page>
        <Sample title="OverridableButton, AnimatedBoxShadowContainer">
          <OverridableButton variant="FilledButton" text="Fade in" onPress={fadeIn} />
          <AnimatedBoxShadowContainer style={[styles.card, { opacity }]}>
            <Paragraph>{LONG_TEXT}</Paragraph>
          </AnimatedBoxShadowContainer>
        </Sample>
        <Sample title={`HeaderButton, Overlay (pressed ${presses})`} style={styles.dimmed}>
          <HeaderButton iconName="close" accessibilityLabel="Close" onPress={() => setPresses(presses + 1)} />
          <Overlay onPress={() => setPresses(presses + 1)} />
        </Sample>
        <Sample title="Input in a KeyboardAvoidingView: empty, error, disabled" style={styles.fields}>
          <Input accessibilityLabel="Note" placeholder="Add a note" value={note} onChange={setNote} />
          <Input accessibilityLabel="Promo code" value="FREE" error="Unknown code" />
          <Input accessibilityLabel="Dish" value={LONG_TEXT} isDisabled />
        </Sample>
      </Page>
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  card: { padding: 20 },
  dimmed: { height: 120, padding: 10, backgroundColor: 'rgba(0, 0, 0, 0.2)' },
  fields: { gap: 0 },
});

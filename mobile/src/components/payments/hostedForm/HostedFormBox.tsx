import { SKIPPED_BY_KEYBOARD, Touchable } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { HostedForm, type HostedFormProps } from './HostedForm';
import { useFormAboveKeyboard } from './useFormAboveKeyboard';

type Props = HostedFormProps & {
  height: number;
  /** Blocks the form's own button with a cover, for example while a field outside the form is invalid. */
  isButtonCovered?: boolean;
  /** Called when the customer presses the blocked button. Then show which fields outside the form are invalid. */
  onPressCover?: () => void;
};

/** Pass the `height` that the form reports, because the form itself can't scroll. */
export function HostedFormBox({ height, isButtonCovered, onPressCover, ...form }: Props) {
  const noteTop = useFormAboveKeyboard();

  return (
    <View testID="hostedFormBox" onLayout={noteTop} style={{ height }}>
      <HostedForm {...form} />
      {isButtonCovered ? (
        <Touchable
          {...SKIPPED_BY_KEYBOARD}
          testID="payButtonOverlay"
          activeOpacity={1}
          onPress={onPressCover}
          style={styles.payButtonOverlay}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  payButtonOverlay: {
    position: 'absolute',
    bottom: 0,
    width: '100%',
    height: 70,
    backgroundColor: 'white',
    opacity: 0.3,
  },
});

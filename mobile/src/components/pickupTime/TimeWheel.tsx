import { useSelectedTime } from '@corvane/core';
import { PickerSheet, useColor } from '@corvane/ui-kit';
import { Picker } from '@react-native-picker/picker';
import { StyleSheet } from 'react-native';
import { font } from '../../theme/textStyle';
import type { TimePickerProps } from './TimePickerProps';

/** How an iPhone asks for a time: turn, then confirm. */
export function TimeWheel({ title, entries, chosen, onChoose, onCancel }: TimePickerProps) {
  const { selectedTime, setSelectedTime } = useSelectedTime(chosen);
  const color = useColor('common.black');
  // A wheel whose value is not on offer rests on its first entry, and that is what the customer confirms.
  const shown = (entries.find(({ value }) => value === selectedTime) ?? entries[0])?.value;

  return (
    <PickerSheet title={title} onCancel={onCancel} onConfirm={() => (shown ? onChoose(shown) : onCancel())}>
      <Picker
        testID="timeWheel"
        accessibilityLabel={title}
        selectedValue={shown}
        onValueChange={setSelectedTime}
        itemStyle={{ color }}
        style={styles.wheel}
      >
        {entries.map(({ value, label }) => (
          <Picker.Item key={value} value={value} label={label} color={color} />
        ))}
      </Picker>
    </PickerSheet>
  );
}

const styles = StyleSheet.create({
  // A browser draws a drop-down, which has no height of its own to speak of.
  wheel: { ...font('paragraph'), minHeight: 48, margin: 20, fontSize: 18 },
});

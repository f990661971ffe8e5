import { useState } from 'react';
import { FlatList } from 'react-native';
import { Text } from '../../elements/Text';
import { Touchable } from '../../elements/Touchable';
import { Icon } from '../../icon/Icon';
import { useTransformConfigStyle } from '../../theme/themeHooks';
import { defineStyles } from '../../theme/useThemed';
import { PickerSheet } from './PickerSheet';
import { useFocusOnChosen } from './useFocusOnChosen';

const ROW_HEIGHT = 48;
const ROWS_IN_SIGHT = 6;

const defaultStyles = defineStyles({
  row: { height: ROW_HEIGHT, flexDirection: 'row', alignItems: 'center', gap: 12, paddingHorizontal: 20 },
  chosenRow: { backgroundColor: 'grey.1' },
  text: { flex: 1, font: 'primary.main', fontSize: 16 },
});

interface OptionPickerProps {
  title?: string;
  options: readonly string[];
  value?: string;
  onPick: (option: string) => void;
  onCancel: () => void;
}

export function OptionPicker({ title, options, value, onPick, onCancel }: OptionPickerProps) {
  const styles = useTransformConfigStyle(defaultStyles);
  const listId = useFocusOnChosen();
  const chosenAt = options.indexOf(value ?? '');
  // Scroll only to an option that is far down.
  const [startRow, setStartRow] = useState(chosenAt >= ROWS_IN_SIGHT * 2 ? chosenAt - ROWS_IN_SIGHT / 2 : undefined);

  return (
    <PickerSheet title={title} onCancel={onCancel}>
      <FlatList
        id={listId}
        role="radiogroup"
        aria-label={title}
        data={options}
        keyExtractor={(option, index) => `${index} ${option}`}
        getItemLayout={(_, index) => ({ index, length: ROW_HEIGHT, offset: ROW_HEIGHT * index })}
        initialNumToRender={ROWS_IN_SIGHT * 2}
        windowSize={7}
        initialScrollIndex={startRow}
        // Otherwise, `FlatList` could show no rows after a jump to the top with the Home key.
        onScroll={() => setStartRow(undefined)}
        renderItem={({ item, index }) => (
          <Touchable
            role="radio"
            aria-checked={index === chosenAt}
            onPress={() => onPick(item)}
            style={[styles.row, index === chosenAt && styles.chosenRow]}
          >
            <Text numberOfLines={2} style={styles.text}>
              {item}
            </Text>
            {index === chosenAt && <Icon name="check" size={14} color="common.black" />}
          </Touchable>
        )}
      />
    </PickerSheet>
  );
}

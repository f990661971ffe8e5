import {
  Icon,
  NativeModal,
  OPEN_PICKER_ID,
  Overlay,
  Paragraph,
  ParagraphStrong,
  Touchable,
  useColor,
  useFocusOnChosen,
} from '@corvane/ui-kit';
import { FlatList, StyleSheet, View } from 'react-native';
import { colors } from '../../theme/colors/colors';

type TimeListProps = {
  title?: string;
  entries: { value: string; label: string }[];
  /** If no entry has this value, no entry is marked. */
  chosen: string;
  onChoose: (value: string) => void;
  onCancel: () => void;
};

const LIST_HEIGHT = 300;
const ROW_HEIGHT = 40;
const ROW_GAP = 8;
const ROW_PITCH = ROW_HEIGHT + ROW_GAP;
const ROWS_IN_SIGHT = Math.floor(LIST_HEIGHT / ROW_PITCH);

/** Don't use a picker wheel: customers who confirmed before the wheel had stopped got a wrong time. */
export function TimeList({ title, entries, chosen, onChoose, onCancel }: TimeListProps) {
  const veil = `${useColor('common.black')}aa`;
  const chosenAt = entries.findIndex(({ value }) => value === chosen);
  const listId = useFocusOnChosen();

  return (
    <NativeModal navigationBarTranslucent animationType="fade" aria-label={title} onRequestClose={onCancel}>
      <View style={[styles.screen, { backgroundColor: veil }]} onAccessibilityEscape={onCancel}>
        <Overlay testID="pickerBackdrop" onPress={onCancel} style={StyleSheet.absoluteFill} />
        <View id={OPEN_PICKER_ID} style={styles.card}>
          <ParagraphStrong role="heading" style={styles.title}>
            {title}
          </ParagraphStrong>
          <View style={styles.list}>
            <Overlay onPress={onCancel} style={StyleSheet.absoluteFill} />
            <FlatList
              id={listId}
              role="radiogroup"
              aria-label={title}
              data={entries}
              keyExtractor={({ value }) => value}
              getItemLayout={(_, index) => ({ index, length: ROW_PITCH, offset: ROW_PITCH * index })}
              initialScrollIndex={chosenAt >= ROWS_IN_SIGHT ? chosenAt - ROWS_IN_SIGHT / 2 : undefined}
              style={styles.rows}
              renderItem={({ item: { value, label }, index }) => (
                <Touchable
                  role="radio"
                  aria-checked={index === chosenAt}
                  onPress={() => onChoose(value)}
                  hitSlop={ROW_GAP / 2}
                  style={[styles.row, index === chosenAt && styles.chosenRow]}
                >
                  <Paragraph numberOfLines={1} style={styles.label}>
                    {label}
                  </Paragraph>
                  {index === chosenAt && <Icon name="check" size={14} color="common.black" />}
                </Touchable>
              )}
            />
          </View>
        </View>
      </View>
    </NativeModal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 24 },
  card: {
    flexShrink: 1,
    width: '100%',
    maxWidth: 400,
    overflow: 'hidden',
    borderRadius: 4,
    backgroundColor: colors.white,
  },
  title: { paddingHorizontal: 20, paddingVertical: 16, borderBottomWidth: 1, borderColor: colors.gray2 },
  list: { height: LIST_HEIGHT, flexShrink: 1 },
  // A press below the last row must reach the `Overlay`, which closes the modal.
  rows: { flexGrow: 0 },
  row: {
    height: ROW_HEIGHT,
    marginVertical: ROW_GAP / 2,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 20,
  },
  chosenRow: { backgroundColor: colors.gray1 },
  label: { flex: 1 },
});

/*
 * Draws search suggestions as a scrolling column of pressable rows with two texts each. The item
 * type is left to the caller, whose functions supply the key and both texts, and a press hands
 * back the item itself.
 */
import { Text, View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { Touchable } from '../elements/Touchable';
import type { AnyStyle, StylesOf } from '../styles/Style';
import { useComponent } from '../theme/themeHooks';
import { defineStyles, useThemedStyles } from '../theme/useThemed';

export enum ESearchBarListComponents {
  SearchBarList = 'SearchBarList',
}

const defaultStyles = defineStyles({
  wrapper: { flex: 1 },
  scroll: { paddingBottom: 20 },
  listItem: { paddingTop: 24 },
  mainText: { font: 'primary.bold', fontSize: 14, lineHeight: 18, color: 'common.black' },
  secondaryText: { font: 'primary.main', fontSize: 14, lineHeight: 18, color: 'grey.6' },
});

export interface SearchBarListProps<Item> {
  list: readonly Item[];
  /**
   * Must be unique within the list, because it becomes the row's React key.
   */
  getId: (item: Item) => string;
  /**
   * Also goes into the row's testID, so rows with equal main texts share that ID.
   */
  getMainText: (item: Item) => string;
  getSecondaryText: (item: Item) => string;
  onItemPress: (item: Item) => void;
  style?: AnyStyle;
  styles?: StylesOf<typeof defaultStyles>;
}

/** The suggestions below a search field. */
export function SearchBarList<Item>(props: SearchBarListProps<Item>) {
  const { list, getId, getMainText, getSecondaryText, onItemPress, style } = props;
  const { baseStyles } = useComponent(ESearchBarListComponents.SearchBarList);
  const styles = useThemedStyles(defaultStyles, baseStyles, props.styles);

  // With "handled", a tap on a row counts while the keyboard is open; by default the first tap
  // would merely close the keyboard. The bottom padding belongs to the scrolled content, so it
  // appears after the last row.
  return (
    <View style={[styles.wrapper, style]}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.scroll}>
        {list.map((item) => (
          <Touchable
            key={getId(item)}
            testID={`store-${getMainText(item)}`}
            onPress={() => onItemPress(item)}
            style={styles.listItem}
          >
            <Text style={styles.mainText}>{getMainText(item)}</Text>
            <Text style={styles.secondaryText}>{getSecondaryText(item)}</Text>
          </Touchable>
        ))}
      </ScrollView>
    </View>
  );
}

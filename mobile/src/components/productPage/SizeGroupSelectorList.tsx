/*
 * Draws a product's sizes as a row of equally wide buttons. Each size is a product of its own: its
 * `size` gives the button's name and decides whether it is marked, and its `id` is what a press
 * reports. Entries without an `id` are left out, and the selection itself belongs to the caller.
 */
import type { MenuProduct } from '@corvane/core';
import { FlatButton } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { palette } from '../../theme/colors/palette';

type Props = {
  productGroup?: readonly Partial<Pick<MenuProduct, 'id' | 'size'>>[];
  /** The current product's `size`, which is an id in the menu's `sizeGroups`. */
  selectedGroup?: string;
  onPress: (productId: string) => void;
};

/** `onPress` gets the id of the product that has the pressed size. */
export function SizeGroupSelectorList({ productGroup = [], selectedGroup, onPress }: Props) {
  if (productGroup.length === 0) return null;

  return (
    <View
      role="group"
      aria-label={t('productSize.size')}
      testID="productSizeContainer"
      style={[styles.frame, styles.row]}
    >
      {productGroup.map(({ id, size }) =>
        id ? (
          <View key={id} style={[styles.frame, styles.cell]}>
            <GroupSelectorButton size={size} isSelected={size === selectedGroup} onPress={() => onPress(id)} />
          </View>
        ) : null,
      )}
    </View>
  );
}

/**
 * The name is read with a hook, which can't be called inside `map` for a list whose length may
 * change, so each button needs its own component.
 */
function GroupSelectorButton({
  size,
  isSelected,
  onPress,
}: {
  size?: string;
  isSelected: boolean;
  onPress: () => void;
}) {
  const name = useAppSelector(select.menu.sizeGroupName(size));
  // For example, "selected - large" for the selected size "Large".
  const testID = `${isSelected ? 'selected' : 'unselected'} - ${name.toLowerCase()}`;
  return <FlatButton text={name} isSelected={isSelected} testID={testID} onPress={onPress} />;
}

/**
 * The row and its cells each draw a border of 0.5, so two lines that touch look like one of 1.
 */
const styles = StyleSheet.create({
  frame: { borderWidth: 0.5, borderColor: palette.grey[4] },
  row: { flexDirection: 'row', marginTop: 30, marginBottom: 20 },
  cell: { flex: 1 },
});

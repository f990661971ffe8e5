/*
 * Shows a count between a subtract and an add button. It has no state and checks no limits: the
 * parent supplies the count, decides when each button is disabled and changes the count in its
 * callbacks.
 */
import { Icon, type IconName, patchTestId, Subheader3, Touchable, type TouchableProps } from '@corvane/ui-kit';
import { StyleSheet, View } from 'react-native';
import { t } from '../../locales/t';
import { palette } from '../../theme/colors/palette';

/**
 * `disabled` is taken out of the props to choose the colour of the icon and the border, so it must
 * be passed on to `Touchable` explicitly. Without that, the button would look disabled but still
 * react.
 */
function IconButton({ icon, disabled, ...rest }: TouchableProps & { icon: IconName }) {
  const color = disabled ? palette.grey[4] : palette.primary.main;

  return (
    <Touchable hitSlop={10} {...rest} disabled={disabled} style={[styles.button, { borderColor: color }]}>
      <Icon name={icon} size={12} color={color} />
    </Touchable>
  );
}

type Props = {
  id: string;
  /** Screen readers say this name with each of the two buttons. */
  name: string;
  count: number;
  onAdd: () => void;
  onSubtract: () => void;
  isAddDisabled: boolean;
  isSubtractDisabled: boolean;
};

/**
 * The count is a polite live region, so screen readers can announce a new number after a press
 * without moving the focus from the button.
 */
export function Counter({ id, name, count, onAdd, onSubtract, isAddDisabled, isSubtractDisabled }: Props) {
  return (
    <View style={styles.row}>
      <IconButton
        icon="subtract"
        aria-label={t('bag.decrease', { name })}
        testID={patchTestId(`condiment subtract - ${id}`, isSubtractDisabled)}
        disabled={isSubtractDisabled}
        onPress={onSubtract}
      />
      <Subheader3 testID={`condiment count - ${id}`} aria-live="polite" style={styles.count}>
        {count}
      </Subheader3>
      <IconButton
        icon="add"
        aria-label={t('bag.increase', { name })}
        testID={patchTestId(`condiment add - ${id}`, isAddDisabled)}
        disabled={isAddDisabled}
        onPress={onAdd}
      />
    </View>
  );
}

/**
 * The fixed width of the count keeps the buttons in place when the number gets another digit, for
 * example from 9 to 10.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  button: { borderWidth: 1, borderRadius: 18, padding: 6 },
  count: { width: 30, marginHorizontal: 10, textAlign: 'center' },
});

import { View } from 'react-native';
import { Text } from '../elements/Text';
import { Icon } from '../icon/Icon';
import { composeStyles } from '../styles/composeStyles';
import { definedOnly } from '../styles/definedOnly';
import type { StylesOf } from '../styles/Style';
import type { ColorToken, ComponentThemeEntry, ThemeStyles } from '../theme/ThemeObject';
import { useComponent } from '../theme/themeHooks';
import { defineStyles, useThemedStyles } from '../theme/useThemed';
import { EInputComponents } from './inputEnums';
import { Label } from './Label';
import { PickerTouchable } from './pickers/PickerTouchable';

const defaultStyles = defineStyles({
  container: { borderWidth: 1, height: 50, justifyContent: 'center', paddingLeft: 20, borderColor: 'grey.6' },
  errorContainer: { borderColor: 'error.main' },
  text: { fontSize: 16, font: 'secondary.main', lineHeight: 24 },
  errorText: {},
  chevron: {},
  labelContainer: {},
  label: {},
  labelRequired: {},
  labelOptional: {},
});

export interface PickupFieldProps {
  value?: string;
  label?: string;
  isRequired?: boolean;
  shouldHideLabel?: boolean;
  onPick?: () => void;
  hasError?: boolean;
  showChevron?: boolean;
  chevronColor?: ColorToken;
  /** `errorContainer` and `errorText` are ignored unless `replaceStyles` is false. */
  styles?: StylesOf<typeof defaultStyles>;
  /** If false, `styles` are merged with the default styles. */
  replaceStyles?: boolean;
}

export function usePickupFieldBaseStyles(baseStyles?: ThemeStyles) {
  return useThemedStyles(defaultStyles, baseStyles);
}

/** Shows any selected value, such as the pickup time. `onPick` must open a picker. */
export function PickupField(ownProps: PickupFieldProps) {
  const { baseProps, baseStyles } = useComponent<ComponentThemeEntry<PickupFieldProps>>(EInputComponents.PickupField);
  const props = { ...baseProps, ...ownProps };
  const { value, label = '', hasError, replaceStyles = true } = props;
  const base = usePickupFieldBaseStyles(baseStyles);
  const styles = replaceStyles ? { ...base, ...definedOnly(props.styles ?? {}) } : composeStyles(base, props.styles);
  const { errorContainer, errorText } = replaceStyles ? base : styles;
  const { labelContainer, labelRequired, labelOptional } = styles;

  return (
    <View>
      {!props.shouldHideLabel && (
        <Label
          label={label}
          isRequired={props.isRequired}
          styles={{ container: labelContainer, label: styles.label, labelRequired, labelOptional }}
          testID={`${label} Label`}
        />
      )}
      <PickerTouchable label={props.label} value={value} onPress={props.onPick} testID={`${label}Field`}>
        <View testID="pickupFieldBox" style={[styles.container, hasError && errorContainer]}>
          <Text style={[styles.text, hasError && errorText]}>{value}</Text>
        </View>
        {props.showChevron && <Icon name="expand_more" size={10} color={props.chevronColor} style={styles.chevron} />}
      </PickerTouchable>
    </View>
  );
}

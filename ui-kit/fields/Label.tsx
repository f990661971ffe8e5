import { View, type ViewProps } from 'react-native';
import { Text } from '../elements/Text';
import type { AnyStyle, StylesOf } from '../styles/Style';
import { defineStyles, useThemed } from '../theme/useThemed';
import { EInputComponents } from './inputEnums';

export const DEFAULT_LABEL_REQUIRED_TEXT = '*';
/** Shown only with `isLabelNeeded`. */
export const DEFAULT_LABEL_OPTIONAL_TEXT = '(Optional)';

const labelText = { font: 'primary.main', fontSize: 12, color: 'grey.6' };

const defaultStyles = defineStyles({
  container: { flexDirection: 'row', alignItems: 'center', gap: 4, marginBottom: 6 },
  label: { ...labelText, flexShrink: 1 },
  labelDefault: {},
  labelDisabled: { opacity: 0.7 },
  labelRequired: labelText,
  labelOptional: labelText,
});

/** Lets `children`, such as a tooltip, wrap to the next line. */
const WRAPS = { flexWrap: 'wrap' } as const;

export interface LabelProps extends Omit<ViewProps, 'style'> {
  label?: string;
  isRequired?: boolean;
  /** Shows "optional" if the field isn't required. */
  isLabelNeeded?: boolean;
  /** Adds the theme's `labelDefault` style. */
  isDefaultLabel?: boolean;
  isDisabled?: boolean;
  requiredText?: string;
  optionalText?: string;
  /** The style of the text. */
  style?: AnyStyle;
  styles?: StylesOf<typeof defaultStyles>;
}

export function Label(ownProps: LabelProps) {
  const [props, styles] = useThemed(EInputComponents.Label, ownProps, defaultStyles);
  const {
    label,
    isRequired,
    isLabelNeeded,
    isDefaultLabel,
    isDisabled,
    style,
    children,
    requiredText = DEFAULT_LABEL_REQUIRED_TEXT,
    optionalText = DEFAULT_LABEL_OPTIONAL_TEXT,
    ...rest
  } = props;
  if (!label && !children) return null;

  return (
    <View {...rest} style={[styles.container, children ? WRAPS : undefined]}>
      <Text style={[styles.label, isDefaultLabel && styles.labelDefault, isDisabled && styles.labelDisabled, style]}>
        {label}
      </Text>
      {isRequired && (
        <Text accessibilityLabel="Required" style={styles.labelRequired}>
          {requiredText}
        </Text>
      )}
      {!isRequired && isLabelNeeded && <Text style={styles.labelOptional}>{optionalText}</Text>}
      {children}
    </View>
  );
}

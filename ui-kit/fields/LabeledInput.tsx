import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { AnyStyle, StylesOf } from '../styles/Style';
import { defineStyles, useThemed } from '../theme/useThemed';
import { Dropdown } from './Dropdown';
import type { FormInputDescriptor } from './FormInputDescriptor';
import { Input, type InputProps } from './Input';
import { EInputComponents, EInputTypes } from './inputEnums';
import { Label } from './Label';

const defaultStyles = defineStyles({ wrapper: {}, input: {} });

export interface LabeledInputProps
  extends Omit<InputProps, 'styles'>,
    Pick<FormInputDescriptor, 'label' | 'type' | 'dataset' | 'isTooltipRequired'> {
  isDefaultLabel?: boolean;
  isOptionalLabelNeeded?: boolean;
  /** `false` hides the label. Screen readers still read it. */
  keepLabel?: boolean;
  tooltip?: ReactNode;
  style?: AnyStyle;
  styles?: StylesOf<typeof defaultStyles>;
}

/** A text field or a drop-down, with its label. */
export function LabeledInput(ownProps: LabeledInputProps) {
  const [props, styles] = useThemed(EInputComponents.LabelledInput, ownProps, defaultStyles);
  const {
    label = '',
    isDefaultLabel,
    isOptionalLabelNeeded,
    keepLabel = true,
    isTooltipRequired,
    tooltip,
    type,
    dataset,
    style,
    inputStyle,
    keyboardType = 'default',
    returnKeyType = 'default',
    ...field
  } = props;

  return (
    <View style={[styles.wrapper, style]}>
      {keepLabel && (
        <Label
          label={label}
          isRequired={field.isRequired}
          isDefaultLabel={isDefaultLabel}
          isLabelNeeded={isOptionalLabelNeeded}
          isDisabled={field.isDisabled}
          testID={`${label} Label`}
        >
          {isTooltipRequired ? tooltip : null}
        </Label>
      )}
      {type === EInputTypes.DROPDOWN ? (
        <Dropdown
          accessibilityLabel={label || undefined}
          value={field.value}
          dataset={dataset}
          onChange={field.onChange}
          error={field.error}
          errorId={field.errorId}
          isDisabled={field.isDisabled}
          colors={field.colors}
        />
      ) : (
        <Input
          accessibilityLabel={label || field.placeholder}
          testID={`${field.placeholder ?? ''} Field`}
          {...field}
          keyboardType={keyboardType}
          returnKeyType={returnKeyType}
          inputStyle={[styles.input, inputStyle]}
        />
      )}
    </View>
  );
}

import { View, type ViewProps } from 'react-native';
import type { FormInputDescriptor } from '../fields/FormInputDescriptor';
import type { StylesOf } from '../styles/Style';
import { defineStyles, useThemed } from '../theme/useThemed';
import { ControlledInput, type ControlledInputProps } from './ControlledInput';

export enum EInputsRowComponents {
  InputsRow = 'InputsRow',
}

export const DEFAULT_INPUT_CELL_ELEMENT_MARGIN = 18;

const defaultStyles = defineStyles({ wrapper: { flexDirection: 'row' }, input: {}, lastItem: {} });

type ForEveryField =
  'control' | 'errors' | 'handleOnBlur' | 'colors' | 'renderWrapperComponent' | 'wrapperProps' | 'pickupDateStyles';

export interface InputsRowProps extends ViewProps, Pick<ControlledInputProps, ForEveryField> {
  inputs: readonly FormInputDescriptor[];
  nonLastElementMargin?: number;
  styles?: StylesOf<typeof defaultStyles>;
}

export function InputsRow(ownProps: InputsRowProps) {
  const [props, styles] = useThemed(EInputsRowComponents.InputsRow, ownProps, defaultStyles);
  const {
    inputs,
    nonLastElementMargin: marginRight = DEFAULT_INPUT_CELL_ELEMENT_MARGIN,
    style,
    control,
    errors,
    handleOnBlur,
    colors,
    renderWrapperComponent,
    wrapperProps,
    pickupDateStyles,
    ...rest
  } = props;
  const forEveryField = {
    control,
    errors,
    handleOnBlur,
    colors,
    renderWrapperComponent,
    wrapperProps,
    pickupDateStyles,
  };

  return (
    <View {...rest} style={[styles.wrapper, style]}>
      {inputs.map((input, index) => (
        <ControlledInput
          key={input.name}
          {...forEveryField}
          input={input}
          style={[
            { flex: input.view?.flex ?? 1 },
            index === inputs.length - 1 ? styles.lastItem : [styles.input, { marginRight }],
          ]}
        />
      ))}
    </View>
  );
}

import { Checkbox } from '../selection/Checkbox';
import { RadioButton } from '../selection/RadioButton';
import type { ColorToken } from '../theme/ThemeObject';

/** `radio` allows only one selected item. */
export enum EActiveElement {
  checkbox = 0,
  radio = 1,
}

export interface SelectionControlProps {
  title?: string;
  type?: EActiveElement;
  selected?: boolean;
  disabled?: boolean;
  checkmarkColors?: { tickColor?: ColorToken; backgroundColor?: ColorToken };
  onPress?: () => void;
}

export function SelectionControl({ title, type, selected, disabled, checkmarkColors, onPress }: SelectionControlProps) {
  const { tickColor, backgroundColor } = checkmarkColors ?? {};
  const kind = type === EActiveElement.radio ? 'radioButton' : 'checkbox';
  const control = {
    itemName: title,
    isActive: selected,
    disabled,
    onPress,
    testID: `${title}-${kind}${selected ? 'Selected' : ''}`,
  };

  return type === EActiveElement.radio ? (
    <RadioButton {...control} dotColor={tickColor} backgroundColor={backgroundColor} />
  ) : (
    <Checkbox
      {...control}
      variant="CheckboxLarge"
      iconActiveColor={tickColor}
      activeBackgroundColor={backgroundColor}
    />
  );
}

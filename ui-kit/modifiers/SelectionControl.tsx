import { Checkbox } from '../selection/Checkbox';
import { RadioButton } from '../selection/RadioButton';
import type { ColorToken } from '../theme/ThemeObject';

/**
 * The type of a `SelectionControl`: check box or radio button. Use `radio` if customers can select only one item. The
 * name is historical.
 */
export enum EActiveElement {
  checkbox = 0,
  radio = 1,
}

export interface SelectionControlProps {
  title?: string;
  type?: EActiveElement;
  selected?: boolean;
  disabled?: boolean;
  /** The colors of a selected control: its tick or dot, and its background. */
  checkmarkColors?: { tickColor?: ColorToken; backgroundColor?: ColorToken };
  onPress?: () => void;
}

/** A check box or a radio button. */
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

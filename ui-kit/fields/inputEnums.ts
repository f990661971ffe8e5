/** The keys under which the theme sets the styles and default props of form fields. */
export enum EInputComponents {
  Label = 'Label',
  /** Default props of all text fields. To set their styles, use `Input`. */
  BaseInput = 'BaseInput',
  /** Text fields with a mask, such as phone numbers. Card numbers use `MaskedNumber`. */
  MaskedBase = 'MaskedBase',
  /** Text fields for card numbers. */
  MaskedNumber = 'MaskedNumber',
  Input = 'Input',
  Dropdown = 'Dropdown',
  LabelledInput = 'LabelledInput',
  PickupDate = 'PickupDate',
  ControlledInput = 'ControlledInput',
  PickupField = 'PickupField',
}

/** The kinds of fields that open a picker. All other fields are text fields. */
export enum EInputTypes {
  DROPDOWN = 'dropdown',
  DATEPICKER = 'datepicker',
}

/** The components' keys in the theme. */
export enum EInputComponents {
  Label = 'Label',
  BaseInput = 'BaseInput',
  MaskedBase = 'MaskedBase',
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

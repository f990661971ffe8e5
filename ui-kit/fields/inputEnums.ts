/** The keys under which the theme sets the styles and default props of form fields. */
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

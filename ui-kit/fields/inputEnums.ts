export enum EInputComponents {
  Label = 'Label',
  /** The default props of all text fields. Their styles are in `Input`. */
  BaseInput = 'BaseInput',
  /** Text fields with a mask, except card numbers. */
  MaskedBase = 'MaskedBase',
  /** Card numbers. */
  MaskedNumber = 'MaskedNumber',
  Input = 'Input',
  Dropdown = 'Dropdown',
  LabelledInput = 'LabelledInput',
  PickupDate = 'PickupDate',
  ControlledInput = 'ControlledInput',
  PickupField = 'PickupField',
}

/** The kinds of fields that open a picker. All others are text fields. */
export enum EInputTypes {
  DROPDOWN = 'dropdown',
  DATEPICKER = 'datepicker',
}

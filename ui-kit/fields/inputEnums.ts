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

export enum EInputTypes {
  DROPDOWN = 'dropdown',
  DATEPICKER = 'datepicker',
}

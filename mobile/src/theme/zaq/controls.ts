import { os } from '@corvane/platform';
import type { ThemeComponents } from '@corvane/ui-kit';
import { DEVICE_WIDTH, defaultDeviceWidth } from '../constants';
import { centredRow } from '../shared/boxes';
import { checkboxLarge } from '../shared/checkbox';
import {
  boxedDropdownStyles,
  commonDropdownProps,
  createLabelStyles,
  fieldBox,
  formCommonProps,
  pickupDateCommonProps,
} from '../shared/fields';
import { commonPriceButtonProps, commonPriceButtonStyles } from '../shared/prices';
import { upper } from '../textStyle';
import { baseLegacyButtonTextStyle } from './buttons';
import { readableAccent } from './typography';

const plain = { font: 'secondary.main' };
const black = { color: 'common.black' };

export const zaqControls: ThemeComponents = {
  Label: {
    baseStyles: createLabelStyles('secondary.main', {
      label: 'common.black',
      labelRequired: 'error.main',
      labelOptional: 'grey.6',
    }),
  },
  Input: {
    baseStyles: { input: { ...fieldBox, ...plain, ...black, fontSize: 16, ...(os === 'ios' && { lineHeight: 16 }) } },
  },
  ControlledInput: {
    baseStyles: { errorMessage: plain, helpMessage: { font: 'secondary.medium', color: 'grey.6', marginTop: -15 } },
  },
  Dropdown: { baseStyles: boxedDropdownStyles, baseProps: commonDropdownProps },
  PickupDate: { baseStyles: { placeholder: plain, text: plain }, baseProps: pickupDateCommonProps },
  BaseForm: { baseStyles: { error: plain, pickerText: plain, pickerPlaceholder: plain }, baseProps: formCommonProps },
  SearchBarList: { baseStyles: { mainText: { font: 'secondary.bold' }, secondaryText: plain } },
  // The white tick of a checkbox can't be seen on the pale accent color.
  CheckboxLarge: {
    ...checkboxLarge,
    baseStyles: {
      ...checkboxLarge.baseStyles,
      active: { backgroundColor: 'common.black', borderColor: 'common.black' },
    },
  },
  RadioButton: { baseProps: { backgroundColor: 'common.black', activeBorderColor: 'common.black' } },
  StepperButton: { baseProps: { defaultIconColor: 'common.black' } },
  PressableText: {
    baseStyles: { text: { lineHeight: 18, ...upper }, subtitle: plain },
    baseProps: { accentColor: readableAccent },
  },
  Tabs: { baseStyles: { tabName: { font: 'primary.bold' }, activeBorder: { backgroundColor: 'primary.main' } } },
  LabelledButton: { baseStyles: { labelText: plain } },
  FlatButton: { baseStyles: { selectedText: black, unselectedText: black, subText: baseLegacyButtonTextStyle } },
  PriceButton: {
    baseStyles:
      DEVICE_WIDTH < defaultDeviceWidth
        ? { priceStyle: { ...plain, marginHorizontal: 3 }, totalDiscountPriceContainer: centredRow }
        : commonPriceButtonStyles,
    baseProps: commonPriceButtonProps,
  },
};

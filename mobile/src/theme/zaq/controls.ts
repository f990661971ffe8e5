import { os } from '@corvane/platform';
import { getFontStyleForWeight, type ThemeComponents } from '@corvane/ui-kit';
import { checkboxLarge } from '../common/checkbox';
import {
  boxedDropdownStyles,
  commonDropdownProps,
  fieldBox,
  formCommonProps,
  labelStyles,
  pickupDateCommonProps,
} from '../common/fields';
import { commonPriceButtonProps, commonPriceButtonStyles } from '../common/prices';
import { DEVICE_WIDTH, defaultDeviceWidth } from '../constants';
import { upper } from '../textStyle';
import { baseLegacyButtonTextStyle } from './buttons';

const plain = { font: 'secondary.main' };
const black = { color: 'common.black' };

/** Fields, and what is pressed or chosen. */
export const zaqControls: ThemeComponents = {
  Label: {
    baseStyles: labelStyles('secondary.main', {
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
  CheckboxLarge: checkboxLarge,
  RadioButton: { baseProps: { backgroundColor: 'common.black', activeBorderColor: 'common.black' } },
  StepperButton: { baseProps: { defaultIconColor: 'common.black' } },
  PressableText: { baseStyles: { text: { lineHeight: 18, ...upper }, subtitle: plain } },
  Tabs: { baseStyles: { tabName: { font: 'primary.bold' }, activeBorder: { backgroundColor: 'primary.main' } } },
  LabelledButton: { baseStyles: { labelText: plain } },
  FlatButton: { baseStyles: { selectedText: black, unselectedText: black, subText: baseLegacyButtonTextStyle } },
  PriceButton: {
    baseStyles:
      DEVICE_WIDTH < defaultDeviceWidth
        ? { priceStyle: getFontStyleForWeight('Barlow', '400') }
        : commonPriceButtonStyles,
    baseProps: commonPriceButtonProps,
  },
};

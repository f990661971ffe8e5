/*
 * Sets the Mervos look of the ui-kit's form fields, pickers, tabs and price buttons. Shared props
 * and styles come first, and the entries here add the brand's fonts and colors. Two blacks are in
 * use: `common.black` is #000000 from the palette, but `mervosColors.black` is #2A221C, so
 * swapping one for the other changes the color on screen.
 */
import type { ThemeComponents, ThemeStyle } from '@corvane/ui-kit';
import { mervosColors } from '../colors/mervos';
import { checkboxLarge } from '../shared/checkbox';
import { commonDropdownProps, createLabelStyles, formCommonProps, pickupDateCommonProps } from '../shared/fields';
import { mergeStyles } from '../shared/mergeStyles';
import { commonPriceButtonProps, commonPriceButtonStyles } from '../shared/prices';
import { capitalized, size } from '../textStyle';
import { baseLegacyButtonTextStyle } from './buttons';

/**
 * Used for both the selected and the unselected text of `FlatButton`, so of the styles set here,
 * only the border color of `selectedButton` marks the selection.
 */
const flatButtonText: ThemeStyle = { font: 'primary.bold', fontSize: 16, ...capitalized, color: mervosColors.black };

/**
 * `CheckboxLarge` spreads the shared entry and then its `baseStyles` again. Without the second
 * spread, the new `baseStyles` would drop every shared style except `label`, which is replaced
 * here anyway.
 */
export const mervosControls: ThemeComponents = {
  Label: {
    baseStyles: createLabelStyles('primary.main', {
      label: 'grey.6',
      labelRequired: 'grey.6',
      labelOptional: 'grey.6',
      labelDefault: 'common.black',
    }),
  },
  Input: { baseStyles: { input: { font: 'primary.main', fontSize: 16, color: 'common.black', borderWidth: 1 } } },
  Dropdown: { baseStyles: { input: { height: 42 } }, baseProps: commonDropdownProps },
  PickupDate: {
    baseStyles: { container: { borderColor: mervosColors.black }, text: { font: 'primary.main' } },
    baseProps: pickupDateCommonProps,
  },
  PickupField: { baseStyles: { text: { font: 'primary.main' } } },
  BaseForm: {
    baseStyles: { pickerContainer: { height: 42, padding: 8, paddingLeft: 8, borderRadius: 0 } },
    baseProps: formCommonProps,
  },
  SearchBarList: { baseStyles: { mainText: { color: mervosColors.black } } },
  CheckboxLarge: { ...checkboxLarge, baseStyles: { ...checkboxLarge.baseStyles, label: { font: 'primary.main' } } },
  RadioButton: { baseProps: { backgroundColor: 'primary.main', activeBorderColor: 'primary.main' } },
  StepperButton: { baseProps: { defaultIconColor: 'primary.light' } },
  PressableText: { baseStyles: { text: size(18, 22) }, baseProps: { accentColor: 'primary.light' } },
  Tabs: { baseStyles: { tabName: { font: 'primary.bold' }, activeBorder: { backgroundColor: 'primary.light' } } },
  FlatButton: {
    baseStyles: {
      selectedButton: { borderColor: 'primary.light' },
      selectedText: flatButtonText,
      unselectedText: flatButtonText,
      subText: baseLegacyButtonTextStyle,
    },
  },
  PriceButton: {
    baseStyles: mergeStyles(commonPriceButtonStyles, { priceStyle: { color: 'common.white' } }),
    baseProps: commonPriceButtonProps,
  },
};

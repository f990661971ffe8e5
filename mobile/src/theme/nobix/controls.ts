import { os } from '@corvane/platform';
import type { CheckboxThemeEntry, FormInputDescriptor, ThemeComponents, ThemeStyle } from '@corvane/ui-kit';
import { DEVICE_WIDTH, defaultDeviceWidth } from '../constants';
import { leftCorners, rightCorners } from '../shared/boxes';
import { checkboxLarge, commonCheckboxStyles, commonProps } from '../shared/checkbox';
import {
  boxedDropdownStyles,
  commonDropdownProps,
  createLabelStyles,
  fieldBox,
  formCommonProps,
  pickupDateCommonProps,
} from '../shared/fields';
import { mergeStyles } from '../shared/mergeStyles';
import { commonPriceButtonProps, commonPriceButtonStyles } from '../shared/prices';
import { asWritten, size, underlined } from '../textStyle';
import { baseLegacyButtonTextStyle, buttonsDefaultContainer } from './buttons';

const plain = { font: 'secondary.main', color: 'common.black' };
const trueBlack = { color: '#000' };

const smallCheckbox = (inactive: ThemeStyle): CheckboxThemeEntry => ({
  baseStyles: {
    container: { ...commonCheckboxStyles.container, width: 18, height: 18, borderRadius: 4 },
    active: { backgroundColor: 'secondary.light', borderColor: 'secondary.light' },
    inactive,
  },
  baseProps: {
    baseProps: { ...commonProps, size: 18 },
    activeProps: { ...checkboxLarge.baseProps.activeProps, iconName: 'check-nobix' },
    inactiveProps: { ...checkboxLarge.baseProps.inactiveProps, iconName: 'cross-nobix' },
  },
});

const showInfoMessagePredicate = ({ name }: FormInputDescriptor) => name === 'email';

const priceButtonStyles =
  DEVICE_WIDTH < defaultDeviceWidth
    ? {
        ...commonPriceButtonStyles,
        priceStyle: { font: 'secondary.main', color: 'common.white' },
        textStyle: { fontSize: 16 },
      }
    : mergeStyles(commonPriceButtonStyles, { priceStyle: { color: 'common.white' } });

export const nobixControls: ThemeComponents = {
  Label: {
    baseStyles: createLabelStyles('primary.main', {
      label: 'common.black',
      labelRequired: 'error.main',
      labelOptional: 'grey.6',
    }),
  },
  Input: { baseStyles: { input: { ...fieldBox, padding: 8, ...plain, ...size(16, os === 'ios' ? 16 : 24) } } },
  ControlledInput: { baseStyles: { errorMessage: { marginTop: 8 } }, baseProps: { showInfoMessagePredicate } },
  Dropdown: { baseStyles: boxedDropdownStyles, baseProps: commonDropdownProps },
  PickupDate: {
    baseStyles: { placeholder: plain, text: { font: 'secondary.main' } },
    baseProps: pickupDateCommonProps,
  },
  BaseForm: {
    baseStyles: {
      pickerContainer: { borderStyle: 'solid', borderWidth: 1, justifyContent: 'center' },
      pickerText: { font: 'secondary.main', height: 24, paddingLeft: 0 },
      pickerPlaceholder: { font: 'secondary.main' },
    },
    baseProps: formCommonProps,
  },
  SearchBar: { baseStyles: { textInput: { ...plain, lineHeight: os === 'ios' ? 15 : 20 } } },
  SearchBarList: {
    baseStyles: {
      listItem: { paddingTop: 20 },
      mainText: { font: 'primary.bold', ...size(16, 24) },
      secondaryText: { ...plain, ...size(16, 24) },
    },
  },

  CheckboxLarge: checkboxLarge,
  Checkbox: smallCheckbox({ backgroundColor: 'common.white', borderColor: 'grey.4' }),
  FilledCheckbox: smallCheckbox({ backgroundColor: 'primary.dark', borderColor: 'primary.dark' }),
  Switch: { baseStyles: { trackColor: { false: 'grey.3', true: 'primary.main' }, thumbColor: 'common.white' } },
  RadioButton: { baseProps: { backgroundColor: 'common.accent', activeBorderColor: 'common.accent' } },
  StepperButton: { baseProps: { defaultIconColor: 'primary.main' } },
  PressableText: { baseStyles: { text: { marginRight: 10 } }, baseProps: { iconColor: 'common.black' } },
  Tabs: {
    baseStyles: {
      container: { justifyContent: 'center' },
      itemWrapper: { flex: 0, borderBottomWidth: 0, paddingHorizontal: 10 },
      activeTabName: { color: 'primary.main' },
      tabName: { font: 'primary.main', fontSize: 14, ...asWritten, ...underlined, color: 'common.black' },
      activeBorder: { backgroundColor: 'none' },
    },
    baseProps: { tabIconColor: 'grey.8', activeTabIconColor: 'primary.main' },
  },

  ButtonGroup: {
    baseStyles: {
      secondaryButton: rightCorners(0),
      primaryButton: leftCorners(0),
      singleSecondaryButton: rightCorners(buttonsDefaultContainer.borderRadius),
      singlePrimaryButton: leftCorners(buttonsDefaultContainer.borderRadius),
    },
  },
  FlatButton: {
    baseStyles: { selectedText: trueBlack, unselectedText: trueBlack, subText: baseLegacyButtonTextStyle },
  },
  PriceButton: { baseStyles: priceButtonStyles, baseProps: commonPriceButtonProps },
};

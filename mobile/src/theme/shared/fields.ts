import type { DropdownProps, PickupDateProps, ThemeStyle, ThemeStyles } from '@corvane/ui-kit';
import { isBrandIn } from '../../config/brand';
import { DISABLE_PICKUP_FIELD_BRANDS } from '../../config/features/checkout';
import { t } from '../../locales/t';
import { size, upper } from '../textStyle';
import { renderWrapperComponent } from './privacy';

/** `renderWrapperComponent` marks the field's value as private for session recordings. */
export const commonBaseInputProps = { renderWrapperComponent };
export const formCommonProps = { renderWrapperComponent };

export const commonDropdownProps: DropdownProps = { title: t('common.selectDropdownValue') };

export const pickupDateCommonProps: PickupDateProps = {
  renderWrapperComponent,
  todayLabel: t('common.today'),
  shouldDisableIfNotShowFutureOrder: isBrandIn(DISABLE_PICKUP_FIELD_BRANDS),
};

const commonLabelStyles = {
  fieldLabel: { ...size(12, 12), ...upper, color: 'grey.6' },
  cardLabel: { ...size(14, 14), ...upper, color: 'common.white' },
  buttonLabel: size(10, 12),
  containerStyle: { flexDirection: 'row' },
} satisfies ThemeStyles;

/** `colorOfPart` maps each part of the label, such as "labelRequired", to its color. */
export const createLabelStyles = (font: string, colorOfPart: Record<string, string>): ThemeStyles => ({
  ...commonLabelStyles,
  container: commonLabelStyles.containerStyle,
  ...Object.fromEntries(
    Object.entries(colorOfPart).map(([part, color]) => [part, { ...commonLabelStyles.fieldLabel, font, color }]),
  ),
});

/** For text fields and drop-downs at ZAQ and Nobix. */
export const fieldBox: ThemeStyle = {
  height: 50,
  borderWidth: 1,
  borderColor: 'common.black',
  borderRadius: 2,
  // Leaves room for larger letters.
  paddingVertical: 0,
  paddingLeft: 20,
  marginBottom: 23,
};

export const boxedDropdownStyles: ThemeStyles = {
  input: { ...fieldBox, justifyContent: 'center' },
  value: { font: 'secondary.main', color: 'common.black' },
  arrowDown: { top: '60%', color: 'common.black' },
};

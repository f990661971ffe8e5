import { type ComponentType, type ReactNode, useState } from 'react';
import { getDateText, toDateString } from '../dates/dateTexts';
import { definedOnly } from '../styles/definedOnly';
import type { StylesOf } from '../styles/Style';
import { defineStyles, useThemed } from '../theme/useThemed';
import { EInputComponents } from './inputEnums';
import { PickupDateField } from './PickupDateField';
import { DatePicker } from './pickers/DatePicker';
import { pickerDates } from './pickers/pickerDates';
import { type InputColors, useInputColors } from './useInputColors';
import type { WrappedValueProps } from './wrapperRenderer';

/** Despite its name, the default format of all date fields. */
export const DEFAULT_PICKUP_DATE_FORMAT = 'MM-DD';

const defaultStyles = defineStyles({
  container: { borderColor: 'common.black' },
  disabledContainer: { backgroundColor: 'grey.1', borderColor: 'grey.4' },
  errorContainer: {},
  text: { color: 'common.black' },
  disabledText: { color: 'grey.5' },
  errorText: {},
  placeholder: { color: 'grey.6', fontSize: 16, font: 'primary.main', lineHeight: 24 },
  disabledPlaceholder: {},
  errorPlaceholder: {},
  label: {},
});

/** For the component in `pickupWrapper`, which finds out whether customers can order for later. */
export interface PickupWrapperProps {
  /** Returns the field, which `shouldDisableIfNotShowFutureOrder` can disable unless `showFutureOrder` is true. */
  children: (flags: { showFutureOrder?: boolean }) => ReactNode;
}

export interface PickupDateProps extends WrappedValueProps {
  /** An ISO 8601 date and time if `timezone` is set. Otherwise, a date in the format `dateFormat`. */
  value?: string;
  defaultValue?: string;
  /** Without a `timezone`, begin with month and day, because the picker reads `value` in this order. */
  dateFormat?: string;
  timezone?: string;
  label?: string;
  /** For screen readers, if there is no `label`. */
  accessibilityLabel?: string;
  placeholder?: string;
  isRequired?: boolean;
  isLabelNeeded?: boolean;
  isDisabled?: boolean;
  error?: string;
  minimumDate?: Date;
  /** Today by default, so set this to allow future dates. */
  maximumDate?: Date;
  /** Called with the date in `dateFormat`. */
  onChange?: (text: string) => void;
  saveValue?: (text: string) => void;
  onDateSelect?: (date: Date) => void;
  colors?: InputColors;
  todayLabel?: string;
  /** Rendered around the field, and can disable it. */
  pickupWrapper?: ComponentType<PickupWrapperProps>;
  /** Has no effect without a `timezone`, for example on a birthday field. */
  shouldDisableIfNotShowFutureOrder?: boolean;
  styles?: StylesOf<typeof defaultStyles>;
}

const AlwaysOffered = ({ children }: PickupWrapperProps) => children({ showFutureOrder: true });

/** Despite its name, a field for any date, such as a birthday. */
export function PickupDate(ownProps: PickupDateProps) {
  // Leave out `undefined` props, which would override the theme's.
  const [props, styles] = useThemed(EInputComponents.PickupDate, definedOnly(ownProps), defaultStyles);
  const {
    dateFormat = DEFAULT_PICKUP_DATE_FORMAT,
    timezone,
    isDisabled,
    pickupWrapper: Wrapper = AlwaysOffered,
  } = props;
  const colors = useInputColors(props.colors);
  const [openPicker, setOpenPicker] = useState<ReturnType<typeof pickerDates>>();
  const hasError = Boolean(props.error);

  function confirm(date: Date) {
    const text = toDateString(date, dateFormat, timezone, true);
    setOpenPicker(undefined);
    props.onChange?.(text);
    props.saveValue?.(text);
    props.onDateSelect?.(date);
  }

  const stylesOfState = {
    container: [
      styles.container,
      isDisabled && styles.disabledContainer,
      hasError && [styles.errorContainer, definedOnly({ borderColor: colors.error })],
    ],
    text: [styles.text, isDisabled && styles.disabledText, hasError && styles.errorText],
    placeholder: [styles.placeholder, isDisabled && styles.disabledPlaceholder, hasError && styles.errorPlaceholder],
    label: styles.label,
  };

  return (
    <Wrapper {...ownProps}>
      {({ showFutureOrder }) => (
        <>
          <PickupDateField
            {...props}
            value={getDateText(props, dateFormat)}
            isOpen={openPicker !== undefined}
            // Without a `timezone`, the date isn't for an order, but a birthday, for example.
            isDisabled={isDisabled || Boolean(timezone && !showFutureOrder && props.shouldDisableIfNotShowFutureOrder)}
            onPick={() => setOpenPicker(pickerDates(props, new Date()))}
            styles={stylesOfState}
          />
          {openPicker && (
            <DatePicker
              {...openPicker}
              title={props.label}
              timezone={timezone}
              onConfirm={confirm}
              onCancel={() => setOpenPicker(undefined)}
            />
          )}
        </>
      )}
    </Wrapper>
  );
}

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

/**
 * The default format of date fields. They aren't only used for the pickup date, but also for a birthday, for example.
 */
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

/**
 * The props of a `pickupWrapper`. It calls `children` with `showFutureOrder`, which is true if orders for a later day
 * are possible.
 */
export interface PickupWrapperProps {
  children: (flags: { showFutureOrder?: boolean }) => ReactNode;
}

export interface PickupDateProps extends WrappedValueProps {
  /** If `timezone` is set, an ISO 8601 date and time. Otherwise, a date in the format `dateFormat`. */
  value?: string;
  defaultValue?: string;
  dateFormat?: string;
  timezone?: string;
  label?: string;
  /** The field's name for screen readers, if there is no `label`. */
  accessibilityLabel?: string;
  placeholder?: string;
  isRequired?: boolean;
  isLabelNeeded?: boolean;
  isDisabled?: boolean;
  error?: string;
  minimumDate?: Date;
  /** The latest date that the customer can pick. By default, the day on which the picker opens. */
  maximumDate?: Date;
  onChange?: (text: string) => void;
  saveValue?: (text: string) => void;
  onDateSelect?: (date: Date) => void;
  colors?: InputColors;
  todayLabel?: string;
  /** A component around the field that tells it whether orders for a later day are possible. */
  pickupWrapper?: ComponentType<PickupWrapperProps>;
  /**
   * Disables the field if orders for a later day aren't possible. Has no effect without a `timezone`, so that fields
   * for other dates, such as a birthday, stay enabled.
   */
  shouldDisableIfNotShowFutureOrder?: boolean;
  styles?: StylesOf<typeof defaultStyles>;
}

const AlwaysOffered = ({ children }: PickupWrapperProps) => children({ showFutureOrder: true });

/** A field that opens a date picker. It isn't only used for the pickup date, but also for a birthday, for example. */
export function PickupDate(ownProps: PickupDateProps) {
  // Remove `undefined` props. Otherwise, an `undefined` `renderWrapperComponent` would override the theme's wrapper,
  // which hides the value in session recordings.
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

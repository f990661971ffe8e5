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

/** Despite its name, this is the default format of all date fields. */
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
 * The props of the component that you pass as `pickupWrapper`. It must find out whether customers can order for later,
 * and return `children({ showFutureOrder })`.
 */
export interface PickupWrapperProps {
  /**
   * Returns the date field. Pass `showFutureOrder: true` if customers can order for later. Otherwise,
   * `shouldDisableIfNotShowFutureOrder` can disable the field.
   */
  children: (flags: { showFutureOrder?: boolean }) => ReactNode;
}

/** The props of `PickupDate`, a field for any date, such as a pickup day or a birthday. */
export interface PickupDateProps extends WrappedValueProps {
  /** If `timezone` is set, an ISO 8601 date and time. Otherwise, a date in the format `dateFormat`. */
  value?: string;
  defaultValue?: string;
  /**
   * The format of the shown date. Without a `timezone`, the format must begin with the month and the day, because the
   * picker reads `value` in this order.
   */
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
  /** The latest date that the customer can pick. The default is today, so set this prop to allow future dates. */
  maximumDate?: Date;
  /** Called with the picked date as a string in `dateFormat`. */
  onChange?: (text: string) => void;
  saveValue?: (text: string) => void;
  /** Like `onChange`, but called with a `Date`. */
  onDateSelect?: (date: Date) => void;
  colors?: InputColors;
  todayLabel?: string;
  /** A component that is rendered around the field, and can disable it (see `PickupWrapperProps`). */
  pickupWrapper?: ComponentType<PickupWrapperProps>;
  /**
   * Disables the field if customers can't order for later, according to `pickupWrapper`. Has no effect without a
   * `timezone`, for example on a birthday field.
   */
  shouldDisableIfNotShowFutureOrder?: boolean;
  styles?: StylesOf<typeof defaultStyles>;
}

const AlwaysOffered = ({ children }: PickupWrapperProps) => children({ showFutureOrder: true });

/** A field for any date, such as a pickup day or a birthday. A press opens a date picker. */
export function PickupDate(ownProps: PickupDateProps) {
  // Remove `undefined` props, because they would override the theme's props.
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
            // Without a `timezone`, the date isn't for an order, but a birthday, for example. Then it doesn't matter
            // whether customers can order for later.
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

import { DatePicker, pickerDates, shownDateText, toDateString } from '@corvane/ui-kit';
import { useState } from 'react';
import { useBrandFlag } from '../../config/Flag';
import { DISABLE_PICKUP_FIELD_BRANDS } from '../../config/features/checkout';
import { useAsTimePasses } from '../../hooks/time/useAsTimePasses';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { PickupField, type PickupFieldProps } from './PickupField';

export type PickupDateProps = Omit<PickupFieldProps, 'onPick'> & {
  defaultValue?: string;
  /** For the shown date and for the picked one. */
  dateFormat: string;
  /** With it `value` is an ISO 8601 instant; without, a text in `dateFormat`. */
  timezone?: string;
  minimumDate?: Date;
  /** By default the moment at which the picker opens. */
  maximumDate?: Date;
  onChange?: (text: string) => void;
  saveValue?: (text: string) => void;
  onDateSelect?: (date: Date) => void;
};

/** The kit's date field without its theme: the same rules, styled by the caller. */
export function PickupDate(props: PickupDateProps) {
  const { value = '', defaultValue, dateFormat, timezone, onChange, saveValue, onDateSelect } = props;
  const [openPicker, setOpenPicker] = useState<ReturnType<typeof pickerDates>>();
  const showFutureOrder = useAppSelector(select.remoteConfig.showFutureOrder);
  const needsFutureOrders = useBrandFlag(DISABLE_PICKUP_FIELD_BRANDS);
  const shownText = useAsTimePasses(() =>
    shownDateText({ value, defaultValue, timezone, todayLabel: t('common.today') }, dateFormat),
  );

  function confirm(date: Date) {
    const text = toDateString(date, dateFormat, timezone, true);
    setOpenPicker(undefined);
    onChange?.(text);
    saveValue?.(text);
    onDateSelect?.(date);
  }

  return (
    <>
      <PickupField
        {...props}
        value={shownText}
        isDisabled={props.isDisabled || (!!timezone && needsFutureOrders && !showFutureOrder)}
        onPick={() => setOpenPicker(pickerDates(props, new Date()))}
      />
      {openPicker ? (
        <DatePicker
          {...openPicker}
          title={props.label}
          timezone={timezone}
          onConfirm={confirm}
          onCancel={() => setOpenPicker(undefined)}
        />
      ) : null}
    </>
  );
}

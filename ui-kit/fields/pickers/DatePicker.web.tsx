import { DateTime } from 'luxon';
import { useRef } from 'react';
import { useColor } from '../../theme/themeHooks';
import type { DatePickerProps } from './DatePickerProps';
import { PickerSheet } from './PickerSheet';

const INPUT_STYLE = { margin: '24px 20px 40px', padding: 12, font: '18px system-ui', colorScheme: 'light' };

/** If a typed date is outside the allowed range, the browser shows a message. */
export function DatePicker({ title, date, minimumDate, maximumDate, timezone, onConfirm, onCancel }: DatePickerProps) {
  const field = useRef<HTMLInputElement>(null);
  const color = useColor('common.black');
  const inZone = (instant: Date) => DateTime.fromJSDate(instant, { zone: timezone ?? 'default' });
  const dayOf = (instant: Date) => inZone(instant).toISODate() ?? undefined;

  function confirm() {
    if (!field.current?.reportValidity()) return;
    const { year, month, day } = DateTime.fromISO(field.current.value);
    const picked = inZone(date).set({ year, month, day });
    onConfirm(DateTime.max(inZone(minimumDate), DateTime.min(picked, inZone(maximumDate))).toJSDate());
  }

  return (
    <PickerSheet title={title} onCancel={onCancel} onConfirm={confirm}>
      <input
        ref={field}
        type="date"
        required
        data-testid="datePicker"
        aria-label={title}
        defaultValue={dayOf(date)}
        min={dayOf(minimumDate)}
        max={dayOf(maximumDate)}
        onKeyDown={(event) => event.key === 'Enter' && confirm()}
        style={{ ...INPUT_STYLE, color }}
      />
    </PickerSheet>
  );
}

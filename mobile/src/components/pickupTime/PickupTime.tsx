import { isSameInstant } from '@corvane/core';
import { os } from '@corvane/platform';
import { useState } from 'react';
import { type ChosenTime, usePickupTimeDependencies } from '../../hooks/time/usePickupTimeDependencies';
import { format } from '../../utils/formatInZone';
import { firstTextInList, firstTextOnWheel } from './firstEntryText';
import { PickupTimeField, type PickupTimeFieldProps } from './PickupTimeField';
import { TimeList } from './TimeList';
import { TimeWheel } from './TimeWheel';

const TimePicker = os === 'ios' ? TimeWheel : TimeList;
const firstEntryText = os === 'ios' ? firstTextOnWheel : firstTextInList;

export type PickupTimeProps = ChosenTime &
  Pick<PickupTimeFieldProps, 'style' | 'shouldHideLabel' | 'showChevron' | 'disabled' | 'hasError'> & {
    /** The label of the field and the title of the list. */
    pickupTimeText?: string;
    /** In minutes. */
    preparationTime?: number;
    /** Called before the list opens. */
    onPick?: () => void;
    onSelectTime: (entry: string) => void;
  };

/** Shows the chosen pickup or delivery time, and opens the list of those on offer. */
export function PickupTime(props: PickupTimeProps) {
  const { time, timeslots, timeFormat, timezone, showAsapTime, pickupTimeText, preparationTime = 0 } = props;
  const { style, shouldHideLabel, showChevron, disabled, hasError, onPick, onSelectTime } = props;
  const { timeFormattedValue, ...situation } = usePickupTimeDependencies(props);
  const [isOpen, setIsOpen] = useState(false);

  function entryOf(value: string, index: number) {
    const clockTime = format(value, timeFormat, timezone);
    if (index > 0) return { value, label: clockTime };
    const isOnlyEntry = timeslots.length === 1;
    return { value, label: firstEntryText({ ...situation, clockTime, isOnlyEntry, showAsapTime, preparationTime }) };
  }

  function open() {
    onPick?.();
    setIsOpen(true);
  }

  function choose(entry: string) {
    onSelectTime(entry);
    setIsOpen(false);
  }

  return (
    <>
      <PickupTimeField
        {...{ style, shouldHideLabel, showChevron, disabled, hasError, isOpen }}
        isRequired
        label={pickupTimeText}
        value={timeFormattedValue}
        onPick={open}
      />
      {isOpen ? (
        <TimePicker
          title={pickupTimeText}
          entries={timeslots.map(entryOf)}
          // One instant has many spellings.
          chosen={timeslots.find((slot) => isSameInstant(slot, time)) ?? time}
          onChoose={choose}
          onCancel={() => setIsOpen(false)}
        />
      ) : null}
    </>
  );
}

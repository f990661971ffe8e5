import { isSameInstant } from '@corvane/core';
import { useState } from 'react';
import { type ChosenTime, usePickupTimeDependencies } from '../../hooks/time/usePickupTimeDependencies';
import { format } from '../../utils/time/formatInZone';
import { asapEntryText } from './asapEntryText';
import { PickupTimeField, type PickupTimeFieldProps } from './PickupTimeField';
import { TimeList } from './TimeList';

export type PickupTimeProps = ChosenTime &
  Pick<PickupTimeFieldProps, 'style' | 'shouldHideLabel' | 'showChevron' | 'disabled' | 'hasError'> & {
    /** The label of the field, and the title of the list of times. */
    pickupTimeText?: string;
    /** In minutes. */
    preparationTime?: number;
    onSelectTime: (entry: string) => void;
  };

export function PickupTime(props: PickupTimeProps) {
  const { time, timeslots, timeFormat, timezone, showAsapTime, pickupTimeText, preparationTime = 0 } = props;
  const { style, shouldHideLabel, showChevron, disabled, hasError, onSelectTime } = props;
  const { timeFormattedValue, startsWithAsap, showFutureOrder } = usePickupTimeDependencies(props);
  const [isOpen, setIsOpen] = useState(false);

  function entryOf(value: string, index: number) {
    const clockTime = format(value, timeFormat, timezone);
    if (index > 0 || !startsWithAsap) return { value, label: clockTime };
    return { value, label: asapEntryText({ clockTime, showFutureOrder, showAsapTime, preparationTime }) };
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
        onPick={() => setIsOpen(true)}
      />
      {isOpen ? (
        <TimeList
          title={pickupTimeText}
          entries={timeslots.map(entryOf)}
          // Compare the times as instants, because the same time can be written in several ways.
          chosen={timeslots.find((slot) => isSameInstant(slot, time)) ?? time}
          onChoose={choose}
          onCancel={() => setIsOpen(false)}
        />
      ) : null}
    </>
  );
}

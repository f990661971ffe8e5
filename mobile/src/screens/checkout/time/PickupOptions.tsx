/*
 * Lists the ways of picking up an order as a radio group. The options come from the store, but the
 * chosen one comes from the parent, which also has to save the new choice that `onChoose` reports.
 */
import type { EPickUpOptions } from '@corvane/core';
import { OptionItem } from '@corvane/ui-kit';
import { View } from 'react-native';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

type Props = { title: string; chosen?: EPickUpOptions; onChoose: (option: EPickUpOptions) => void };

/** Options that the restaurant has turned off are dimmed and can't be pressed. */
export function PickupOptions({ title, chosen, onChoose }: Props) {
  // `serviceType` serves as key, as selection and as reported value, so it must be unique in this
  // list.
  const options = useAppSelector(select.checkout.availablePickUpOptions);

  return (
    <View role="radiogroup" aria-label={title}>
      {options.map((option) => (
        <OptionItem
          key={option.serviceType}
          option={option}
          isActive={option.serviceType === chosen}
          handleSelect={() => onChoose(option.serviceType)}
        />
      ))}
    </View>
  );
}

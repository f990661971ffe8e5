import type { EPickUpOptions } from '@corvane/core';
import { OptionItem } from '@corvane/ui-kit';
import { View } from 'react-native';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

type Props = { title: string; chosen?: EPickUpOptions; onChoose: (option: EPickUpOptions) => void };

/**
 * The ways to pick up the order, such as at the drive-through. Options that the restaurant has turned off are disabled.
 */
export function PickupOptions({ title, chosen, onChoose }: Props) {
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

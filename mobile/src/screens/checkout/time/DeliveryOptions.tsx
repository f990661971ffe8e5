/*
 * Offers the two ways to hand over a delivery as a group of radio buttons. The selection lives in
 * the store, so a press dispatches the title and the matching option becomes active through the
 * selector.
 */
import { OptionItem } from '@corvane/ui-kit';
import { View } from 'react-native';
import { logDeliveryOptionEvent } from '../../../analytics/events/orderType';
import { t } from '../../../locales/t';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

const { setSelectedOptionForDelivery } = slices.checkout.actions;

/** The store holds an option by its title, which is what the driver reads. */
const deliveryOptions = () =>
  [
    {
      title: t('checkout.deliveryOptions.leaveAtDoor.title'),
      description: t('checkout.deliveryOptions.leaveAtDoor.description'),
    },
    {
      title: t('checkout.deliveryOptions.handItToMe.title'),
      description: t('checkout.deliveryOptions.handItToMe.description'),
    },
  ] as const;

export function DeliveryOptions() {
  const dispatch = useAppDispatch();
  // Holds a title, which is compared with the titles below. Nothing is active while it matches
  // neither.
  const chosen = useAppSelector(select.checkout.selectedOptionForDelivery);

  // The store and the analytics event receive the same title, so changing its wording affects
  // both.
  function choose(title: string) {
    dispatch(setSelectedOptionForDelivery(title));
    logDeliveryOptionEvent(title);
  }

  // The options are built during the render, so their texts are translated at that moment and not
  // when the module loads. The title is also the key, so the two must differ.
  return (
    <View role="radiogroup">
      {deliveryOptions().map((option) => (
        <OptionItem
          key={option.title}
          option={option}
          isActive={option.title === chosen}
          handleSelect={() => choose(option.title)}
        />
      ))}
    </View>
  );
}

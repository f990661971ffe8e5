import type { OrderRecord } from '@corvane/core';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

/** Returns `undefined` if the app doesn't know the option. */
export function useSelectedPickUpOption({ fulfillment }: OrderRecord) {
  const subType = fulfillment?.fulfillmentSubType;
  return useAppSelector((state) =>
    select.checkout.pickupOptions(state)?.find(({ serviceType }) => serviceType === subType),
  );
}

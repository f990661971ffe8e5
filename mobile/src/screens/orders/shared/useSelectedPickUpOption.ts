import type { OrderRecord } from '@corvane/core';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

/** The title and the picture of the order's pickup option, from the app's content. */
export function useSelectedPickUpOption({ fulfillment }: OrderRecord) {
  const subType = fulfillment?.fulfillmentSubType;
  return useAppSelector((state) =>
    select.checkout.pickupOptions(state)?.find(({ serviceType }) => serviceType === subType),
  );
}

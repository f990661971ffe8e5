import type { OrderRecord } from '@corvane/core';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

/** The content's entry, with title and picture, for the pickup option that the order was placed with. */
export function useSelectedPickUpOption({ fulfillment }: OrderRecord) {
  const subType = fulfillment?.fulfillmentSubType;
  return useAppSelector((state) =>
    select.checkout.pickupOptions(state)?.find(({ serviceType }) => serviceType === subType),
  );
}

import { ASAP } from '../../domain/constants/fulfillment';
import type { EPickUpOptions, EPickupType } from '../../domain/enums/orders';
import type { FulfillmentInfo, PickupOption } from '../../domain/records/content';
import type { TimeSlots } from '../../domain/records/store';
import type { TipOption } from '../../domain/records/tally';

/** A gift card's reload amount, and what is wrong with it. */
export type AmountChoice = { selected?: TipOption; errorMessage?: string };

/** Once the customer has chosen, changed or declined a tip, no pricing proposes another one. */
export type TipChoice = { selected?: TipOption; isCustomers?: boolean };

export type CheckoutState = {
  /** `ASAP`, an ISO date-time text, or the empty text for none. */
  fulfillmentTime: string;
  isAsap?: boolean;
  pickupType?: EPickupType;
  tips?: TipChoice;
  reloadAmount?: AmountChoice;
  selectedOptionForPickUp?: EPickUpOptions;
  selectedOptionForDelivery?: string;
  deliveryEnabled?: boolean;
  pickupTimeslotsEnabled?: boolean;
  timeslots?: TimeSlots;
  /** What "as soon as possible" means for pickup. */
  nextAvailableTimeslot?: string;
  /** What "as soon as possible" means for delivery. */
  deliveryAsapTime?: string;
  pickupInfo?: FulfillmentInfo;
  deliveryInfo?: FulfillmentInfo;
  pickupOptions?: PickupOption[];
};

export const checkoutInitialState: CheckoutState = { fulfillmentTime: ASAP };

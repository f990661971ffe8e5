import { ASAP } from '../../domain/constants/fulfillment';
import type { EPickUpOptions } from '../../domain/enums/orders';
import type { FulfillmentInfo, PickupOption } from '../../domain/records/content';
import type { TimeSlots } from '../../domain/records/store';
import type { ReloadOption, TipOption } from '../../domain/records/tally';

/** A gift card's reload amount, and what is wrong with it. */
export type AmountChoice = { selected?: ReloadOption; errorMessage?: string };

export type TipChoice = {
  selected?: TipOption;
  /** Once the customer has chosen, changed or declined a tip, no pricing proposes another one. */
  isCustomers?: boolean;
  /** It went out with an order. */
  isSent?: boolean;
};

export type CheckoutState = {
  /** The time that the customer has scheduled, an ISO text; `ASAP` or the empty text when nobody has chosen one. */
  fulfillmentTime: string;
  tips?: TipChoice;
  reloadAmount?: AmountChoice;
  /** What is chosen here went out with an order, and the customer has not been in checkout since. */
  isSent?: boolean;
  selectedOptionForPickUp?: EPickUpOptions;
  selectedOptionForDelivery?: string;
  deliveryEnabled?: boolean;
  pickupTimeslotsEnabled?: boolean;
  /** The restaurant whose times the next two are. */
  timesOf?: string;
  timeslots?: TimeSlots;
  /** The earliest pickup, for the brands whose back end names it. */
  nextAvailableTimeslot?: string;
  pickupInfo?: FulfillmentInfo;
  deliveryInfo?: FulfillmentInfo;
  pickupOptions?: PickupOption[];
};

export const checkoutInitialState: CheckoutState = { fulfillmentTime: ASAP };

import { ASAP } from '../../domain/constants/fulfillment';
import type { EOrderOption, EPickUpOptions } from '../../domain/enums/orders';
import type { FulfillmentInfo, PickupOption } from '../../domain/records/content';
import type { TimeSlots } from '../../domain/records/store';
import type { ReloadOption, TipOption } from '../../domain/records/tally';

/** `errorMessage` is never set. */
export type ReloadChoice = { selected?: ReloadOption; errorMessage?: string };

export type TipChoice = {
  selected?: TipOption;
  /** True if the customer has chosen, changed or declined the tip. The app then preselects no tip. */
  isCustomers?: boolean;
  /** True if an order was sent with this tip, which `clearSentTip` then deletes. */
  isSent?: boolean;
};

export type CheckoutState = {
  /** An ISO string, or `ASAP` if the customer has chosen no exact time. */
  fulfillmentTime: string;
  tips?: TipChoice;
  reloadAmount?: ReloadChoice;
  /** True while this data belongs to a sent order. Opening checkout again clears the flag, for the next order. */
  isSent?: boolean;
  selectedOptionForPickUp?: EPickUpOptions;
  selectedOptionForDelivery?: string;
  deliveryEnabled?: boolean;
  pickupTimeslotsEnabled?: boolean;
  /** The restaurant to which `timeslots` and `nextAvailableTimeslot` belong. */
  timesOf?: string;
  timeslots?: TimeSlots;
  /** The earliest possible pickup time. Only requested for `ZAQ`. */
  nextAvailableTimeslot?: string;
  /** When `timeslots` and `nextAvailableTimeslot` (`next`) arrived, as timestamps. */
  timesLoadedAt?: Partial<Record<EOrderOption | 'next', number>>;
  /** When the last price request was sent, as a timestamp. */
  timesUsedAt?: number;
  pickupInfo?: FulfillmentInfo;
  deliveryInfo?: FulfillmentInfo;
  pickupOptions?: PickupOption[];
};

export const checkoutInitialState: CheckoutState = { fulfillmentTime: ASAP };

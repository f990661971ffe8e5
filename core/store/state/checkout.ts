import { ASAP } from '../../domain/constants/fulfillment';
import type { EPickUpOptions } from '../../domain/enums/orders';
import type { FulfillmentInfo, PickupOption } from '../../domain/records/content';
import type { TimeSlots } from '../../domain/records/store';
import type { ReloadOption, TipOption } from '../../domain/records/tally';

/** The selected amount for topping up a gift card. `errorMessage` is never set at present. */
export type ReloadChoice = { selected?: ReloadOption; errorMessage?: string };

/** The selected tip for the order, and whether the customer or the app has selected it. */
export type TipChoice = {
  selected?: TipOption;
  /** True if the customer has chosen, changed or declined the tip. Then the app doesn't preselect a tip. */
  isCustomers?: boolean;
  /** True if an order was sent with this tip. `clearSentTip` deletes such a tip, but keeps a tip for the next order. */
  isSent?: boolean;
};

export type CheckoutState = {
  /**
   * The pickup or delivery time that the customer has chosen (ISO string). `ASAP` if they have chosen no exact time.
   */
  fulfillmentTime: string;
  tips?: TipChoice;
  reloadAmount?: ReloadChoice;
  /**
   * True if an order was sent, and the data in this slice still belongs to this order. Opening checkout again clears
   * the flag, because the data then belongs to the next order.
   */
  isSent?: boolean;
  selectedOptionForPickUp?: EPickUpOptions;
  selectedOptionForDelivery?: string;
  deliveryEnabled?: boolean;
  pickupTimeslotsEnabled?: boolean;
  /** The id of the restaurant to which `timeslots` and `nextAvailableTimeslot` belong. */
  timesOf?: string;
  timeslots?: TimeSlots;
  /** The earliest possible pickup time. The app requests it only for `ZAQ`, so the other brands have no value here. */
  nextAvailableTimeslot?: string;
  pickupInfo?: FulfillmentInfo;
  deliveryInfo?: FulfillmentInfo;
  pickupOptions?: PickupOption[];
};

export const checkoutInitialState: CheckoutState = { fulfillmentTime: ASAP };

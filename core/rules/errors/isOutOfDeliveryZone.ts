import { textAt } from '../values/isRecord';

export const OUT_OF_DELIVERY_ZONE = 'Selected location is not in delivery zone.';

/** Whether a failed look-up of a delivery place was answered at all: the place is served by no restaurant. */
export const isOutOfDeliveryZone = (error: unknown) => textAt(error, 'error') === OUT_OF_DELIVERY_ZONE;

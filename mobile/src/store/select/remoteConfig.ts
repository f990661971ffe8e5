import { remoteSwitch } from '@corvane/core';

export const enablePickupAndDeliveryButtons = remoteSwitch('enablePickupAndDeliveryButtons');

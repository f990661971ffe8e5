/*
 * Chooses the pickup steps for an order through a chain of sources in which the first match wins.
 * The order's own instructions come first, then the configured steps, then fixed texts for two
 * brands, and last the steps stored with the fulfillment or the default list. Moving a check
 * changes which source wins.
 */
import { DEFAULT_PICKUP_INSTRUCTIONS, type OrderRecord } from '@corvane/core';
import { BuildConfig } from '../../../config/BuildConfig';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { BRANDS_WITH_PICKUP_OPTIONS } from '../../../config/features/checkout';
import { t } from '../../../locales/t';

type PickupSituation = {
  order: Pick<OrderRecord, 'instructions' | 'fulfillment'>;
  /** From the app's configuration. These steps can change after the check-in. */
  configuredSteps?: readonly string[];
  /** True until the customer has checked in, even while it is too early for that. */
  expectsCheckIn: boolean;
  /** After the check-in, `order.instructions` (such as "Check in") are outdated. */
  hasArrived?: boolean;
  stallNumber?: number | null;
};

function lastStepAtStall({ expectsCheckIn, stallNumber }: PickupSituation): string {
  if (expectsCheckIn) return t('orders.orderDetails.pickupInstructionsList.checkIn');
  // `== null` matches both null and undefined, so any number, even 0, selects the text for a
  // customer who has checked in.
  return stallNumber == null
    ? t('orders.orderDetails.pickupInstructionsList.locateButton')
    : t('orders.orderDetails.pickupInstructionsList.checkedIn');
}

export function getPickupSteps(situation: PickupSituation, brand = BuildConfig.BRAND): readonly string[] {
  const { order, configuredSteps = [], hasArrived } = situation;
  // An empty list doesn't count as instructions, so the search goes on. Vedevoz skips this source
  // even if the order has instructions.
  if (order.instructions?.length && !hasArrived && brand !== BRAND_IDS.Vedevoz) return order.instructions;
  if (configuredSteps.length > 0 && isBrandIn(BRANDS_WITH_PICKUP_OPTIONS, brand)) return configuredSteps;

  if (brand === BRAND_IDS.Nobix) {
    return [
      t('orders.orderDetails.pickupInstructionsList.arrive'),
      t('orders.orderDetails.pickupInstructionsList.park'),
      lastStepAtStall(situation),
    ];
  }
  if (brand === BRAND_IDS.ZAQ) {
    return [
      t('orders.orderDetails.pickupInstructionsList.proceedToCounter'),
      t('orders.orderDetails.pickupInstructionsList.tellTheTeam'),
    ];
  }
  // Reached by brands without fixed texts above. An empty stored list is treated like a missing
  // one.
  const own = order.fulfillment?.pickupInstructions;
  return own?.length ? own : DEFAULT_PICKUP_INSTRUCTIONS;
}

import { type ApplicationConfig, ETipType, type ReloadOption, roundToCents } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useEffect, useState } from 'react';
import { t } from '../../../../locales/t';
import { slices } from '../../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';

const { setSelectedReloadAmount } = slices.checkout.actions;

function returnReloadAmountOptions(suggested: Record<string, number>, minimum: number) {
  const fixed = Object.entries(suggested).map(([id, amount]) => ({ id, amount, currency: '$', type: ETipType.fixed }));
  const text = t('checkout.reloadGiftCard.other');
  const other: ReloadOption = { id: '4', currency: '$', type: ETipType.variable, text };
  return { options: [...fixed, other], preselected: fixed.find(({ amount }) => amount >= minimum) ?? other };
}

/**
 * Returns the lowest and the highest amount for topping up a gift card. `shortfall` is what the card lacks to pay the
 * order.
 */
export function getReloadLimits(shortfall: number, { minReloadAmount = 0, maxReloadAmount }: ApplicationConfig) {
  const minimum = roundToCents(Math.max(shortfall, minReloadAmount));
  // `canCover` is false if even the highest amount is too low for the order.
  return { minimum, maximum: maxReloadAmount, canCover: maxReloadAmount === undefined || minimum <= maxReloadAmount };
}

/** Returns the suggested amounts for topping up a gift card, and the chosen amount. */
export function useReloadAmount(shortfall: number) {
  const dispatch = useAppDispatch();
  const config = useAppSelector(select.applicationConfig.configSelector);
  const selectedReloadAmount = useAppSelector(select.checkout.selectedReloadAmount);
  const { minimum, maximum, canCover } = getReloadLimits(shortfall, config);
  const { options, preselected } = returnReloadAmountOptions(config.suggestReloadAmountOptions ?? {}, minimum);

  // Preselect another amount only if `minimum` rises above its highest value so far. If `minimum` falls, for example
  // after a discount, keep the customer's choice.
  const [highestMinimum, setHighestMinimum] = useState(minimum);
  if (minimum > highestMinimum) setHighestMinimum(minimum);
  const preselect = useEventCallback(() => void dispatch(setSelectedReloadAmount(preselected)));
  // Preselect an amount for the top-up. The stored amount may be from an earlier order, or below the new minimum.
  useEffect(preselect, [preselect, highestMinimum]);

  const chosen = Number(selectedReloadAmount?.amount);
  const amount = Number.isFinite(chosen) ? roundToCents(chosen) : minimum;
  return {
    options,
    selectedReloadAmount,
    onSetReloadAmountHandler: (option: ReloadOption) => void dispatch(setSelectedReloadAmount(option)),
    amount,
    minimum,
    maximum,
    canCover,
    isTooLow: amount < minimum,
    isTooHigh: maximum !== undefined && amount > maximum,
  };
}

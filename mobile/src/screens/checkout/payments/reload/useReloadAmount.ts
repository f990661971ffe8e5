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
 * order, so the customer must add at least this amount. If the highest amount is too low for that, `canCover` is false.
 */
export function getReloadLimits(shortfall: number, { minReloadAmount = 0, maxReloadAmount }: ApplicationConfig) {
  const minimum = roundToCents(Math.max(shortfall, minReloadAmount));
  return { minimum, maximum: maxReloadAmount, canCover: maxReloadAmount === undefined || minimum <= maxReloadAmount };
}

/** Returns the amounts from which the customer can choose to top up a gift card, and the chosen one. */
export function useReloadAmount(shortfall: number) {
  const dispatch = useAppDispatch();
  const config = useAppSelector(select.applicationConfig.configSelector);
  const selectedReloadAmount = useAppSelector(select.checkout.selectedReloadAmount);
  const { minimum, maximum, canCover } = getReloadLimits(shortfall, config);
  const { options, preselected } = returnReloadAmountOptions(config.suggestReloadAmountOptions ?? {}, minimum);

  // Preselect an amount at the start, because the Redux store may still contain the amount for an earlier order.
  // Preselect again if the order's price rises. If the price falls, keep the customer's choice.
  const [covered, setCovered] = useState(minimum);
  if (minimum > covered) setCovered(minimum);
  const preselect = useEventCallback(() => void dispatch(setSelectedReloadAmount(preselected)));
  useEffect(preselect, [preselect, covered]);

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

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

/** `shortfall` is what the gift card lacks to pay the order. */
export function getReloadLimits(shortfall: number, { minReloadAmount = 0, maxReloadAmount }: ApplicationConfig) {
  const minimum = roundToCents(Math.max(shortfall, minReloadAmount));
  // `canCover` is false if even the highest amount is too low for the order.
  return { minimum, maximum: maxReloadAmount, canCover: maxReloadAmount === undefined || minimum <= maxReloadAmount };
}

export function useReloadAmount(shortfall: number) {
  const dispatch = useAppDispatch();
  const config = useAppSelector(select.applicationConfig.configSelector);
  const selectedReloadAmount = useAppSelector(select.checkout.selectedReloadAmount);
  const { minimum, maximum, canCover } = getReloadLimits(shortfall, config);
  const { options, preselected } = returnReloadAmountOptions(config.suggestReloadAmountOptions ?? {}, minimum);

  // Preselect another amount only if `minimum` reaches a new high. If `minimum` falls, keep the customer's choice.
  const [highestMinimum, setHighestMinimum] = useState(minimum);
  if (minimum > highestMinimum) setHighestMinimum(minimum);
  const preselect = useEventCallback(() => void dispatch(setSelectedReloadAmount(preselected)));
  // The stored amount may be from an earlier order, or below the new minimum.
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

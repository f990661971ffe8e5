import { ETipType, roundToCents, type TipOption } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useEffect } from 'react';
import { t } from '../../../../locales/t';
import { slices } from '../../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../../store/hooks';
import { select } from '../../../../store/select/select';

const { setSelectedReloadAmount, clearSelectedReloadAmount } = slices.checkout.actions;

const TYPED_AMOUNT = '(\\.|\\d+)(\\d+|\\.\\d{1,2})?';

function returnReloadAmountOptions(suggested: Record<string, number>, shortfall: number) {
  const fixed = Object.entries(suggested).map(([id, amount]) => ({ id, amount, currency: '$', type: ETipType.fixed }));
  const text = t('checkout.reloadGiftCard.other');
  const other = { id: '4', amount: shortfall, currency: '$', type: ETipType.variable, text, regex: TYPED_AMOUNT };
  return { options: [...fixed, other], preselected: fixed.find(({ amount }) => amount > shortfall) ?? other };
}

/** The choice of how much to reload. Without a choice the amount is the shortfall. */
export function useReloadAmount(shortfall: number) {
  const dispatch = useAppDispatch();
  const {
    suggestReloadAmountOptions = {},
    minReloadAmount,
    maxReloadAmount,
  } = useAppSelector(select.applicationConfig.configSelector);
  const selectedReloadAmount = useAppSelector(select.checkout.selectedReloadAmount);
  const { options, preselected } = returnReloadAmountOptions(suggestReloadAmountOptions, shortfall);

  // The choice is stored with the checkout, so one from an earlier order must be replaced.
  const preselect = useEventCallback(() => void dispatch(setSelectedReloadAmount(preselected)));
  useEffect(preselect, [preselect, shortfall]);

  function onSetReloadAmountHandler(option: TipOption) {
    const isSecondPress = option.id === selectedReloadAmount?.id && option.type !== ETipType.variable;
    dispatch(isSecondPress ? clearSelectedReloadAmount() : setSelectedReloadAmount(option));
  }

  const chosen = Number(selectedReloadAmount?.amount);
  const amount = Number.isFinite(chosen) ? roundToCents(chosen) : shortfall;
  return {
    options,
    selectedReloadAmount,
    onSetReloadAmountHandler,
    amount,
    limits: { min: minReloadAmount, max: maxReloadAmount },
    isTooLow: amount < shortfall,
    isTooHigh: maxReloadAmount !== undefined && amount > maxReloadAmount,
  };
}

import { ETipType, type RootState, type TipOption } from '@corvane/core';
import { useEventCallback } from '@corvane/ui-kit';
import { useEffect } from 'react';
import { logSelectedTip } from '../../../analytics/events/payment';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { ORDER_DETAILS_TIPS_ENABLED } from '../../../config/features/orders';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { getInitialTip, getTipError, withNoTip } from './tipRules';

const { setSelectedTip, setTipErrorMessage, clearSelectedTip } = slices.checkout.actions;

const offersNoTip = (state: RootState) =>
  isBrandIn(BRAND_IDS.ZAQ) &&
  select.applicationConfig.isNoTipOptionAllowed(state) &&
  select.remoteConfig.showNoTip(state) &&
  !select.user.isDelivery(state);

/** The tips on offer and the chosen one. There are none to offer while a tip would not be charged. */
export function useTips(isPriced: boolean) {
  const dispatch = useAppDispatch();
  const tally = useAppSelector(select.tally.tallyOriginal);
  const selectedTip = useAppSelector(select.checkout.selectedTip);
  const tipError = useAppSelector(select.checkout.tipErrorMessage);
  const isDelivery = useAppSelector(select.user.isDelivery);
  const hasNoTipOption = useAppSelector(offersNoTip);
  const isAllowed = useAppSelector(select.user.isTippingEnabled) && isBrandIn(ORDER_DETAILS_TIPS_ENABLED);
  const isNobix = isBrandIn(BRAND_IDS.Nobix);

  const offered = isAllowed ? tally.tips : undefined;
  const options = offered && hasNoTipOption ? withNoTip(offered) : offered;

  function store(tip: TipOption) {
    dispatch(setSelectedTip(tip));
    dispatch(setTipErrorMessage(getTipError(tip.amount, tally, isDelivery)));
  }

  function onSetTipHandler(tip: TipOption) {
    if (isNobix && tip.id === selectedTip?.id && selectedTip.type !== ETipType.variable) {
      dispatch(clearSelectedTip());
      dispatch(setTipErrorMessage(undefined));
      return;
    }
    const chosen = { ...tip, amount: Math.abs(Number(tip.amount)) || 0 };
    store(chosen);
    logSelectedTip(isNobix, chosen);
  }

  const preselect = useEventCallback((tip: TipOption) => {
    store(getInitialTip(tip, options ?? []));
    logSelectedTip(isNobix, tip);
  });

  // A new pricing clears the tip while the old price is still held, whose amounts must not be chosen again.
  const tipToPreselect = isPriced && options && !selectedTip ? tally.preselectedTip : undefined;
  useEffect(() => {
    if (tipToPreselect) preselect(tipToPreselect);
  }, [tipToPreselect, preselect]);

  return {
    // The custom cell hands its option back at each press, so the option has to hold the typed amount.
    tips: options?.map((tip) => (tip.id === selectedTip?.id ? selectedTip : tip)),
    selectedTip,
    tipError,
    onSetTipHandler,
  };
}

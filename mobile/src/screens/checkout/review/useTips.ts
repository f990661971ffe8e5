import { ETipType, type TipOption } from '@corvane/core';
import { logSelectedTip } from '../../../analytics/events/payment';
import { isBrandIn } from '../../../config/brand';
import { BRAND_IDS } from '../../../config/brandIds';
import { slices } from '../../../store/appStore';
import { useAppDispatch, useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

const { setSelectedTip } = slices.checkout.actions;
const isNobix = isBrandIn(BRAND_IDS.Nobix);

/** The tips on offer and the chosen one. Before the customer chooses, the pricing listener does it for them. */
export function useTips() {
  const dispatch = useAppDispatch();
  const options = useAppSelector(select.checkout.tipOptions);
  const selectedTip = useAppSelector(select.checkout.selectedTip);
  const tipError = useAppSelector(select.checkout.tipErrorMessage);

  function onSetTipHandler(tip: TipOption) {
    if (isNobix && tip.id === selectedTip?.id && selectedTip.type !== ETipType.variable) {
      dispatch(setSelectedTip());
      return;
    }
    const chosen = { ...tip, amount: Math.abs(Number(tip.amount)) || 0 };
    dispatch(setSelectedTip(chosen));
    // A typed amount comes with each keystroke, and once more when the field is left.
    if (tip.type !== ETipType.variable || chosen.amount === selectedTip?.amount) logSelectedTip(isNobix, chosen);
  }

  return {
    // The custom cell hands its option back at each press, so the option has to hold the typed amount.
    tips: options?.map((tip) => (tip.id === selectedTip?.id ? selectedTip : tip)),
    selectedTip,
    tipError,
    onSetTipHandler,
  };
}

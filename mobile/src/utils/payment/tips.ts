import { ETipType, type TallyResponse, type TipOption } from '@corvane/core';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { ENABLE_DELIVERY_CUSTOM_TIP_LIMIT_TO_39$ } from '../../config/features/checkout';
import { t } from '../../locales/t';

const NO_TIP_ID = '0';

/** Replaces the first option, because an additional one would make all the buttons narrower. */
export const withNoTip = (tips: readonly TipOption[]): TipOption[] =>
  tips.map((tip, index) =>
    index > 0 ? tip : { id: NO_TIP_ID, amount: 0, currency: '$', text: t('tip.noTip'), type: ETipType.fixed },
  );

/** For Nobix, the back end's proposal. Other brands usually preselect "no tip" or, without it, the second option. */
export function getInitialTip(proposed: TipOption, [first, second]: readonly TipOption[]): TipOption {
  const mayReplaceProposal = proposed.type === ETipType.fixed && isBrandIn([BRAND_IDS.ZAQ, BRAND_IDS.Mervos]);
  if (!second || !mayReplaceProposal) return proposed;
  return first?.id === NO_TIP_ID ? first : second;
}

/** A percentage that is still offered stays selected, with a new amount. */
export function keepTip(chosen: TipOption, options: readonly TipOption[]): TipOption {
  const isSame = ({ type, percent, amount }: TipOption) =>
    type === chosen.type &&
    (type === ETipType.change || (percent === chosen.percent && (!!percent || amount === chosen.amount)));
  const same = options.find(isSame);
  if (same || !chosen.amount) return same ?? chosen;
  // No option matches, so turn this into a custom tip. If custom tips aren't offered, keep it as it is.
  const typed = options.find(({ type }) => type === ETipType.variable);
  return { ...(typed ?? chosen), amount: chosen.amount };
}

export function getTipError(amount: number, { maxTip, subTotal }: Partial<TallyResponse>, isDelivery: boolean) {
  if (!maxTip?.amount) return undefined;
  const isCappedBySubtotal = isDelivery && !isBrandIn(ENABLE_DELIVERY_CUSTOM_TIP_LIMIT_TO_39$);
  const limit = isCappedBySubtotal && subTotal && subTotal < maxTip.amount ? subTotal : maxTip.amount;
  return amount > limit ? t('reviewOrder.maxTipExceedError', { currency: maxTip.currency, amount: limit }) : undefined;
}

/*
 * Derives the state of one channel's marketing checkbox from the stored preferences, together with
 * the change and the toast that a press would need. It saves nothing itself.
 */
import { acceptsOffersBy, EPromotionsOptions } from '@corvane/core';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

const TOAST_KEYS = {
  [EPromotionsOptions.EMAIL]: 'toast.marketingPreferences.emails',
  [EPromotionsOptions.SMS]: 'toast.marketingPreferences.sms',
};

/** After a press, the caller must save `change` and show `toastMessage`. */
export function useMarketingPreferences(channel: EPromotionsOptions) {
  const isChecked = useAppSelector((state) => acceptsOffersBy(channel, select.user.userDetails(state).preferences));
  // Names the state after the press: a ticked box gives "off", matching the `false` that `change`
  // then holds for the channel.
  const mode = isChecked ? t('toast.marketingPreferences.off') : t('toast.marketingPreferences.on');

  return {
    isChecked,
    change: { marketing: { [channel]: !isChecked } },
    toastMessage: { key: TOAST_KEYS[channel], options: { mode } },
  };
}

import { EPromotionsOptions } from '@corvane/core';
import { t } from '../../../locales/t';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';

const TOAST_KEYS = {
  [EPromotionsOptions.EMAIL]: 'toast.marketingPreferences.emails',
  [EPromotionsOptions.SMS]: 'toast.marketingPreferences.sms',
};

/** Whether a marketing channel is on, with the preferences and the toast of the update that flips it. */
export function useMarketingPreferences(channel: EPromotionsOptions) {
  const stored = useAppSelector((state) => select.user.userDetails(state).preferences);
  const channels = stored?.marketing ?? [];
  const isChecked = channels.some(({ type }) => type === channel);
  const marketing = isChecked ? channels.filter(({ type }) => type !== channel) : [...channels, { type: channel }];
  const mode = isChecked ? t('toast.marketingPreferences.off') : t('toast.marketingPreferences.on');

  return {
    isChecked,
    preferences: { ...stored, marketing },
    toastMessage: { key: TOAST_KEYS[channel], options: { mode } },
  };
}

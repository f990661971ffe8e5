/*
 * Turns the wait into whole seconds, minutes and hours, and returns the first wording whose limit
 * it stays under.
 */
import { t } from '../../../locales/t';

/** Despite the name, returns the wait until `time` in words, such as "20 minutes". */
export function getEstimatedTime(time: string, now: number): string {
  // An unreadable `time` gives NaN, which `|| 0` turns into no wait. Times in the past stay
  // negative and also read "less than 5 seconds".
  const seconds = Math.trunc((Date.parse(time) - now) / 1000) || 0;
  const minutes = Math.round(seconds / 60);
  const hours = Math.round(minutes / 60);
  const secondsLimit = [5, 10, 20].find((limit) => seconds < limit);

  // The order matters, as each check relies on the ones before it: 42 hours pass them all and
  // become `Math.round(1.75)`, 2 days.
  if (secondsLimit) return t('checkout.estimatedTime.lessThanSec', { seconds: secondsLimit });
  if (seconds < 40) return t('checkout.estimatedTime.halfAMin');
  if (minutes < 2) return t('checkout.estimatedTime.lessAMin');
  if (minutes < 45) return t('checkout.estimatedTime.diffInMinutes', { minutes });
  if (minutes < 90) return t('checkout.estimatedTime.about1Hr');
  if (hours < 24) return t('checkout.estimatedTime.remainingHrs', { hours });
  if (hours < 42) return t('checkout.estimatedTime.oneDay');
  return t('checkout.estimatedTime.remainingDays', { days: Math.round(hours / 24) });
}

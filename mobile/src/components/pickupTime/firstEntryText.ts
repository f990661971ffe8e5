import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { ASAP_LABEL } from '../../config/constants/time';
import { BRANDS_WITH_ASAP_TEXT_AND_TIME, BRANDS_WITH_ASAP_TIMESLOTS } from '../../config/features/hours';
import { t } from '../../locales/t';

/** The first of the offered times may stand for "as soon as possible". All others read as their time. */
export type FirstEntry = {
  /** How it reads as a time. */
  clockTime: string;
  isOnlyEntry: boolean;
  isToday: boolean;
  isStoreAvailable: boolean;
  showFutureOrder: boolean;
  showAsapTime?: boolean;
  preparationTime: number;
};

const readyText = ({ preparationTime }: FirstEntry) => t('checkout.readyinFewMinutes', { preparationTime });

const withTime = (text: string, { showAsapTime, clockTime }: FirstEntry) =>
  showAsapTime && clockTime !== ASAP_LABEL ? `${text} ${clockTime}` : text;

export function firstTextOnWheel(entry: FirstEntry): string {
  const { clockTime, isOnlyEntry, isToday, isStoreAvailable, showFutureOrder } = entry;
  if (!isToday || !isStoreAvailable || isOnlyEntry) return clockTime;
  if (isBrandIn(BRANDS_WITH_ASAP_TIMESLOTS) && showFutureOrder) return readyText(entry);
  return isBrandIn(BRANDS_WITH_ASAP_TEXT_AND_TIME) ? withTime(ASAP_LABEL, entry) : clockTime;
}

export function firstTextInList(entry: FirstEntry): string {
  const { clockTime, isOnlyEntry, isToday, isStoreAvailable, showFutureOrder } = entry;
  const asapText = showFutureOrder && isStoreAvailable ? readyText(entry) : ASAP_LABEL;
  const isOpenToday = isToday && isStoreAvailable;
  if (isBrandIn(BRANDS_WITH_ASAP_TEXT_AND_TIME) && isOpenToday) return withTime(asapText, entry);
  if (isBrandIn(BRAND_IDS.Nobix) && !isOnlyEntry) return asapText;
  return showFutureOrder && isOpenToday ? asapText : clockTime;
}

import { isBrandIn } from '../../config/brand';
import { ASAP_LABEL } from '../../config/constants/time';
import { BRANDS_WITH_ASAP_TEXT_AND_TIME } from '../../config/features/hours';
import { t } from '../../locales/t';

type FirstEntry = {
  /** The first time in the list, such as "12:30 PM", or "ASAP" if there is no other entry. */
  clockTime: string;
  showFutureOrder: boolean;
  showAsapTime?: boolean;
  preparationTime: number;
};

/** The first entry in the list of times, for example "ASAP 12:30 PM". */
export function asapEntryText({ clockTime, showFutureOrder, showAsapTime, preparationTime }: FirstEntry): string {
  const text =
    showFutureOrder && preparationTime > 0 ? t('checkout.readyInFewMinutes', { preparationTime }) : ASAP_LABEL;
  const addsTime = showAsapTime && isBrandIn(BRANDS_WITH_ASAP_TEXT_AND_TIME) && clockTime !== ASAP_LABEL;
  return addsTime ? `${text} ${clockTime}` : text;
}

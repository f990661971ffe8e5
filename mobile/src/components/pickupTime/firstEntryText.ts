import { isBrandIn } from '../../config/brand';
import { ASAP_LABEL } from '../../config/constants/time';
import { BRANDS_WITH_ASAP_TEXT_AND_TIME } from '../../config/features/hours';
import { t } from '../../locales/t';

type FirstEntry = {
  /** How it reads as a time. */
  clockTime: string;
  showFutureOrder: boolean;
  showAsapTime?: boolean;
  preparationTime: number;
};

/** The text of an entry that stands for "as soon as possible". */
export function firstEntryText({ clockTime, showFutureOrder, showAsapTime, preparationTime }: FirstEntry): string {
  const text =
    showFutureOrder && preparationTime > 0 ? t('checkout.readyInFewMinutes', { preparationTime }) : ASAP_LABEL;
  const addsTime = showAsapTime && isBrandIn(BRANDS_WITH_ASAP_TEXT_AND_TIME) && clockTime !== ASAP_LABEL;
  return addsTime ? `${text} ${clockTime}` : text;
}

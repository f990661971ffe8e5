import { useSelectorAsTimePasses } from '../../hooks/time/useAsTimePasses';
import { t } from '../../locales/t';
import { select } from '../../store/select/select';
import { NoticeStrip } from './NoticeStrip';

/** Says why checkout asks more than the menu and the bag have shown. */
export function HappyHourNotice() {
  const isShown = useSelectorAsTimePasses(select.bag.losesHappyHour);
  return isShown ? <NoticeStrip text={t('bag.happyHourEndsFirst')} /> : null;
}

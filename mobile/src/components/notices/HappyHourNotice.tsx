import { useTimeDependentSelector } from '../../hooks/time/useTimeDependentValue';
import { t } from '../../locales/t';
import { select } from '../../store/select/select';
import { NoticeStrip } from './NoticeStrip';

/** Says that the happy hour ends before the order is ready, so dishes cost their regular price. */
export function HappyHourNotice() {
  const isShown = useTimeDependentSelector(select.bag.losesHappyHour);
  return isShown ? <NoticeStrip text={t('bag.happyHourEndsFirst')} /> : null;
}

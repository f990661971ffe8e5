import { useTimeDependentSelector } from '../../hooks/time/useTimeDependentValue';
import { t } from '../../locales/t';
import { select } from '../../store/select/select';
import { NoticeStrip } from './NoticeStrip';

/** Explains why dishes cost their regular price although a happy hour is running: it ends before the order is ready. */
export function HappyHourNotice() {
  const isShown = useTimeDependentSelector(select.bag.losesHappyHour);
  return isShown ? <NoticeStrip text={t('bag.happyHourEndsFirst')} /> : null;
}

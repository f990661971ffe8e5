import { useTimeDependentSelector } from '../../hooks/time/useTimeDependentValue';
import { t } from '../../locales/t';
import { select } from '../../store/select/select';
import { NoticeStrip } from './NoticeStrip';

/** Says why the dishes of a running happy hour cost their regular price. */
export function HappyHourNotice() {
  const isShown = useTimeDependentSelector(select.bag.losesHappyHour);
  return isShown ? <NoticeStrip text={t('bag.happyHourEndsFirst')} /> : null;
}

import { useContentfulConstants } from '../../analytics/experiments/useContentfulConstants';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { getTierProgress } from '../../utils/rewards/tierProgress';
import { useTimeDependentValue } from '../time/useTimeDependentValue';

const yearInUtc = () => new Date().getUTCFullYear();

/** Despite the name, sends no request. */
export function useLoadRewardsTierData() {
  const tierInformation = useAppSelector(select.user.NKV_tierInformation);
  const accountTexts = useContentfulConstants('Account');
  const offerTexts = useContentfulConstants('Offers');
  const thisYear = useTimeDependentValue(yearInUtc);
  return getTierProgress(tierInformation, { ...accountTexts, ...offerTexts }, thisYear);
}

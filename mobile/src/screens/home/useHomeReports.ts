import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { logViewHome } from '../../analytics/attribution/browsingEvents';
import { OPTIMIZELY_AUTH_VALUES } from '../../analytics/experiments/experimentVocabulary';
import { useOptimizely } from '../../analytics/experiments/useOptimizely';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { useDeeplinkData } from '../../hooks/app/useDeeplinkData';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/** What home tells the experiment service and the deep-link service. */
export function useHomeReports(): void {
  const { handleAttributesTrack } = useOptimizely();
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const reportsVisits = useAppSelector(select.applicationConfig.isBranchIOEnabled) && isBrandIn(BRAND_IDS.Nobix);
  const isFocused = useIsFocused();
  const link = useDeeplinkData();
  const logVisit = useEffectEvent(() => logViewHome(link));

  useEffect(() => {
    const { LOGGED_IN, GUEST } = OPTIMIZELY_AUTH_VALUES;
    handleAttributesTrack({ authentication_status: isLoggedIn ? LOGGED_IN : GUEST });
  }, [isLoggedIn, handleAttributesTrack]);

  useEffect(() => {
    if (isFocused && reportsVisits) logVisit();
  }, [isFocused, reportsVisits]);
}

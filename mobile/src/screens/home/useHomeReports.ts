import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { logViewHome } from '../../analytics/attribution/browsingEvents';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import { useDeeplinkData } from '../../hooks/app/useDeeplinkData';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/** Only logs visits at Nobix. For the other brands, `MenuScreen` logs visits of the menu. */
export function useHomeReports(): void {
  const reportsVisits = useAppSelector(select.applicationConfig.isBranchIOEnabled) && isBrandIn(BRAND_IDS.Nobix);
  const isFocused = useIsFocused();
  const link = useDeeplinkData();
  const logVisit = useEffectEvent(() => logViewHome(link));

  useEffect(() => {
    if (isFocused && reportsVisits) logVisit();
  }, [isFocused, reportsVisits]);
}

import { EToastTypes, showToast, useAppState } from '@corvane/ui-kit';
import { useEffect, useRef } from 'react';
import { BRAND_IDS } from '../../config/brandIds';
import { useBrandFlag } from '../../config/Flag';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { locationPermissionGranted } from '../../utils/permissions/permissions';
import { getCheckInDate, useUserCheckIn } from './useUserCheckIn';

function useCheckInToast() {
  const { lastCheckInDate, showGlobalCheckInToast } = useAppSelector(select.user.checkInData);
  const seenDate = useRef(lastCheckInDate);

  useEffect(() => {
    // Compare the dates, because `showGlobalCheckInToast` may still be true from an earlier check-in.
    const isNew = seenDate.current !== lastCheckInDate;
    seenDate.current = lastCheckInDate;
    if (isNew && showGlobalCheckInToast) showToast(t('rewardsCheckin.autoCheckinToast'), EToastTypes.SUCCESS);
  }, [lastCheckInDate, showGlobalCheckInToast]);
}

/** At ZAQ, sends the position when the customer returns to the app. A visit to a restaurant earns points. */
export function useAutoCheckIn(): void {
  const isOffered = useBrandFlag(BRAND_IDS.ZAQ);
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const lastCheckInDate = useAppSelector(select.user.lastCheckInDate);
  const { postCheckIn } = useUserCheckIn();
  const mayLocate = useRef(false);

  useEffect(() => {
    // If the customer grants the location permission later, automatic check-ins begin after the next start.
    void locationPermissionGranted().then((isGranted) => {
      mayLocate.current = isGranted;
    });
  }, []);

  useAppState({
    onForeground() {
      const checkInDate = getCheckInDate();
      if (!isOffered || !isLoggedIn || !mayLocate.current || checkInDate === lastCheckInDate) return;
      void postCheckIn({ checkInDate, showGlobalToast: true });
    },
  });

  useCheckInToast();
}

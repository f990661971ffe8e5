import { getFirebaseConfig } from '@corvane/core';
import { ConfiguredToast, hideToast, PrimaryButton } from '@corvane/ui-kit';
import { useEffect } from 'react';
import { PickupTime } from '../../src/components/pickupTime/PickupTime';
import { byBrand } from '../../src/config/brand';
import { BRAND_IDS } from '../../src/config/brandIds';
import { timeFormat } from '../../src/config/constants/time';
import { useChooseTime } from '../../src/hooks/time/useChooseTime';
import { useTimeslots } from '../../src/hooks/time/useTimeslots';
import { useValidateSelectedTime } from '../../src/screens/checkout/time/useValidateSelectedTime';
import { queryApi } from '../../src/store/appStore';
import { useAppDispatch, useAppSelector } from '../../src/store/hooks';
import { select } from '../../src/store/select/select';
import { Page, Sample } from '../Sample';

/** A restaurant of the sandbox that never closes. */
const locationId = byBrand({ [BRAND_IDS.ZAQ]: '2001', [BRAND_IDS.Nobix]: '3001' }, '1001');

export function PickupTimePage() {
  const dispatch = useAppDispatch();
  const hasFlags = useAppSelector(select.remoteConfig.showOptimizelyEnabled);
  useEffect(() => void dispatch(getFirebaseConfig()), [dispatch]);
  queryApi.hooks.useGetStoreDetailsByIdQuery({ locationId }, { skip: !hasFlags });

  const { timeslots, timezone } = useTimeslots();
  const { showErrorToast } = useValidateSelectedTime();
  const field = {
    timeslots,
    timezone,
    timeFormat,
    time: useAppSelector(select.checkout.fulfillmentTime),
    preparationTime: useAppSelector(select.user.storePreparationTime),
    pickupTimeText: 'Pickup Time',
    onSelectTime: useChooseTime().chooseTime,
  };

  return (
    <>
      <Page>
        <Sample title="PickupTime: plain; with chevron and the time behind ASAP; in error; disabled">
          <PickupTime {...field} />
          <PickupTime {...field} showChevron showAsapTime />
          <PickupTime {...field} hasError />
          <PickupTime {...field} disabled />
        </Sample>
        <Sample title="ErrorToast">
          <PrimaryButton text="Show" onPress={showErrorToast} />
          <PrimaryButton text="Hide" onPress={hideToast} />
        </Sample>
      </Page>
      <ConfiguredToast />
    </>
  );
}

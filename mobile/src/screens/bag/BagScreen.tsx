import { hideToastOverButtons, useEventCallback } from '@corvane/ui-kit';
import { useFocusEffect } from '@react-navigation/native';
import { logViewBag } from '../../analytics/attribution/browsingEvents';
import { HideBagToastOnFocus } from '../../components/notices/notices';
import { Screen } from '../../components/screen/Screen';
import { useDeeplinkData } from '../../hooks/app/useDeeplinkData';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { useOrderingDisabledAlert } from './alerts/useOrderingDisabledAlert';
import { BagList } from './BagList';
import { EmptyBag } from './empty/EmptyBag';
import { PromoCodeLoader } from './promo/PromoCodeLoader';
import { StableLinesProvider } from './StableLinesProvider';

export function BagScreen() {
  const isEmpty = useAppSelector(select.bag.isEmpty);
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  const link = useDeeplinkData();

  useFocusEffect(
    useEventCallback(() => {
      hideToastOverButtons();
      if (isLoggedIn) logViewBag(link);
    }),
  );

  useOrderingDisabledAlert();

  return (
    <Screen testID="bagPageContainer">
      <HideBagToastOnFocus />
      <PromoCodeLoader>
        {isEmpty ? (
          <EmptyBag />
        ) : (
          <StableLinesProvider>
            <BagList />
          </StableLinesProvider>
        )}
      </PromoCodeLoader>
    </Screen>
  );
}

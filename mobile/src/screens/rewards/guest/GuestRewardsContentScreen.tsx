/*
 * Chooses what a guest sees under rewards: an error page with a retry, a loader, or the tabs with
 * either the play screen or the guest content. The query drives loading and errors, while the
 * content itself is read from the store.
 */
import { isEmptyRecord } from '@corvane/core';
import { Loader } from '@corvane/ui-kit';
import { Screen } from '../../../components/screen/Screen';
import { ERewardsOption } from '../../../config/constants/rewards';
import type { ScreenProps } from '../../../config/navigation/routeParams';
import { queryApi } from '../../../store/appStore';
import { useAppSelector } from '../../../store/hooks';
import { select } from '../../../store/select/select';
import { PlayScreen } from '../play/PlayScreen';
import { RewardsErrorPage } from '../shared/RewardsErrorPage';
import { RewardsTabs, toRewardsTab } from '../shared/RewardsTabs';
import { GuestRewardsContent } from './GuestRewardsContent';

const { useGetGuestRewardsQuery } = queryApi.hooks;

export function GuestRewardsContentScreen({ route, navigation }: ScreenProps<'GUEST_USER_REWARDS'>) {
  // The selected tab lives in the route params, not in local state: a tab press writes it with
  // `setParams`, and the new params render the screen again.
  const activeTab = toRewardsTab(route.params?.activeTab);
  const content = useAppSelector(select.rewards.guestRewardsContent);
  const isStored = !!useAppSelector(select.rewards.loadedAt);
  // `refetchOnMountOrArgChange` would request the content again on each mount even with a cached
  // result; `skip` prevents that once the store holds a load time.
  const { isError, isFetching, refetch } = useGetGuestRewardsQuery(undefined, {
    skip: isStored,
    refetchOnMountOrArgChange: true,
  });

  // The error check comes before the content check, so a failed request shows the retry page
  // instead of a loader.
  if (isError) return <RewardsErrorPage onRetry={() => void refetch()} />;
  if (isEmptyRecord(content)) return <Loader isActive={isFetching} />;

  return (
    <Screen>
      <RewardsTabs activeTab={activeTab} onTabPress={(tab) => navigation.setParams({ activeTab: tab })} />
      {activeTab === ERewardsOption.PLAY ? <PlayScreen /> : <GuestRewardsContent content={content} />}
    </Screen>
  );
}

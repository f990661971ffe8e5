/*
 * Shows a member's rewards page with its tabs, after loading the member's rewards and the catalog.
 * The route param `activeTab` is the single place where the chosen tab is kept: a tab press writes
 * it and the next render reads it back. The same `load` function serves the first load and the
 * retry buttons.
 */
import { Loader } from '@corvane/ui-kit';
import { logDisplayRewardCertificatesError } from '../../analytics/events/errors';
import { Screen } from '../../components/screen/Screen';
import { ERewardsOption } from '../../config/constants/rewards';
import type { ScreenProps } from '../../config/navigation/routeParams';
import { useLoadState } from '../../hooks/app/useLoadState';
import { useGetRewards } from '../../hooks/rewards/useGetRewards';
import { t } from '../../locales/t';
import { queryApi } from '../../store/appStore';
import { PlayScreen } from './play/PlayScreen';
import { TorchinRewards } from './points/TorchinRewards';
import { RewardsErrorPage } from './shared/RewardsErrorPage';
import { RewardsTabs, toRewardsTab } from './shared/RewardsTabs';
import { useLoadInFront } from './shared/useLoadInFront';

const { useLazyGetRewardsCatalogQuery } = queryApi.hooks;

/**
 * A function rather than a ready string, so the text is looked up when a failure is reported.
 */
const reportCatalogFailure = () => logDisplayRewardCertificatesError(t('rewards.genericRewardsError'));

export function RewardsTabsScreen({ route, navigation }: ScreenProps<'USER_REWARDS'>) {
  const activeTab = toRewardsTab(route.params?.activeTab);
  const rewards = useGetRewards();
  const [loadCatalog] = useLazyGetRewardsCatalogQuery();
  // The catalog is not among the names watched here, so a catalog failure is logged through
  // `onError` without replacing the page by the error page.
  const loadState = useLoadState('getUserRewards', 'getUserRewardsLoyaltyProfile');

  // While loaded data is refetched, `loadState` stays "loaded", so no loader replaces the page.
  const load = useLoadInFront(() => {
    rewards.getUserRewards();
    void loadCatalog({ onError: reportCatalogFailure });
  });

  if (loadState === 'loading') return <Loader isActive />;
  if (loadState === 'failed') return <RewardsErrorPage onRetry={load} />;

  return (
    <Screen>
      <RewardsTabs hasLogo activeTab={activeTab} onTabPress={(tab) => navigation.setParams({ activeTab: tab })} />
      {activeTab === ERewardsOption.PLAY ? <PlayScreen /> : <TorchinRewards onRetry={load} />}
    </Screen>
  );
}

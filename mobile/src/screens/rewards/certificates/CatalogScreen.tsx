import { Loader } from '@corvane/ui-kit';
import type { ComponentProps } from 'react';
import { Screen } from '../../../components/screen/Screen';
import { queryApi } from '../../../store/appStore';
import { RewardsErrorPage } from '../shared/RewardsErrorPage';

const { useGetRewardsCatalogQuery, useGetUserRewardsLoyaltyProfileQuery } = queryApi.hooks;

/**
 * The frame of the catalog's pages, which list the rewards that members can buy with points. It loads the catalog and
 * the points balance, because a deep link can open such a page before the rewards tab has loaded them.
 */
export function CatalogScreen(props: ComponentProps<typeof Screen>) {
  const missing = [useGetRewardsCatalogQuery(undefined), useGetUserRewardsLoyaltyProfileQuery()].filter(
    ({ data }) => !data,
  );
  const retry = () => missing.map(({ refetch }) => refetch());

  if (missing.length === 0) return <Screen {...props} />;
  return missing.some(({ isError }) => isError) ? <RewardsErrorPage onRetry={retry} /> : <Loader isActive />;
}

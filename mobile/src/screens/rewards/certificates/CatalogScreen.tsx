/*
 * Holds back its content until both the rewards catalog and the loyalty profile have data, then
 * passes its props on to `Screen`.
 */
import { Loader } from '@corvane/ui-kit';
import type { ComponentProps } from 'react';
import { Screen } from '../../../components/screen/Screen';
import { queryApi } from '../../../store/appStore';
import { RewardsErrorPage } from '../shared/RewardsErrorPage';
import { useLoadInFront } from '../shared/useLoadInFront';

const { useGetRewardsCatalogQuery, useGetUserRewardsLoyaltyProfileQuery } = queryApi.hooks;

export function CatalogScreen(props: ComponentProps<typeof Screen>) {
  const catalog = useGetRewardsCatalogQuery(undefined);
  // A query counts as missing by its data, not by its status, so a failed refetch doesn't hide a
  // page that already has data.
  const missing = [catalog, useGetUserRewardsLoyaltyProfileQuery()].filter(({ data }) => !data);
  const load = useLoadInFront(catalog.refetch);

  if (missing.length === 0) return <Screen {...props} />;
  return missing.some(({ isError }) => isError) ? <RewardsErrorPage onRetry={load} /> : <Loader isActive />;
}

import { Loader } from '@corvane/ui-kit';
import type { ComponentProps } from 'react';
import { Screen } from '../../../components/screen/Screen';
import { queryApi } from '../../../store/appStore';
import { RewardsErrorPage } from '../shared/RewardsErrorPage';

const { useGetRewardsCatalogQuery } = queryApi.hooks;

/** The frame of a page of the catalog. A link can open such a page before the rewards tab has loaded the catalog. */
export function CatalogScreen(props: ComponentProps<typeof Screen>) {
  const { data, isError, refetch } = useGetRewardsCatalogQuery(undefined);

  if (data) return <Screen {...props} />;
  return isError ? <RewardsErrorPage onRetry={() => void refetch()} /> : <Loader isActive />;
}

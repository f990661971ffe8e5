import type { StoreState } from '@corvane/core';
import { ErrorPage } from '@corvane/ui-kit';
import { QueryStatus } from '@reduxjs/toolkit/query';
import { EmptyContainer } from '../../assets/images/brandImages';
import { useAppInit } from '../../hooks/app/useAppInit';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';

function hasGivenUp({ api }: StoreState): boolean {
  const statuses = Object.values(api.queries).map((query) => query?.status);
  return statuses.includes(QueryStatus.rejected) && !statuses.includes(QueryStatus.pending);
}

/** In place of a screen whose start-up load has not arrived: empty while it may still come, then a way to try again. */
export function NothingLoaded() {
  const { initApp } = useAppInit();
  if (!useAppSelector(hasGivenUp)) return null;

  return (
    <ErrorPage
      title={t('welcome.error.title')}
      subtitle={t('welcome.error.subtitle')}
      emptyImageSource={EmptyContainer}
      onPressLink={initApp}
    />
  );
}

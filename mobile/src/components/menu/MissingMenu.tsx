import type { StoreState } from '@corvane/core';
import { ErrorPage, ItemSkeleton } from '@corvane/ui-kit';
import { QueryStatus } from '@reduxjs/toolkit/query';
import type { ReactNode } from 'react';
import { EmptyContainer } from '../../assets/images/brandImages';
import { Screen } from '../../components/screen/Screen';
import { useAppInit } from '../../hooks/app/useAppInit';
import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';

const MENU_LOADS: readonly unknown[] = ['getMenuData', 'refreshMenu'];

function haveMenuLoadsEnded({ api }: StoreState): boolean {
  const loads = Object.values(api.queries).filter((query) => MENU_LOADS.includes(query?.endpointName));
  return loads.length > 0 && loads.every((query) => query?.status !== QueryStatus.pending);
}

/** Stands in for what shows dishes while there is no menu: first while it loads, then with a way to try again. */
export function MissingMenu({ heading }: { heading?: ReactNode }) {
  const hasFailed = useAppSelector(haveMenuLoadsEnded);
  // The menu is one of the start-up loads, and when it failed the others often did too.
  const { initApp } = useAppInit();

  return hasFailed ? (
    <Screen>
      <ErrorPage
        title={t('menu.error')}
        subtitle={t('menu.errorMessage')}
        emptyImageSource={EmptyContainer}
        onPressLink={() => void initApp()}
      />
    </Screen>
  ) : (
    <Screen>
      {heading}
      <ItemSkeleton />
      <ItemSkeleton />
      <ItemSkeleton />
    </Screen>
  );
}

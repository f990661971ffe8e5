import { ItemSkeleton, LOADING_PROPS } from '@corvane/ui-kit';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Screen } from '../../components/screen/Screen';
import { useAppInit } from '../../hooks/app/useAppInit';
import { t } from '../../locales/t';
import { haveMenuLoadsEnded } from '../../store/haveMenuLoadsEnded';
import { useAppSelector } from '../../store/hooks';
import { TryAgainPage } from '../errors/TryAgainPage';

/** Stands in for what shows dishes while there is no menu: first while it loads, then with a way to try again. */
export function MissingMenu({ heading }: { heading?: ReactNode }) {
  const hasFailed = useAppSelector(haveMenuLoadsEnded);
  // The menu is one of the start-up loads, and when it failed the others often did too.
  const { initApp } = useAppInit();

  return hasFailed ? (
    <Screen>
      <TryAgainPage title={t('menu.error')} subtitle={t('menu.errorMessage')} onRetry={initApp} />
    </Screen>
  ) : (
    <Screen>
      {heading}
      <View {...LOADING_PROPS}>
        <ItemSkeleton />
        <ItemSkeleton />
        <ItemSkeleton />
      </View>
    </Screen>
  );
}

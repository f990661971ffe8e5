import { ItemSkeleton, LOADING_PROPS } from '@corvane/ui-kit';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Screen } from '../../components/screen/Screen';
import { useAppInit } from '../../hooks/app/useAppInit';
import { t } from '../../locales/t';
import { haveMenuLoadsEnded } from '../../store/haveMenuLoadsEnded';
import { useAppSelector } from '../../store/hooks';
import { TryAgainPage } from '../errors/TryAgainPage';

/** Shows placeholders until the menu requests end, then an error with a retry button. */
export function MissingMenu({ heading }: { heading?: ReactNode }) {
  const hasFailed = useAppSelector(haveMenuLoadsEnded);
  // Retry all requests of the app's start, because other requests than the menu's have often failed, too.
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

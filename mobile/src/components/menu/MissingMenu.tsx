import { ErrorPage, ItemSkeleton, LOADING_PROPS } from '@corvane/ui-kit';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Screen } from '../../components/screen/Screen';
import { useAppInit } from '../../hooks/app/useAppInit';
import { t } from '../../locales/t';
import { haveMenuLoadsEnded } from '../../store/haveMenuLoadsEnded';
import { useAppSelector } from '../../store/hooks';

/** Stands in for what shows dishes while there is no menu: first while it loads, then with a way to try again. */
export function MissingMenu({ heading }: { heading?: ReactNode }) {
  const hasFailed = useAppSelector(haveMenuLoadsEnded);
  // The menu is one of the start-up loads, and when it failed the others often did too.
  const { initApp } = useAppInit();

  return hasFailed ? (
    <Screen>
      <ErrorPage title={t('menu.error')} subtitle={t('menu.errorMessage')} onPressLink={() => void initApp()} />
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

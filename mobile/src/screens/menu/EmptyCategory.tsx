/*
 * Fills a category that has nothing to list, and passes `ListFallback` the load state of the whole
 * menu, so that an empty category can be told apart from a menu that is missing. A retry
 * initializes the app again.
 */
import type { LoadState, StoreState } from '@corvane/core';
import { EmptyLayoutContent, HeaderThree, Paragraph } from '@corvane/ui-kit';
import { ListFallback } from '../../components/emptyState/ListFallback';
import { useAppInit } from '../../hooks/app/useAppInit';
import { t } from '../../locales/t';
import { haveMenuLoadsEnded } from '../../store/haveMenuLoadsEnded';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

function menuLoad(state: StoreState): LoadState {
  // Categories in the store outrank the state of the requests, so a later failed load still counts
  // as 'loaded'.
  if (select.menu.categories(state).length > 0) return 'loaded';
  return haveMenuLoadsEnded(state) ? 'failed' : 'loading';
}

export function EmptyCategory() {
  const load = useAppSelector(menuLoad);
  const { initApp } = useAppInit();

  return (
    <ListFallback load={load} onRetry={initApp}>
      <EmptyLayoutContent
        title={t('menu.emptyTitle')}
        subtitle={t('menu.emptySubtitle')}
        titleComponent={HeaderThree}
        subtitleComponent={Paragraph}
      />
    </ListFallback>
  );
}

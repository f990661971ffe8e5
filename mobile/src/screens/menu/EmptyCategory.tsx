import type { LoadState, StoreState } from '@corvane/core';
import { EmptyLayoutContent, HeaderThree, Paragraph } from '@corvane/ui-kit';
import { ListFallback } from '../../components/emptyState/ListFallback';
import { useAppInit } from '../../hooks/app/useAppInit';
import { t } from '../../locales/t';
import { haveMenuLoadsEnded } from '../../store/haveMenuLoadsEnded';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';

/** Returns whether the menu is loaded, still loading, or couldn't be loaded. */
function menuLoad(state: StoreState): LoadState {
  if (select.menu.categories(state).length > 0) return 'loaded';
  return haveMenuLoadsEnded(state) ? 'failed' : 'loading';
}

/** Shown instead of an empty list of dishes or categories. Offers a retry if the menu couldn't be loaded. */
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

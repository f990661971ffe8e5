import { dropServerData } from '@corvane/core';
import { UIComponentsProvider } from '@corvane/ui-kit';
import type { ReactNode } from 'react';
import { CrashPage } from '../components/errors/CrashPage';
import { ErrorBoundary } from '../components/errors/ErrorBoundary';
import { queryApi } from '../store/appStore';
import { useAppDispatch } from '../store/hooks';
import { uiTheme } from '../theme/uiTheme';

/** Catches render errors that no screen's error boundary has caught. */
export function AppErrorBoundary({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();

  async function startAfresh(retry: () => void) {
    const { getRunningMutationsThunk, resetApiState } = queryApi.api.util;
    // Wait for running mutations, which the reset would abort. One of them may be sending an order.
    await Promise.all(dispatch(getRunningMutationsThunk()));
    dispatch(resetApiState());
    // Delete stored data, such as the menu. If it has caused the error, the app would crash again at every start.
    dispatch(dropServerData());
    retry();
  }

  const fallback = (retry: () => void) => (
    <UIComponentsProvider config={uiTheme}>
      <CrashPage onRetry={() => void startAfresh(retry)} />
    </UIComponentsProvider>
  );

  return (
    <ErrorBoundary place="app" fallback={fallback}>
      {children}
    </ErrorBoundary>
  );
}

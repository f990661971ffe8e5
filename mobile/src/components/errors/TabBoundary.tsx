import { type ReactNode, useEffect } from 'react';
import type { TabTarget } from '../../config/navigation/routeParams';
import { openTab } from '../../utils/navigation/openTab';
import { CrashPage } from './CrashPage';
import { ErrorBoundary } from './ErrorBoundary';

type Props = {
  tab: TabTarget['tab'];
  navigation: { addListener: (event: 'tabPress', listener: () => void) => () => void };
};

/** Retries with the tab's first screen, because the current screen may crash again. */
function CrashedTab({ tab, navigation }: Props) {
  useEffect(() => navigation.addListener('tabPress', () => openTab({ tab })), [tab, navigation]);
  return <CrashPage onRetry={() => openTab({ tab })} />;
}

export const TabBoundary = ({ params, children, ...props }: Props & { params: unknown; children: ReactNode }) => (
  // `params` changes when the app opens another page in this tab. This page then replaces the error page.
  <ErrorBoundary place={props.tab} attempt={params} fallback={() => <CrashedTab {...props} />}>
    {children}
  </ErrorBoundary>
);

import { type ReactNode, useEffect } from 'react';
import type { TabTarget } from '../../config/navigation/routeParams';
import { openTab } from '../../utils/navigation/openTab';
import { CrashPage } from './CrashPage';
import { ErrorBoundary } from './ErrorBoundary';

type Props = {
  tab: TabTarget['tab'];
  navigation: { addListener: (event: 'tabPress', listener: () => void) => () => void };
};

/** The page that cannot be drawn lies in the tab's stack, so every way back leads to the tab's first screen. */
function CrashedTab({ tab, navigation }: Props) {
  useEffect(() => navigation.addListener('tabPress', () => openTab({ tab })), [tab, navigation]);
  return <CrashPage onRetry={() => openTab({ tab })} />;
}

/** Keeps a crash to its tab. `params` are the tab's own: whatever opens a page in the tab changes them. */
export const TabBoundary = ({ params, children, ...props }: Props & { params: unknown; children: ReactNode }) => (
  <ErrorBoundary place={props.tab} attempt={params} fallback={() => <CrashedTab {...props} />}>
    {children}
  </ErrorBoundary>
);

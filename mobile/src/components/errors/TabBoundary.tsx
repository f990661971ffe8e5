import { type ReactNode, useEffect } from 'react';
import type { TabTarget } from '../../config/navigation/routeParams';
import { openTab } from '../../utils/navigation/openTab';
import { CrashPage } from './CrashPage';
import { ErrorBoundary } from './ErrorBoundary';

type Props = {
  tab: TabTarget['tab'];
  navigation: { addListener: (event: 'tabPress', listener: () => void) => () => void };
};

/**
 * Shown after a crash in a tab. The retry button and a press on the tab both open the tab's first screen, because the
 * tab's stack still contains the crashed page.
 */
function CrashedTab({ tab, navigation }: Props) {
  useEffect(() => navigation.addListener('tabPress', () => openTab({ tab })), [tab, navigation]);
  return <CrashPage onRetry={() => openTab({ tab })} />;
}

/**
 * If a tab throws an error while it renders, replaces only this tab with an error page. `params` are the tab's route
 * parameters. They change when the app opens another page in the tab. The error page then disappears, and the tab is
 * rendered again.
 */
export const TabBoundary = ({ params, children, ...props }: Props & { params: unknown; children: ReactNode }) => (
  <ErrorBoundary place={props.tab} attempt={params} fallback={() => <CrashedTab {...props} />}>
    {children}
  </ErrorBoundary>
);

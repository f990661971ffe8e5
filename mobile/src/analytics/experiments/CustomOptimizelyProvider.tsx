import type { ReactNode } from 'react';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { ExperimentContext } from './ExperimentContext';
import { useLogOptimizelyNotificationEvents } from './useLogOptimizelyNotificationEvents';
import { useOptimizelySDK } from './useOptimizelySDK';

/** The same wrapper with and without a client: a change of wrapper would start the whole app below it anew. */
export function CustomOptimizelyProvider({ children }: { children: ReactNode }) {
  const logsDecisions = useAppSelector(select.remoteConfig.enableOptimizelyNotificationEvents);
  const isReplayOn = useAppSelector(select.remoteConfig.showQuantumMetric);
  const { optimizelyInstance } = useOptimizelySDK();
  useLogOptimizelyNotificationEvents(optimizelyInstance, logsDecisions, isReplayOn);

  return <ExperimentContext value={optimizelyInstance}>{children}</ExperimentContext>;
}

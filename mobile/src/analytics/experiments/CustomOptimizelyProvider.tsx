import type { ReactNode } from 'react';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { ExperimentContext } from './ExperimentContext';
import { useLogOptimizelyNotificationEvents } from './useLogOptimizelyNotificationEvents';
import { useOptimizelySDK } from './useOptimizelySDK';

/** Rendered even without a client, because adding the context later would remount the whole app. */
export function CustomOptimizelyProvider({ children }: { children: ReactNode }) {
  const logsDecisions = useAppSelector(select.remoteConfig.enableOptimizelyNotificationEvents);
  const isReplayOn = useAppSelector(select.remoteConfig.showQuantumMetric);
  const { optimizelyInstance } = useOptimizelySDK();
  useLogOptimizelyNotificationEvents(optimizelyInstance, logsDecisions, isReplayOn);

  return <ExperimentContext value={optimizelyInstance}>{children}</ExperimentContext>;
}

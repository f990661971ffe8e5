import { createTestStore } from '@corvane/core/testing';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { CustomOptimizelyProvider } from '../src/analytics/experiments/CustomOptimizelyProvider';

/**
 * Creates a Redux store for tests of A/B experiments, and a `wrapper` that provides the store and the experiments to a
 * component. Start the sandbox first, because it supplies the experiments.
 */
export function createExperimentApp(remoteFlags: Record<string, boolean> = {}) {
  const app = createTestStore();

  function setRemoteFlags(flags: Record<string, boolean>): void {
    const entries = Object.entries(flags).map(([name, isOn]) => [name, { _value: String(isOn) }]);
    app.dispatch(app.slices.remoteConfig.actions.setRemoteConfig(Object.fromEntries(entries)));
  }
  setRemoteFlags({ showOptimizelyEnabled: true, ...remoteFlags });

  const wrapper = ({ children }: { children: ReactNode }) => (
    <Provider store={app.store}>
      <CustomOptimizelyProvider>{children}</CustomOptimizelyProvider>
    </Provider>
  );
  return { ...app, setRemoteFlags, wrapper };
}

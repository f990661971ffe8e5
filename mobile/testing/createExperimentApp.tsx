import { createTestStore } from '@corvane/core/testing';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { CustomOptimizelyProvider } from '../src/analytics/experiments/CustomOptimizelyProvider';

/** Start the sandbox first, because it supplies the experiments. Render components with the returned `wrapper`. */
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

import { appState } from '@corvane/platform';
import { type ReactNode, useEffect } from 'react';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { appStore } from './appStore';

/** The last press may not be stored yet, and an app that was left can end at any moment. */
const saveWhenLeft = () => appState.onChange((state) => state !== 'active' && void appStore.persistor.flush());

/** Draws nothing until the stored state has been restored. */
export function CoreProvider({ children }: { children: ReactNode }) {
  useEffect(saveWhenLeft, []);

  return (
    <Provider store={appStore.store}>
      <PersistGate persistor={appStore.persistor}>{children}</PersistGate>
    </Provider>
  );
}

import { appState } from '@corvane/platform';
import { type ReactNode, useEffect } from 'react';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { appStore } from './appStore';

/** The system may kill the app at any moment after the customer has left it. */
const saveWhenLeft = () => appState.onChange((state) => state !== 'active' && void appStore.persistor.flush());

/** Renders its children as soon as the saved state is restored. */
export function CoreProvider({ children }: { children: ReactNode }) {
  useEffect(saveWhenLeft, []);

  return (
    <Provider store={appStore.store}>
      <PersistGate persistor={appStore.persistor}>{children}</PersistGate>
    </Provider>
  );
}

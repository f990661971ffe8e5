import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { appStore } from './appStore';

/** Draws nothing until the stored state has been restored. */
export const CoreProvider = ({ children }: { children: ReactNode }) => (
  <Provider store={appStore.store}>
    <PersistGate persistor={appStore.persistor}>{children}</PersistGate>
  </Provider>
);

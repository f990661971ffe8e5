/*
 * Wraps its children in the experiment, navigation and press providers, and starts loading shared
 * data once mounted. The component dispatches to the Redux store, so it must itself be rendered
 * below a store provider. Toasts render beside the press guard, not within it, but still inside
 * the navigation container.
 */
import { getFirebaseConfig } from '@corvane/core';
import { PressGuard } from '@corvane/platform';
import { ConfiguredToast } from '@corvane/ui-kit';
import { NavigationContainer } from '@react-navigation/native';
import { type ReactNode, useEffect } from 'react';
import { CustomOptimizelyProvider } from '../src/analytics/experiments/CustomOptimizelyProvider';
import { OutsidePressProvider } from '../src/components/screen/OutsidePress';
import { queryApi } from '../src/store/appStore';
import { useAppDispatch } from '../src/store/hooks';

export function AppProviders({ children }: { children: ReactNode }) {
  const dispatch = useAppDispatch();

  // `dispatch` keeps its identity, so these requests start once per mount. The children render
  // without waiting for them.
  useEffect(() => {
    dispatch(getFirebaseConfig());
    void dispatch(queryApi.endpoints.getMenuData.initiate({ locationId: '' }));
    void dispatch(queryApi.endpoints.getAssembledData.initiate({ locationId: '', isLoggedIn: false }));
  }, [dispatch]);

  return (
    <CustomOptimizelyProvider>
      <NavigationContainer documentTitle={{ enabled: false }}>
        <PressGuard>
          <OutsidePressProvider>{children}</OutsidePressProvider>
        </PressGuard>
        <ConfiguredToast />
      </NavigationContainer>
    </CustomOptimizelyProvider>
  );
}

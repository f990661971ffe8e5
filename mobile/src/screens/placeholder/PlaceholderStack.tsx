import { HeaderButtonLeft } from '@corvane/ui-kit';
import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType, ReactNode } from 'react';
import { goBack } from '../../config/navigation/navigationRef';
import type { AppParamList, RouteName } from '../../config/navigation/routeParams';
import { useCorvaneModalHeader } from '../../navigation/headers/useCorvaneModalHeader';
import { PlaceholderScreen } from './PlaceholderScreen';

const Stack = createStackNavigator<AppParamList>();

type Screens = { routes: readonly RouteName[]; firstScreen?: ComponentType; children?: ReactNode };

/** A feature's stack until the feature is built: all its routes can be opened, and show the placeholder. */
export function PlaceholderStack({
  routes,
  firstScreen,
  header,
  children,
}: Screens & { header: StackNavigationOptions }) {
  return (
    <Stack.Navigator screenOptions={header}>
      {routes.map((name, index) => (
        <Stack.Screen key={name} name={name} component={(index === 0 && firstScreen) || PlaceholderScreen} />
      ))}
      {children}
    </Stack.Navigator>
  );
}

const closeButton: StackNavigationOptions['headerLeft'] = ({ tintColor }) => (
  <HeaderButtonLeft closeButton iconColor={tintColor} onPress={goBack} />
);

/** The same, for a stack that opens over the tabs. */
export function PlaceholderModalStack({ title = '', ...screens }: Screens & { title?: string }) {
  const header = useCorvaneModalHeader();
  return <PlaceholderStack {...screens} header={{ ...header, title, headerLeft: closeButton }} />;
}

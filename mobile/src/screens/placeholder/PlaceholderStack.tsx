import { createStackNavigator, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType, ReactNode } from 'react';
import type { AppParamList, RouteName } from '../../config/navigation/routeParams';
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

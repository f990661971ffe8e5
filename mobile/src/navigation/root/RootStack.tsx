/*
 * Turns the `ROOT_ROUTES` table into one stack navigator, so a page is added there and not here.
 * Each route's `kind` picks its base options and decides whether the back button is blocked. Every
 * screen is wrapped in the same layers, with the error boundary inside `InertWhenCovered`.
 */
import type { ParamListBase } from '@react-navigation/native';
import type { ComponentType } from 'react';
import { ScreenBoundary } from '../../components/errors/ScreenBoundary';
import { EAppRoutes } from '../../config/navigation/routes';
import { createStack } from '../createStack';
import { useCorvaneHeaderHeight } from '../headers/useCorvaneHeaderHeight';
import { InertWhenCovered } from '../InertWhenCovered';
import { BlockBackButton } from './BlockBackButton';
import { replaceOpenPage } from './replaceOpenPage';
import { ROOT_ROUTES } from './rootRoutes';
import { ROOT_STACK_OPTIONS, useRouteKindOptions } from './useRouteKindOptions';

// Accepts any parameters, because `ROOT_ROUTES` already checks that each screen fits its route.
const Stack = createStack<ParamListBase>();

/**
 * The tabs are the initial route, so their boundary gets no `onClose`; other pages go back.
 */
export function RootStack() {
  // Hooks can't run inside the `options` callback, so this gets a plain function that the callback
  // calls with each route's kind and parameters.
  const optionsOf = useRouteKindOptions();
  const headerHeight = useCorvaneHeaderHeight();

  // Later spreads win: a route's own `options` override its `title`, which overrides the options
  // of its kind.
  return (
    <Stack.Navigator
      initialRouteName={EAppRoutes.APP_TABS}
      // A swipe down only closes a page if it starts on the header. Below the header, the swipe scrolls the page.
      screenOptions={{ ...ROOT_STACK_OPTIONS, gestureResponseDistance: headerHeight }}
      UNSTABLE_router={replaceOpenPage}
    >
      {ROOT_ROUTES.map(({ name, kind, screen, title, options }) => (
        <Stack.Screen
          key={name}
          name={name}
          getComponent={screen as () => ComponentType}
          layout={({ navigation, children }) => (
            <InertWhenCovered>
              <ScreenBoundary
                routeName={name}
                onClose={name === EAppRoutes.APP_TABS ? undefined : () => navigation.goBack()}
              >
                {kind === 'loader' ? <BlockBackButton>{children}</BlockBackButton> : children}
              </ScreenBoundary>
            </InertWhenCovered>
          )}
          options={({ route }) => ({ ...optionsOf(kind, route.params), ...(title && { title }), ...options })}
        />
      ))}
    </Stack.Navigator>
  );
}

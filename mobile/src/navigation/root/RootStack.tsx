import { PressableOnceSeen } from '@corvane/ui-kit';
import type { ParamListBase } from '@react-navigation/native';
import type { ComponentType, ReactNode } from 'react';
import { ScreenBoundary } from '../../components/errors/ScreenBoundary';
import { EAppRoutes } from '../../config/navigation/routes';
import { createStack } from '../createStack';
import { useCorvaneHeaderHeight } from '../headers/useCorvaneHeaderHeight';
import { InertWhenCovered } from '../InertWhenCovered';
import { NoWayBack } from './NoWayBack';
import { openFreshPages } from './openFreshPages';
import { ROOT_ROUTES, type RootRoute } from './rootRoutes';
import { STACK_DEFAULTS, usePresentations } from './usePresentations';

// Each row of the routes' table checks its screen against that route's parameters.
const Stack = createStack<ParamListBase>();

type FrameProps = Pick<RootRoute, 'kind' | 'asksOnce'> & { children: ReactNode };

function Frame({ kind, asksOnce, children }: FrameProps) {
  if (kind === 'loader') return <NoWayBack>{children}</NoWayBack>;
  return asksOnce ? <PressableOnceSeen>{children}</PressableOnceSeen> : children;
}

/** The tabs, and everything that opens over them. */
export function RootStack() {
  const optionsOf = usePresentations();
  const headerHeight = useCorvaneHeaderHeight();

  return (
    <Stack.Navigator
      initialRouteName={EAppRoutes.APP_TABS}
      // These pages close by a pull at their header. Below it, a pull scrolls their lists.
      screenOptions={{ ...STACK_DEFAULTS, gestureResponseDistance: headerHeight }}
      UNSTABLE_router={openFreshPages}
    >
      {ROOT_ROUTES.map(({ name, kind, asksOnce, screen, title, options }) => (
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
                <Frame kind={kind} asksOnce={asksOnce}>
                  {children}
                </Frame>
              </ScreenBoundary>
            </InertWhenCovered>
          )}
          options={({ route }) => ({ ...optionsOf(kind, route.params), ...(title && { title }), ...options })}
        />
      ))}
    </Stack.Navigator>
  );
}

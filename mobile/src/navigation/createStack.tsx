import type { ParamListBase } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentProps } from 'react';
import type { RouteParams } from '../config/navigation/routeParams';
import { useIgnoreCoveredPages } from './useIgnoreCoveredPages';

/**
 * An iPhone's customers go back by a drag from the left edge. The navigator would take each one that begins within 50 points
 * of it, also that which pulls a row of toppings back to its start.
 */
const EDGE_WIDTH = 20;

/** Every stack of the app is made by this. Its pages navigate only while they are in front. */
export function createStack<Params extends ParamListBase = RouteParams>() {
  const { Navigator, Screen, Group } = createStackNavigator<Params>();

  type Props = ComponentProps<typeof Navigator>;

  function FrontPageNavigator({ UNSTABLE_router: change, screenOptions, ...props }: Props) {
    const ignoreCoveredPages = useIgnoreCoveredPages();
    return (
      <Navigator
        {...props}
        screenOptions={(page) => ({
          gestureResponseDistance: EDGE_WIDTH,
          ...(typeof screenOptions === 'function' ? screenOptions(page) : screenOptions),
        })}
        UNSTABLE_router={(router) => ignoreCoveredPages({ ...router, ...change?.(router) })}
      />
    );
  }

  return { Navigator: FrontPageNavigator, Screen, Group };
}

import type { ParamListBase } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentProps } from 'react';
import type { RouteParams } from '../config/navigation/routeParams';
import { useIgnoreCoveredPages } from './useIgnoreCoveredPages';

/**
 * On iPhones, a drag that starts this close to the left edge goes back. With the navigator's default of 50 points, the
 * customer would leave the page when scrolling a row of toppings back to its start.
 */
const EDGE_WIDTH = 20;

/** Creates a stack navigator. Use this for every stack, because it keeps covered pages from opening other pages. */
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

import type { ParamListBase } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentProps } from 'react';
import type { RouteParams } from '../config/navigation/routeParams';
import { useIgnoreCoveredPages } from './useIgnoreCoveredPages';

/** On iPhones, a swipe back must start this close to the left edge. The default (50) disturbs horizontal scrolling. */
const EDGE_WIDTH = 20;

/** Use this function for every stack. Covered pages then can't open other pages, for example after a late response. */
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

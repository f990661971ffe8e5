import type { ParamListBase } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import type { ComponentProps } from 'react';
import type { RouteParams } from '../config/navigation/routeParams';
import { useFrontPageOnly } from './useFrontPageOnly';

/** Every stack of the app is made by this. Its pages navigate only while they are in front. */
export function createStack<Params extends ParamListBase = RouteParams>() {
  const { Navigator, Screen, Group } = createStackNavigator<Params>();

  function FrontPageNavigator({ UNSTABLE_router: change, ...props }: ComponentProps<typeof Navigator>) {
    const frontPageOnly = useFrontPageOnly();
    return <Navigator {...props} UNSTABLE_router={(router) => frontPageOnly({ ...router, ...change?.(router) })} />;
  }

  return { Navigator: FrontPageNavigator, Screen, Group };
}

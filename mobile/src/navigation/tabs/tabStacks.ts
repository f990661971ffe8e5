import type { ComponentType } from 'react';
import type { TabTarget } from '../../config/navigation/routeParams';
import { HomeStackScreen } from '../../screens/home/HomeStackScreen';
import { lazyScreen } from '../../screens/lazyScreen';

/** In browsers, most stacks are downloaded after the first screen has appeared (`lazyScreen`). */
export const TAB_STACKS: Record<TabTarget['tab'], () => ComponentType> = {
  HOME_STACK: () => HomeStackScreen,
  MENU_STACK: lazyScreen('MenuStackScreen'),
  DEAL_STACK: lazyScreen('DealsStackScreen'),
  REWARDS_STACK: lazyScreen('RewardsStackScreen'),
  ORDERS_STACK: lazyScreen('OrdersStackScreen'),
  BAG_STACK: lazyScreen('BagStackScreen'),
  CATERING_STACK: lazyScreen('MenuStackScreen'),
};

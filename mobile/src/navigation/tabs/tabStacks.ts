import type { ComponentType } from 'react';
import type { TabTarget } from '../../config/navigation/routeParams';
import { HomeStackScreen } from '../../screens/home/HomeStackScreen';
import { later } from '../../screens/later';

/** What each tab shows. They are functions, so that a stack's code loads when its tab is first opened. */
export const TAB_STACKS: Record<TabTarget['tab'], () => ComponentType> = {
  HOME_STACK: () => HomeStackScreen,
  MENU_STACK: later('MenuStackScreen'),
  DEAL_STACK: later('DealsStackScreen'),
  REWARDS_STACK: later('RewardsStackScreen'),
  ORDERS_STACK: later('OrdersStackScreen'),
  BAG_STACK: later('BagStackScreen'),
  CATERING_STACK: later('MenuStackScreen'),
};

/*
 * Builds the bottom tab bar from the list in `tabs`, which also sets the order. The fixed options
 * are made once for each tab, while badges and spoken names follow the store. `tabs`,
 * `TAB_OPTIONS` and `badges` are matched by index, so all three must keep the same order. A tab's
 * own options are merged over `BAR_OPTIONS`, and its stack is rendered inside the wrappers given
 * in `layout`.
 */
import { os } from '@corvane/platform';
import { useIntendedPress } from '@corvane/ui-kit';
import { type BottomTabNavigationOptions, createBottomTabNavigator } from '@react-navigation/bottom-tabs';
import { PlatformPressable } from '@react-navigation/elements';
import type { ComponentProps } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { shallowEqual } from 'react-redux';
import { REDEEM_DEAL_INSTORE_FLAG } from '../../analytics/experiments/flags';
import { useOptimizelyDecision } from '../../analytics/experiments/useOptimizelyDecision';
import { TabBoundary } from '../../components/errors/TabBoundary';
import { isBrandIn } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import type { RouteParams } from '../../config/navigation/routeParams';
import { ICON_SIZE, type TabDescriptor, tabs } from '../../config/navigation/tabs';
import { useAppSelector } from '../../store/hooks';
import { brandedCommonStyle } from '../../theme/brandedCommonStyle';
import { theme } from '../../theme/navigationTheme';
import { joinParts } from '../../utils/texts/joinParts';
import { InertWhenCovered } from '../InertWhenCovered';
import { useIgnoreCoveredPages } from '../useIgnoreCoveredPages';
import { getTabBarStyle } from './badgeStyles';
import { getTabBarBadge } from './getTabBarBadge';
import { TabBarIcon } from './TabBarIcon';
import { TabBarLabel } from './TabBarLabel';
import { TabScene } from './TabScene';
import { TAB_STACKS } from './tabStacks';
import { useInitialTab } from './useInitialTab';

const Tabs = createBottomTabNavigator<RouteParams>();

/**
 * Replaces a bottom inset of 0 only: 34 stays 34, and 0 becomes 7.
 */
const MIN_BOTTOM_INSET = 7;

/**
 * A component of its own, because `useIntendedPress` is a hook and each button needs its own call
 * of it.
 */
function TabBarButton({ onPress, ...rest }: ComponentProps<typeof PlatformPressable>) {
  return <PlatformPressable {...rest} onPress={useIntendedPress(onPress)} />;
}

const BAR_OPTIONS: BottomTabNavigationOptions = {
  headerShown: false,
  tabBarAllowFontScaling: false,
  tabBarActiveTintColor: theme.light.colors.activeTint,
  tabBarInactiveTintColor: theme.light.colors.icon,
  tabBarStyle: brandedCommonStyle.tabBarStyle,
  // Without `overflow: 'visible'`, browsers cut off the lower part of letters such as "g".
  tabBarLabelStyle: [{ overflow: 'visible' }, brandedCommonStyle.tabBarLabel],
  // Without `below-icon`, the badge would cover the label in landscape.
  tabBarLabelPosition: 'below-icon',
  tabBarHideOnKeyboard: os === 'android',
  // With `onLongPress`, a slow press would count as a long press, and wouldn't open the tab.
  tabBarButton: ({ onLongPress: _, ...button }) => <TabBarButton {...button} />,
};

/**
 * The `&&` chain yields `activeIcon` only for a focused tab in Mervos that has one. Otherwise it
 * is falsy and `||` falls back to `icon`, so a tab without an `activeIcon` keeps its normal icon.
 */
const assignIcon = ({ icon, activeIcon }: TabDescriptor, focused: boolean) =>
  (isBrandIn(BRAND_IDS.Mervos) && focused && activeIcon) || icon;

/**
 * For ZAQ and Mervos the label is a string, which the navigator draws with `tabBarLabelStyle` and
 * the tint colors. The other brands need a function, because it is told whether the tab is focused
 * and can swap the whole text style.
 */
function getTabOptions(tab: TabDescriptor): BottomTabNavigationOptions {
  const { name, title, taskLabel } = tab;
  const { tabBarFocusLabel, tabBarLabel } = brandedCommonStyle;
  return {
    tabBarButtonTestID: taskLabel,
    tabBarBadgeStyle: getTabBarStyle(name),
    // The navigator passes the active or inactive tint as `color`, so only the choice of icon
    // depends on `focused` here.
    tabBarIcon: ({ focused, color }) => (
      <TabBarIcon focused={focused} icon={assignIcon(tab, focused)} color={color} size={ICON_SIZE} />
    ),
    tabBarLabel: isBrandIn([BRAND_IDS.ZAQ, BRAND_IDS.Mervos])
      ? title
      : ({ focused }) => (
          <TabBarLabel title={title} focused={focused} activeStyle={tabBarFocusLabel} inActiveStyle={tabBarLabel} />
        ),
  };
}

// Created only once, because new objects or functions would rerender the tabs.
const TAB_OPTIONS = tabs.map(getTabOptions);

export function AppTabs() {
  // The navigator uses this for its first state, so a later change of the value doesn't switch
  // tabs by itself.
  const initialTab = useInitialTab();
  const { bottom } = useSafeAreaInsets();
  const isInstoreRedemptionOn = useOptimizelyDecision(REDEEM_DEAL_INSTORE_FLAG);
  // `map` makes a new array each time, so without `shallowEqual` every change in the store would
  // render the tabs again. With it, a bag badge that goes from "9" to "9" counts as unchanged.
  const badges = useAppSelector(
    (state) => tabs.map(({ name }) => getTabBarBadge(name, state, isInstoreRedemptionOn)),
    shallowEqual,
  );

  // The navigator calls `getComponent` when it renders a tab's screen, so a stack isn't needed
  // before that. The spoken name joins title and badge, as in "Bag, 9", and is just "Bag" without
  // a badge.
  return (
    <Tabs.Navigator
      initialRouteName={initialTab}
      UNSTABLE_router={useIgnoreCoveredPages()}
      safeAreaInsets={{ bottom: bottom || MIN_BOTTOM_INSET }}
      screenOptions={BAR_OPTIONS}
    >
      {tabs.map((tab, index) => (
        <Tabs.Screen
          key={tab.name}
          name={tab.name}
          getComponent={TAB_STACKS[tab.name]}
          layout={({ route, navigation, children }) => (
            <TabScene name={tab.name}>
              <InertWhenCovered>
                <TabBoundary tab={tab.name} params={route.params} navigation={navigation}>
                  {children}
                </TabBoundary>
              </InertWhenCovered>
            </TabScene>
          )}
          options={{
            ...TAB_OPTIONS[index],
            tabBarBadge: badges[index],
            // By default, screen readers say the badge's number before the tab's name, or not at all.
            tabBarAccessibilityLabel: joinParts([tab.title, badges[index]?.toString()], ', '),
          }}
        />
      ))}
    </Tabs.Navigator>
  );
}

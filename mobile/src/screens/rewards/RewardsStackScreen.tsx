/*
 * Builds the rewards section's stack navigator, whose set of screens depends on whether someone is
 * logged in. Members start on the rewards page and can go on to activity, roster and reward lists,
 * while guests have one page. Brand choices are made once, when the module loads, so the navigator
 * itself works with components already picked. The two header styles are built on each render and
 * shared out as screen options, and the `screen` param of the surrounding route decides which tab
 * the members' page opens with.
 */
import { fieldAt } from '@corvane/core';
import { useRoute } from '@react-navigation/native';
import { Header, type StackNavigationOptions } from '@react-navigation/stack';
import type { ComponentType } from 'react';
import { byBrand } from '../../config/brand';
import { BRAND_IDS } from '../../config/brandIds';
import type { ScreenProps } from '../../config/navigation/routeParams';
import { ERewardsScreens } from '../../config/navigation/routes';
import { t } from '../../locales/t';
import { createStack } from '../../navigation/createStack';
import { useCorvaneModalHeader } from '../../navigation/headers/useCorvaneModalHeader';
import { useTabStackHeader } from '../../navigation/useTabStackHeader';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { font, upper } from '../../theme/textStyle';
import { TKRUserRewardsActivityDetailsScreen } from './activity/TKRUserRewardsActivityDetailsScreen';
import { TKRUserRewardsActivityScreen } from './activity/TKRUserRewardsActivityScreen';
import { RewardsListScreen } from './certificates/RewardsListScreen';
import { RewardsRosterScreen } from './certificates/RewardsRosterScreen';
import { TorchingRoster } from './certificates/TorchingRoster';
import { ZaqYourRewardsListScreen } from './certificates/ZaqYourRewardsListScreen';
import { GuestRewardsContentScreen } from './guest/GuestRewardsContentScreen';
import { NobixGuestUserRewardsScreen } from './nobix/NobixGuestUserRewardsScreen';
import { NobixRewardsList } from './nobix/NobixRewardsList';
import { RewardsTabsScreen } from './RewardsTabsScreen';
import { BalanceBanner } from './shared/BalanceBanner';
import { toRewardsTab } from './shared/RewardsTabs';

const Stack = createStack();

/**
 * The map holds the brand exceptions and the second argument serves the other brands. The type
 * argument ties each candidate to the params of its route, so a screen written for another route
 * fails to compile.
 */
const GuestUserRewardsScreen = byBrand<ComponentType<ScreenProps<'GUEST_USER_REWARDS'>>>(
  { [BRAND_IDS.Nobix]: NobixGuestUserRewardsScreen },
  GuestRewardsContentScreen,
);
const RewardsScreen = byBrand<ComponentType<ScreenProps<'USER_REWARDS'>>>(
  { [BRAND_IDS.Nobix]: NobixRewardsList },
  RewardsTabsScreen,
);
/**
 * For Nobix this is the same component as `RewardsScreen`, so `NobixRewardsList` has to work under
 * both route names.
 */
const YourRewardsListScreen = byBrand({ [BRAND_IDS.Nobix]: NobixRewardsList }, ZaqYourRewardsListScreen);

/**
 * Shared by the roster and the rewards list. The custom `header` draws the standard header from
 * the props it is given and puts the points balance directly below it, so a `title` set by a
 * screen still shows. The title text is looked up once, at import.
 */
const rosterHeader: StackNavigationOptions = {
  title: t('navigation.header.rewardsRoster'),
  header: (props) => (
    <>
      <Header {...props} />
      <BalanceBanner />
    </>
  ),
};

const activityTitleStyle = { ...font('subheader'), fontSize: 16, ...upper };

export function RewardsStackScreen() {
  // This is the route that hosts the navigator, not one of the screens declared below, which get
  // their own route as a prop.
  const route = useRoute();
  const isLoggedIn = useAppSelector(select.user.isLoggedIn);
  // `headerMode` comes after the spread so that it clears any value the hook returns. This header
  // serves the first page of both members and guests.
  const tabHeader = { ...useTabStackHeader(), headerMode: undefined };
  // The pages deeper in the stack take the modal look but keep the left-hand control of the tab
  // header, so the override has to follow the spread.
  const pageHeader = { ...useCorvaneModalHeader(), headerLeft: tabHeader.headerLeft };
  // If the parameter `screen` is `PLAY`, a member's rewards page opens with the games tab.
  const activeTab = toRewardsTab(fieldAt(route.params, 'screen'));

  // Screens of the other login state are not registered at all. When `isLoggedIn` changes, React
  // Navigation drops the routes that no longer exist and shows the first screen of the new set, so
  // no code has to navigate on login or logout. `activeTab` is passed as an initial param and sets
  // the starting tab; later tab changes are made by the page on its own params. The rewards list
  // takes its title from the `description` param and falls back to the roster title when there is
  // none.
  return (
    <Stack.Navigator>
      {isLoggedIn ? (
        <>
          <Stack.Screen
            name={ERewardsScreens.USER_REWARDS}
            component={RewardsScreen}
            initialParams={{ activeTab }}
            options={tabHeader}
          />
          <Stack.Group screenOptions={pageHeader}>
            <Stack.Screen
              name={ERewardsScreens.REWARDS_ACTIVITY}
              getComponent={() => TKRUserRewardsActivityScreen}
              options={{
                title: t('torchingRewards.pointsActivity.pointsActivityNavTitle'),
                headerTitleStyle: activityTitleStyle,
              }}
            />
            <Stack.Screen
              name={ERewardsScreens.REWARDS_ACTIVITY_DETAILS}
              getComponent={() => TKRUserRewardsActivityDetailsScreen}
              options={{
                title: t('torchingRewards.pointsActivity.pointsActivityDetailsNavTitle'),
                headerTitleStyle: activityTitleStyle,
              }}
            />
            <Stack.Screen
              name={ERewardsScreens.REWARDS_ROSTER}
              getComponent={() => RewardsRosterScreen}
              options={rosterHeader}
            />
            <Stack.Screen
              name={ERewardsScreens.TORCHING_ROSTER}
              getComponent={() => TorchingRoster}
              options={{ title: t('torchingRewards.redeem.roster.title') }}
            />
            <Stack.Screen
              name={ERewardsScreens.REWARDS_LIST}
              getComponent={() => RewardsListScreen}
              options={({ route: { params } }) => ({
                ...rosterHeader,
                title: params?.description ?? rosterHeader.title,
              })}
            />
            <Stack.Screen
              name={ERewardsScreens.YOUR_REWARDS_LIST}
              getComponent={() => YourRewardsListScreen}
              options={{ title: t('navigation.header.yourRewards') }}
            />
          </Stack.Group>
        </>
      ) : (
        <Stack.Screen
          name={ERewardsScreens.GUEST_USER_REWARDS}
          component={GuestUserRewardsScreen}
          options={tabHeader}
        />
      )}
    </Stack.Navigator>
  );
}

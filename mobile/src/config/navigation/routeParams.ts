import type {
  EAccountScreens,
  EAppRoutes,
  EAppTabsRoutes,
  EDealsScreens,
  EHomeTabScreens,
  EMenuTabScreens,
  EModalScreens,
  EOrdersTabScreen,
  EPlayTabScreens,
  ERewardsScreens,
  ESettingsScreens,
  EUpdateProfilePromptsScreens,
} from './routes';

/** The members' texts, so that a name which two enums share is one route. */
export type RouteName = `${
  | EAccountScreens
  | EAppRoutes
  | EAppTabsRoutes
  | Exclude<EDealsScreens, number>
  | EHomeTabScreens
  | EMenuTabScreens
  | EModalScreens
  | EOrdersTabScreen
  | EPlayTabScreens
  | ERewardsScreens
  | ESettingsScreens
  | EUpdateProfilePromptsScreens}`;

/** Opens a navigator at one of its screens. */
export type NestedScreen = { screen?: RouteName; params?: object; initial?: boolean; pop?: boolean };

/** A screen that takes parameters adds its row here, by a type-only import; `| undefined` makes them optional. */
type ScreenParams = {
  APP_TABS: NestedScreen | undefined;
};

export type AppParamList = ScreenParams & Record<Exclude<RouteName, keyof ScreenParams>, object | undefined>;

declare global {
  namespace ReactNavigation {
    interface RootParamList extends AppParamList {}
  }
}

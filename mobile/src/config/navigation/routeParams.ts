import type { NavigatorScreenParams } from '@react-navigation/native';
import type { StackScreenProps } from '@react-navigation/stack';
import type { AccountRouteParams } from './params/account';
import type { BagRouteParams } from './params/bag';
import type { CheckoutRouteParams } from './params/checkout';
import type { DealsRouteParams } from './params/deals';
import type { HomeRouteParams } from './params/home';
import type { LocationsRouteParams } from './params/locations';
import type { MenuRouteParams } from './params/menu';
import type { ModifiersRouteParams } from './params/modifiers';
import type { OrdersRouteParams } from './params/orders';
import type { PaymentsRouteParams } from './params/payments';
import type { ProductRouteParams } from './params/product';
import type { RewardsRouteParams } from './params/rewards';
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
import type { FIRST_SCREENS, STACK_ROUTES } from './stackRoutes';

/** Some names, such as `PRODUCTS`, are in several enums, because several stacks have this screen. */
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

/** If a type includes `undefined`, the screen can also be opened without parameters. */
type FeatureParams = AccountRouteParams &
  BagRouteParams &
  CheckoutRouteParams &
  DealsRouteParams &
  HomeRouteParams &
  LocationsRouteParams &
  MenuRouteParams &
  ModifiersRouteParams &
  OrdersRouteParams &
  PaymentsRouteParams &
  ProductRouteParams &
  RewardsRouteParams;

type StackRoutes = typeof STACK_ROUTES;

/** A screen without an entry in `FeatureParams` takes no parameters. */
type ScreenParams = {
  [Name in Exclude<RouteName, keyof StackRoutes | 'APP_TABS'>]: Name extends keyof FeatureParams
    ? FeatureParams[Name]
    : undefined;
};

/** The screen to open in the stack, and its parameters. */
type StackParams = {
  [Stack in keyof StackRoutes]: NavigatorScreenParams<Pick<ScreenParams, StackRoutes[Stack][number]>> | undefined;
};

type TabName = Extract<`${EAppTabsRoutes}`, keyof StackRoutes>;

/** For React Navigation: the screens, the stacks and `APP_TABS`. */
export type RouteParams = ScreenParams &
  StackParams & { APP_TABS: NavigatorScreenParams<Pick<StackParams, TabName>> | undefined };

type Optional<Params> = undefined extends Params ? { params?: Params } : { params: Params };

type PageIn<Stack extends keyof StackRoutes> = {
  [Name in StackRoutes[Stack][number]]: { name: Name } & Optional<ScreenParams[Name]>;
}[StackRoutes[Stack][number]];

/** A tab to open, with the parameters of its first screen, and the pages to open on top of it. */
export type TabTarget = {
  [Tab in keyof typeof FIRST_SCREENS]: {
    tab: Tab;
    params?: ScreenParams[(typeof FIRST_SCREENS)[Tab][number]];
    pages?: PageIn<Tab>[];
  };
}[keyof typeof FIRST_SCREENS];

type RouteOverTabs = Exclude<`${EAppRoutes | EModalScreens}`, 'APP_TABS' | StackRoutes[keyof StackRoutes][number]>;

/** A stack or a modal that opens over the tabs. */
export type PageOverTabs = { [Name in RouteOverTabs]: { over: Name } & Optional<RouteParams[Name]> }[RouteOverTabs];

type StacksWith<Name> = {
  [Stack in keyof StackRoutes]: Name extends StackRoutes[Stack][number] ? Stack : never;
}[keyof StackRoutes];

/** The screens that the screen `Name` can open in its own stack. */
type Neighbours<Name> = Name extends RouteOverTabs
  ? never
  : {
      [Screen in keyof ScreenParams]: [StacksWith<Name>] extends [StacksWith<Screen>] ? Screen : never;
    }[keyof ScreenParams];

/**
 * Such as `ScreenProps<'ORDER_DETAILS'>`. To open a page in another tab, use `openPage` or `openTab`, not `navigation`.
 */
export type ScreenProps<Name extends keyof ScreenParams | RouteOverTabs> = StackScreenProps<
  Pick<RouteParams, Name | Neighbours<Name> | RouteOverTabs>,
  Name
>;

declare global {
  namespace ReactNavigation {
    // Without a type parameter, `useNavigation()` can open these routes, because they open over the tabs.
    interface RootParamList extends Pick<RouteParams, RouteOverTabs> {}
  }
}

// Only the tabs and the root stack import this: the stacks themselves use much of this folder.
export { AccountStackScreen } from '../screens/account/AccountStackScreen';
export { LegalInfoStackScreen } from '../screens/account/LegalInfoStackScreen';
export { UpdateProfilePromptsScreen } from '../screens/account/prompts/UpdateProfilePromptsScreen';
export { SettingsStackScreen } from '../screens/account/settings/SettingsStackScreen';
export { BagStackScreen } from '../screens/bag/BagStackScreen';
export { CheckoutStackScreen } from '../screens/checkout/CheckoutStackScreen';
export { DealsStackScreen } from '../screens/deals/DealsStackScreen';
export { SupportInfoStackScreen } from '../screens/home/appMenu/SupportInfoStackScreen';
export { DeliveryStackScreen } from '../screens/home/DeliveryStackScreen';
export { HomeStackScreen } from '../screens/home/HomeStackScreen';
export { LocationsStackScreen } from '../screens/locations/LocationsStackScreen';
export { MenuStackScreen } from '../screens/menu/MenuStackScreen';
export { OrdersStackScreen } from '../screens/orders/OrdersStackScreen';
export { PlayStack } from '../screens/rewards/PlayStack';
export { RewardsStackScreen } from '../screens/rewards/RewardsStackScreen';

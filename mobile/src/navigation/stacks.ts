// Only the tabs and the root stack import this: the stacks themselves use much of this folder.
export { AccountStackScreen } from '../screens/account/AccountStackScreen';
export { LegalInfoStackScreen } from '../screens/account/LegalInfoStackScreen';
export { SettingsStackScreen } from '../screens/account/SettingsStackScreen';
export { UpdateProfilePromptsScreen } from '../screens/account/UpdateProfilePromptsScreen';
export { BagStackScreen } from '../screens/bag/BagStackScreen';
export { CheckoutStackScreen } from '../screens/checkout/CheckoutStackScreen';
export { DealsStackScreen } from '../screens/deals/DealsStackScreen';
export { DeliveryStackScreen } from '../screens/home/DeliveryStackScreen';
export { HomeStackScreen } from '../screens/home/HomeStackScreen';
export { SupportInfoStackScreen } from '../screens/home/SupportInfoStackScreen';
export { LocationsStackScreen } from '../screens/locations/LocationsStackScreen';
export { MenuStackScreen } from '../screens/menu/MenuStackScreen';
export { OrdersStackScreen } from '../screens/orders/OrdersStackScreen';
export { PlayStack } from '../screens/rewards/PlayStack';
export { RewardsStackScreen } from '../screens/rewards/RewardsStackScreen';

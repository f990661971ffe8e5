import * as app from './app';
import * as applicationConfig from './applicationConfig';
import * as bag from './bag';
import * as banners from './banners';
import * as checkout from './checkout';
import * as content from './content';
import * as deepLink from './deepLink';
import * as favoriteItems from './favoriteItems';
import * as favoriteLocations from './favoriteLocations';
import * as geolocation from './geolocation';
import * as loading from './loading';
import * as loyaltyContent from './loyaltyContent';
import * as menu from './menu';
import * as order from './order';
import * as payment from './payment';
import * as persist from './persist';
import * as play from './play';
import * as product from './product';
import { remoteConfig } from './remoteConfig';
import * as rewardsCatalog from './rewardsCatalog';
import * as searchLocations from './searchLocations';
import * as store from './store';
import * as suggestedSell from './suggestedSell';
import * as tally from './tally';
import * as user from './user';

/** For example, `coreSelect.user.storeId(state)` or `coreSelect.product.byId(id)(state)`. */
export const coreSelect = {
  ...banners,
  ...content,
  ...loyaltyContent,
  app,
  menu,
  product,
  bag,
  geolocation,
  loading,
  user,
  store,
  payment,
  tally,
  order,
  suggestedSell,
  rewardsCatalog,
  remoteConfig,
  checkout,
  persist,
  play,
  deepLink,
  applicationConfig,
  favoriteLocations,
  searchLocations,
  favoriteItems,
};

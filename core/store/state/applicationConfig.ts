import {
  APP_CONFIG_REFRESH_FREQUENCY,
  MENU_REFRESH_FREQUENCY,
  PERSONALIZATION_CONFIG_REFRESH_FREQUENCY,
  UNAVAILABLE_MENU_SERVICE_FREQUENCY,
} from '../../domain/constants/intervals';
import type { ApplicationConfig } from '../../domain/records/applicationConfig';
import type { LoadedAt } from '../../domain/records/menu';

export type ApplicationConfigState = {
  UPDATE_REQUIRED: boolean;
  appLink?: string;
  config: ApplicationConfig;
  loadedAt?: LoadedAt;
};

export const applicationConfigInitialState: ApplicationConfigState = {
  UPDATE_REQUIRED: false,
  config: {
    enableApplePay: true,
    enableGooglePay: true,
    enableBranchIO: true,
    enableOA: true,
    enableProductQuantifier: false,
    enableFavoriteItems: false,
    enableSocialSharing: false,
    name: '',
    configurationRefreshFrequency: APP_CONFIG_REFRESH_FREQUENCY,
    personalizationRefreshFrequency: PERSONALIZATION_CONFIG_REFRESH_FREQUENCY,
    noTipOptionAllowed: false,
    disableUnavailableMenuService: true,
    unavailableMenuServiceFrequency: UNAVAILABLE_MENU_SERVICE_FREQUENCY,
    menuRefreshFrequency: MENU_REFRESH_FREQUENCY,
    enableExclusivePerksCTA: false,
    disableReloadGiftCard: true,
    disableMParticle: false,
    disablePayWithGiftCard: true,
    disableSplitPayment: true,
  },
};

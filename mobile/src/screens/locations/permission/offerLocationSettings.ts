import { t } from '../../../locales/t';
import { requestPermissionSettings } from '../../../utils/permissions/permissions';

/** Resolves before the customer returns, so check the location permission when the app is active again. */
export const offerLocationSettings = () =>
  requestPermissionSettings({
    title: t('storeLocation.locationSettingsAlertTitle'),
    description: t('storeLocation.locationSettingsAlertDescription'),
    cancelButtonText: t('storeLocation.locationSettingsAlertCancel'),
    actionButtonText: t('storeLocation.locationSettingsAlertSettings'),
  });

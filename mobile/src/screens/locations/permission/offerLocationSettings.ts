import { t } from '../../../locales/t';
import { requestPermissionSettings } from '../../../utils/permissions/permissions';

/**
 * Offers to open the phone's settings, where the customer can let the app use their location. Needed after the customer
 * has refused for good, because the system shows no permission dialog then. The returned promise doesn't wait for the
 * customer's change in the settings, so check the permission again when the app returns to the foreground.
 */
export const offerLocationSettings = () =>
  requestPermissionSettings({
    title: t('storeLocation.locationSettingsAlertTitle'),
    description: t('storeLocation.locationSettingsAlertDescription'),
    cancelButtonText: t('storeLocation.locationSettingsAlertCancel'),
    actionButtonText: t('storeLocation.locationSettingsAlertSettings'),
  });

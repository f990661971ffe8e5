import { t } from '../../../locales/t';
import { requestPermissionSettings } from '../../../utils/permissions/permissions';

/**
 * Offers to open the phone's settings, for a permission that the system doesn't ask for again. Resolves with the
 * permission after that.
 */
export const offerLocationSettings = () =>
  requestPermissionSettings({
    title: t('storeLocation.locationSettingsAlertTitle'),
    description: t('storeLocation.locationSettingsAlertDescription'),
    cancelButtonText: t('storeLocation.locationSettingsAlertCancel'),
    actionButtonText: t('storeLocation.locationSettingsAlertSettings'),
  });

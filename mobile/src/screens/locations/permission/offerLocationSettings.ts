import { t } from '../../../locales/t';
import { requestPermissionSettings } from '../../../utils/permissions/permissions';

/** For a permission that the system no longer asks for. It answers with the permission as it stands afterwards. */
export const offerLocationSettings = () =>
  requestPermissionSettings({
    title: t('storeLocation.locationSettingsAlertTitle'),
    description: t('storeLocation.locationSettingsAlertDescription'),
    cancelButtonText: t('storeLocation.locationSettingsAlertCancel'),
    actionButtonText: t('storeLocation.locationSettingsAlertSettings'),
  });

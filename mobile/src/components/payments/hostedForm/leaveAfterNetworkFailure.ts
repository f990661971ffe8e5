import { EToastTypes, showToast } from '@corvane/ui-kit';
import { t } from '../../../locales/t';

/** Closes the screen, and shows a toast about the missing connection. */
export function leaveAfterNetworkFailure(navigation: { goBack: () => void }): void {
  navigation.goBack();
  showToast(t('common.networkError'), EToastTypes.ERROR);
}

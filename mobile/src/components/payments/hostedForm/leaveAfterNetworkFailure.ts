/*
 * Goes back to the previous screen, then shows a network error as a toast.
 */
import { EToastTypes, showToast } from '@corvane/ui-kit';
import { t } from '../../../locales/t';

export function leaveAfterNetworkFailure(navigation: { goBack: () => void }): void {
  navigation.goBack();
  showToast(t('common.networkError'), EToastTypes.ERROR);
}

import { EToastTypes, showToast } from '@corvane/ui-kit';
import { t } from '../../../locales/t';

/** Call this after a network error in the payment gateway's form. Closes the screen, and tells the customer why. */
export function leaveAfterNetworkFailure(navigation: { goBack: () => void }): void {
  navigation.goBack();
  showToast(t('common.networkError'), EToastTypes.ERROR);
}

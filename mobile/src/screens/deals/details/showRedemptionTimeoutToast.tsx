/*
 * Shows a toast at the top of the screen when a redemption code has run out. It reuses the notice
 * component for maximum quantities with another message, passed as a custom renderer.
 */
import { EToastPosition, showCustomToast } from '@corvane/ui-kit';
import { MaxQuantityReachedToast } from '../../../components/notices/MaxQuantityReachedToast';
import { t } from '../../../locales/t';
import { palette } from '../../../theme/colors/palette';

const TimedOut = () => (
  <MaxQuantityReachedToast
    message={t('dealDetails.redemptionTimedOut')}
    iconType="warning"
    backgroundColor={palette.common.black}
  />
);

/**
 * The message is translated on each call, so it follows the current language.
 */
export const showRedemptionTimeoutToast = () =>
  showCustomToast({
    text: t('dealDetails.redemptionTimedOut'),
    position: EToastPosition.TOP,
    visibilityTime: 5000,
    topOffset: 130,
    props: { customRenderComponent: () => <TimedOut /> },
  });

import { os } from '@corvane/platform';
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

export const showRedemptionTimeoutToast = () =>
  showCustomToast({
    position: EToastPosition.TOP,
    visibilityTime: 5000,
    ...(os === 'ios' ? { topOffset: 180, bottomOffset: 67 } : { topOffset: 140, bottomOffset: 50 }),
    props: { customRenderComponent: () => <TimedOut /> },
  });

import type { NotificationTooltipProps, ThemeStyle } from '@corvane/ui-kit';
import { Pointer } from '../../assets/images/drawings/pointers';
import { tabs } from '../../config/navigation/tabs';
import { t } from '../../locales/t';
import { DEVICE_WIDTH, defaultDeviceWidth } from '../constants';
import { commonPriceButtonProps } from './prices';

const TOOLTIP_MAX_SIZE = 207;

/** The black box around a tooltip's text. */
export const tooltipBubble: ThemeStyle = {
  backgroundColor: 'common.black',
  height: '100%',
  borderRadius: 2,
  ...(DEVICE_WIDTH > defaultDeviceWidth && { width: TOOLTIP_MAX_SIZE }),
};

/** For the toast that a product was added to the bag. */
export const commonNotificationTooltipProps: NotificationTooltipProps = {
  ...commonPriceButtonProps,
  tabs: tabs.length,
  pointerPosition: tabs.findIndex(({ name }) => name === 'BAG_STACK'),
  pointerComponent: Pointer,
  hintText: t('common.addedToYourOrder'),
};

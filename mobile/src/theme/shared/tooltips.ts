import type { NotificationTooltipProps, ThemeStyle } from '@corvane/ui-kit';
import { Pointer } from '../../assets/images/drawings/pointers';
import { EAppTabsRoutes } from '../../config/navigation/routes';
import { tabsOrder } from '../../config/navigation/tabsOrder';
import { t } from '../../locales/t';
import { DEVICE_WIDTH, defaultDeviceWidth } from '../constants';
import { commonPriceButtonProps } from './prices';

const TOOLTIP_MAX_SIZE = 207;

export const tooltipBubble: ThemeStyle = {
  backgroundColor: 'common.black',
  height: '100%',
  borderRadius: 2,
  ...(DEVICE_WIDTH > defaultDeviceWidth && { width: TOOLTIP_MAX_SIZE }),
};

/** The added-to-bag notice, whose pointer stands over the bag's tab. */
export const commonNotificationTooltipProps: NotificationTooltipProps = {
  ...commonPriceButtonProps,
  tabs: tabsOrder.length,
  pointerPosition: tabsOrder.indexOf(EAppTabsRoutes.BAG_STACK),
  pointerComponent: Pointer,
  hintText: t('common.addedToYourOrder'),
};

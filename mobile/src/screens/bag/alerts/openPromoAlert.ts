import { ignoreTouchesOnNewContent } from '@corvane/platform';
import { logImpressionPromoModalEvent } from '../../../analytics/events/modals';
import { navigationRef } from '../../../config/navigation/navigationRef';
import type { RouteParams } from '../../../config/navigation/routeParams';
import { EModalScreens } from '../../../config/navigation/routes';

type PromoAlert = RouteParams['APPLIED_PROMO_EXPIRED_ALERT'];

/** For analytics. */
export const getPromoAlertName = ({ dealSubTitle, dealTitle }: PromoAlert) =>
  `${dealSubTitle} ${dealTitle}`.toUpperCase();

export function openPromoAlert(alert: PromoAlert) {
  ignoreTouchesOnNewContent();
  navigationRef.current?.navigate(EModalScreens.APPLIED_PROMO_EXPIRED_ALERT, alert);
  logImpressionPromoModalEvent(getPromoAlertName(alert));
}

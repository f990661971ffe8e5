import { ignoreTouchesOnNewContent } from '@corvane/platform';
import { logImpressionPromoModalEvent } from '../../../analytics/events/modals';
import { navigationRef } from '../../../config/navigation/navigationRef';
import type { RouteParams } from '../../../config/navigation/routeParams';
import { EModalScreens } from '../../../config/navigation/routes';

type PromoAlert = RouteParams['APPLIED_PROMO_EXPIRED_ALERT'];

/** Returns the analytics name of the alert about a promo code or reward that doesn't apply. */
export const getPromoAlertName = ({ dealSubTitle, dealTitle }: PromoAlert) =>
  `${dealSubTitle} ${dealTitle}`.toUpperCase();

/** Opens an alert that tells the customer why a promo code or a reward doesn't apply. */
export function openPromoAlert(alert: PromoAlert) {
  ignoreTouchesOnNewContent();
  navigationRef.current?.navigate(EModalScreens.APPLIED_PROMO_EXPIRED_ALERT, alert);
  logImpressionPromoModalEvent(getPromoAlertName(alert));
}

import { t } from '../../locales/t';
import { useAppSelector } from '../../store/hooks';
import { select } from '../../store/select/select';
import { unknownOrderText } from '../../utils/orders/unknownOrderText';
import { LoadErrorPage } from './LoadErrorPage';

/** Shown if a request of checkout gets no response, for example without a connection. */
export function OrderOfflinePage({ onRetry }: { onRetry: () => unknown }) {
  const isOutcomeUnknown = useAppSelector(select.order.paymentStage) === 'unknown';
  const canContinueAsGuest = useAppSelector(select.user.canContinueAsGuest);
  const title = t(canContinueAsGuest ? 'checkout.error' : 'checkout.networkError');
  // Customers also see this page before they have tried to pay.
  const subtitle = isOutcomeUnknown ? unknownOrderText() : t('checkout.notOrderedYet');
  return <LoadErrorPage title={title} subtitle={subtitle} onRetry={onRetry} />;
}
